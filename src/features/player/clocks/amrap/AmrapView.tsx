import { StyleSheet } from 'react-native';
import { selectGenderMedia } from '../../../../helpers/plan/models';
import { translate } from '../../../../i18n';
import { State } from '../../../../store/state';
import { Responsive, TrivonaView } from '../../../../ui';
import { SVG } from '../../../../ui/assets/SVG';
import { WorkoutsListButton } from '../../frame/ActionBar';
import { RoundButton } from '../../frame/RoundButton';
import { type ShownStep, usePlayer, usePlayerObject } from '../../PlayerContext';
import { AmRapPanelNew } from './AmRapPanelNew';
import { AmRapWorkoutsNew } from './AmRapWorkoutsNew';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { flex: 1, gap: rh(16), paddingTop: rh(84), paddingBottom: rh(24), paddingHorizontal: rw(16) },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: rw(28) },
});

/** AMRAP: as many rounds as possible until the time is over. */
export function AmrapView({ step, section, items }: ShownStep) {
  const { next, prev } = usePlayerObject();
  const trainerId = usePlayer(({ sub }) => sub.program?.trainer?.id);
  const models = items.map((item) => selectGenderMedia(item, State.getUserGender(), trainerId));
  return (
    <TrivonaView style={styles.root}>
      <AmRapPanelNew totalMinutes={step.duration ?? 0} />
      <AmRapWorkoutsNew models={models} sectionId={section.element?.id} />
      <TrivonaView style={styles.buttons}>
        <RoundButton isMirrored icon={SVG.AboutBackSVG} label={translate('player.previous')} onPress={prev} />
        <WorkoutsListButton />
        <RoundButton
          isMirrored
          icon={SVG.ArrowLeft}
          label={translate('player.next')}
          onPress={() => next()}
        />
      </TrivonaView>
    </TrivonaView>
  );
}
