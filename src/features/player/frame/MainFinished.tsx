/*
 * Covers the current step with a `SectionEnd` page while `showMainFinishedPopup` is set. Its
 * button hands over to the player's own handler, and a `DayDoneControl` sits at the bottom.
 * `isStanding` counts the same flag as a pause, so no time runs until the user has chosen.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { ActionBtn, COLORS, Responsive, TrivonaView } from '../../../ui';
import { FOLLOW_BUTTON_TYPES } from '../../../widgets/featureParts';
import { usePlayer, usePlayerObject } from '../PlayerContext';
import { DayDoneControl } from './DayDoneControl';
import { SectionEnd } from './SectionEnd';

const { rh, rw } = Responsive;

/**
 * `done` is taken out of the flow, so the control at the bottom doesn't push the centred words and
 * button upwards. `start: 0` with `end: 0` gives it the full width to centre in.
 */
const styles = StyleSheet.create({
  root: { position: 'absolute', inset: 0 },
  button: { width: rw(300), height: rh(56), backgroundColor: COLORS.primary.orange },
  buttonFrame: { width: rw(300) },
  done: { position: 'absolute', bottom: rh(25), start: 0, end: 0, alignItems: 'center' },
});

/** Shown between the main section and the cool-down, which the user may leave out. The top bar can still be used. */
export function MainFinished() {
  const { onMainWorkoutFinishedLayerClicked } = usePlayerObject();
  // The hook runs on each render, before the early return, so React sees the same order of hooks
  // whether the page is shown or not.
  if (!usePlayer((state) => state.showMainFinishedPopup)) return null;
  return (
    <TrivonaView style={styles.root}>
      <SectionEnd
        done={translate('workoutVertical.finishedMain', true)}
        ahead={translate('workoutVertical.readyForCoolWorkout', true)}
      >
        <ActionBtn
          native
          text={translate('workoutVertical.clickOnScreenToStartCoolWorkout', true)}
          containerStyle={styles.buttonFrame}
          style={styles.button}
          onPress={onMainWorkoutFinishedLayerClicked}
        />
      </SectionEnd>
      <TrivonaView style={styles.done}>
        <DayDoneControl type={FOLLOW_BUTTON_TYPES.END_OF_MAIN_WORKOUTS_SECTION} />
      </TrivonaView>
    </TrivonaView>
  );
}
