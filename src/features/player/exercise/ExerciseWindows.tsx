/*
 * Puts four windows side by side, each of which watches its own flag in the player's store and
 * draws nothing while that is off. The flags are the only link to the buttons that open them, and
 * closing goes through functions that get the player object. The instructions and the alternatives
 * ask the same hook for their exercise, so they can't disagree about which one was meant.
 */
import { StyleSheet } from 'react-native';
import { modeOf } from '../../../helpers/trainingModes';
import { translate } from '../../../i18n';
import { PopupContainer, Responsive, SuccessPopup } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { KnowMorePopup } from '../../../widgets/workouts/KnowMorePopup';
import { ModeInfo } from '../../../widgets/workouts/WorkoutInfo';
import { WorkoutReplacesPopup } from '../../../widgets/workouts/WorkoutReplacesPopup';
import { usePlayer, usePlayerObject, useStep } from '../PlayerContext';
import { onAmRapWorkoutReplaceClicked, onWorkoutReplaceClicked } from './swapExercise';
import { onChangeWorkoutBtnClick, toggleCurrentItemInfo, toggleExerciseInfo } from './toggles';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({ banner: { top: rh(65) } });

/** The exercise whose button was touched: of an AMRAP round, during a rest the next one, otherwise the current one. */
function useChosenExercise() {
  // Comes before everything else in the choice: as long as it is set, neither the rest nor the
  // current step counts.
  const chosen = usePlayer((state) => state.currentAmrapModel);
  const isRest = usePlayer((state) => state.inRestMode);
  const model = useStep()?.model;
  // In the rest before a squat this gives the squat, not the rest. It is undefined if there is no
  // step or no next exercise, and callers have to cope with that.
  return (chosen ?? (isRest ? model?.nextModel : model))?.element;
}

function HowTo() {
  const player = usePlayerObject();
  // The flag alone isn't enough: without an element the popup stays closed even while the flag is
  // on.
  const isOpen = usePlayer((state) => state.showWorkoutInfoPopup);
  const element = useChosenExercise();
  return isOpen && element ? (
    <KnowMorePopup visible element={element} togglePopup={() => toggleExerciseInfo(player)} />
  ) : null;
}

function Alternatives() {
  const player = usePlayerObject();
  const isOpen = usePlayer((state) => state.toggleChangeWorkoutPopupPaidUser);
  const isAmrap = usePlayer((state) => Boolean(state.currentAmrapModel));
  const element = useChosenExercise();
  // Decided by the same field that `useChosenExercise` looks at first, so the exercise that is
  // replaced is the one whose alternatives are listed.
  const choose = isAmrap ? onAmRapWorkoutReplaceClicked : onWorkoutReplaceClicked;
  return isOpen ? (
    <WorkoutReplacesPopup
      replaces={element?.replaces}
      onChangeWorkoutBtnClick={() => onChangeWorkoutBtnClick(player)}
      onWorkoutReplaceClicked={(alternative) => choose(player, alternative)}
    />
  ) : null;
}

function ModeExplainer() {
  const player = usePlayerObject();
  const isOpen = usePlayer((state) => state.showCurrentItemInfo);
  // Taken from the current step of the plan and not from the chosen exercise, because a mode
  // belongs to the whole group. An index outside the plan gives undefined, and then the window has
  // no label.
  const mode = usePlayer(({ plan, index }) => plan[index]?.mode);
  return isOpen ? (
    <PopupContainer
      show
      withCorner
      maxHeight="85%"
      label={modeOf(mode)?.title}
      togglePopup={() => toggleCurrentItemInfo(player)}
    >
      <ModeInfo mode={mode} />
    </PopupContainer>
  ) : null;
}

/** Praises the user for logging sets for the first time. */
function FirstSetsLogged() {
  // Nothing here resets `successMessage`, so the popup stays mounted for as long as that is true.
  // The hook may stand in the condition because it still runs in every drawing.
  return usePlayer((state) => state.successMessage) ? (
    <SuccessPopup
      hideCheckMarkIcon
      apearTime={3000}
      icon={() => <SVG.Clapping width={rw(30)} height={rw(30)} />}
      messageText={translate('workouts.save.logs', true)}
      style={styles.banner}
    />
  ) : null;
}

/** What can be opened from an exercise. */
export const ExerciseWindows = () => (
  <>
    <HowTo />
    <Alternatives />
    <ModeExplainer />
    <FirstSetsLogged />
  </>
);
