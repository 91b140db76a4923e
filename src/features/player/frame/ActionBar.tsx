import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { StepModel } from '../../../helpers/plan/models';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { LeftToRight, Responsive } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import type { PlayerStore } from '../contract';
import { SetRecords } from '../exercise/SetRecords';
import { SwapButton } from '../exercise/SwapButton';
import { toggleExerciseInfo } from '../exercise/toggles';
import { usePlayer, usePlayerObject } from '../PlayerContext';
import { ROUND_BUTTON, RoundButton } from './RoundButton';

const { rh, rw } = Responsive;

const GAP = rh(8);
const BELOW = rh(21);
const BELOW_WITH_TIMER = rh(150);

/** Distance of the bar's upper edge from the bottom of the screen. A minute timer raises the bar. */
export const topOfActionBar = (hasTimer: boolean): number =>
  (hasTimer ? BELOW_WITH_TIMER : BELOW) + 4 * (ROUND_BUTTON + GAP);

const styles = StyleSheet.create({
  root: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  bar: { position: 'absolute', end: rw(20), bottom: BELOW, gap: GAP },
  aboveTimer: { bottom: BELOW_WITH_TIMER },
});

export function toggleWorkoutsList({ getState, set }: PlayerStore): void {
  const { showWorkoutsListModal, pause } = getState();
  set({ showWorkoutsListModal: !showWorkoutsListModal, pause: !pause });
}

export const WorkoutsListButton = memo(() => {
  const player = usePlayerObject();
  return (
    <RoundButton
      icon={SVG.ArrowUp}
      label={translate('player.list')}
      onPress={() => {
        toggleWorkoutsList(player);
        services.FacebookManager.event('showremainingworkouts');
      }}
    />
  );
});

const InfoButton = memo(() => {
  const player = usePlayerObject();
  return (
    <RoundButton
      icon={SVG.InfoOutlined}
      label={translate('player.info')}
      onPress={() => toggleExerciseInfo(player)}
    />
  );
});

interface ActionBarProps {
  /** The exercise that the buttons are for; during a rest the next one. */
  model: StepModel;
}

/** The buttons of an exercise, at the right edge in every language. */
export function ActionBar({ model }: ActionBarProps) {
  const isRest = usePlayer((state) => state.inRestMode);
  const isEmom = usePlayer(({ plan, index }) => plan[index]?.mode === 'emom');
  return (
    <LeftToRight style={styles.root}>
      <LeftToRight style={[styles.bar, isEmom && styles.aboveTimer]}>
        <WorkoutsListButton />
        <SwapButton model={model} />
        <InfoButton />
        {!isRest && <SetRecords key={model.element?.id} model={model} />}
      </LeftToRight>
    </LeftToRight>
  );
}
