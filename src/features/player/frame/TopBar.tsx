/*
 * Draws the row at the top of the player: trainer picture and audio coach button on one side,
 * stopwatch and title in the middle, the close control on the other side. What it shows follows
 * the current step, and without a step it draws nothing. The coach button only opens a sheet and
 * pauses; the bar itself is redrawn when the step or the get-ready flag changes.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { sectionName } from '../../../helpers/plan/sectionName';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { LeftToRight, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { StopWatch } from '../../../widgets/clocks';
import { TrainerPicture } from '../exercise/TrainerPicture';
import { usePlayer, usePlayerObject, useStep } from '../PlayerContext';
import { CloseControl } from './CloseControl';
import { RoundButton } from './RoundButton';

const { rh, rw } = Responsive;

const SIDE = rw(33);

/**
 * `side` has room for two controls of `SIDE` and the gap between them, so a change to `SIDE` or
 * the gap has to be made in both places.
 */
const styles = StyleSheet.create({
  // The close control stands where reading begins.
  root: {
    position: 'absolute',
    top: rh(18),
    start: 0,
    end: 0,
    minHeight: rh(60),
    paddingHorizontal: rw(16),
    flexDirection: 'row-reverse',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  // Both sides are equally wide, so that the middle is centred.
  side: { flexDirection: 'row-reverse', alignItems: 'center', gap: rw(8), width: 2 * SIDE + rw(8) },
  exit: { justifyContent: 'flex-end' },
  blank: { width: SIDE, height: SIDE },
  middle: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: rw(10) },
  title: { ...letters('SemiBold', 15, '#fff'), flexShrink: 1 },
});

const AudioCoachSwitch = memo(() => {
  const { set } = usePlayerObject();
  // Redraws when the switch in the sheet changes it.
  useSelector(({ appState }: RootState) => appState.isAudioCoachEnabled);
  const { gender, lang } = State.getUserInfo();
  // No button for male users with Arabic as their language; the hooks above have already run, so
  // their order stays the same.
  if (gender === 'male' && lang === 'ar') return null;
  // Read from `State` on each render; the `useSelector` above drops its result and only causes the
  // redraw.
  const isOn = State.isAudioCoachEnabled();
  return (
    <RoundButton
      isDark
      size={SIDE}
      icon={isOn ? SVG.AudioCoachOnSVG : SVG.AudioCoachOffSVG}
      label={translate(isOn ? 'player.coach.on' : 'player.coach.off')}
      onPress={() => set({ showAudioCoachPopup: true, pause: true })}
    />
  );
});

export function TopBar() {
  // The ref belongs to the player object, so code outside this bar that holds the player can reach
  // the mounted stopwatch.
  const { stopWatch, params } = usePlayerObject();
  const shown = useStep();
  // In a plan of 12 steps this is true at index 11, and the title is then left out.
  const isLast = usePlayer(({ plan, index }) => index === plan.length - 1);
  // The stopwatch isn't mounted while the user gets ready, so it can't count that time.
  const isGettingReady = usePlayer((state) => state.showGetReady);
  if (!shown) return null;
  const { step, section, model } = shown;
  // A rest announces what comes next, while an exercise shows the name of its section.
  const title = step.is_rest ? translate('workout.workouts.next') : sectionName(section);
  // During a rest an empty box of the same size replaces the trainer picture, so the coach button
  // doesn't move. The stopwatch stays mounted and only gets `hideUI`.
  return (
    <TrivonaView style={styles.root}>
      <TrivonaView style={styles.side}>
        {step.is_rest ? <TrivonaView style={styles.blank} /> : <TrainerPicture model={model} size={SIDE} />}
        <AudioCoachSwitch />
      </TrivonaView>
      <LeftToRight style={styles.middle}>
        {!isGettingReady && <StopWatch ref={stopWatch} isSaved={params.trackWorkout} hideUI={step.is_rest} />}
        {!isLast && (
          <TrivonaText numberOfLines={1} style={styles.title}>
            {title}
          </TrivonaText>
        )}
      </LeftToRight>
      <TrivonaView style={[styles.side, styles.exit]}>
        <CloseControl size={SIDE} />
      </TrivonaView>
    </TrivonaView>
  );
}
