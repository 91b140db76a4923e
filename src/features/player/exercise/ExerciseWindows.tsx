import { StyleSheet } from 'react-native';
import { parseElementNotes } from '../../../helpers/exerciseMedia';
import { AppColors, letters, PopupContainer, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { usePlayer, usePlayerObject, useStep } from '../PlayerContext';
import { toggleExerciseInfo } from './toggles';

const styles = StyleSheet.create({
  notes: { padding: Responsive.rw(20), gap: Responsive.rh(8) },
  note: letters('Regular', 16, AppColors.semiBlack),
});

/** The how-to of an exercise; during a rest that of the next one. */
export function ExerciseWindows() {
  const player = usePlayerObject();
  const isOpen = usePlayer((state) => state.showWorkoutInfoPopup);
  const isRest = usePlayer((state) => state.inRestMode);
  const model = useStep()?.model;
  const { name, note } = (isRest ? model?.nextModel : model)?.element ?? {};
  return (
    <PopupContainer withCloseIcon show={isOpen} title={name} togglePopup={() => toggleExerciseInfo(player)}>
      <TrivonaView style={styles.notes}>
        {parseElementNotes(note).map(({ index, text }) => (
          <TrivonaText key={index} style={styles.note}>
            {text}
          </TrivonaText>
        ))}
      </TrivonaView>
    </PopupContainer>
  );
}
