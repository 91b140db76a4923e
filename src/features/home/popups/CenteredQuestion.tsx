/*
 * Puts the shared confirmation popup on a centred card in a window of its own. `onBackKey` is
 * split off for the window, and the other props go on to `ConfirmationPopup` unchanged.
 */
import { StyleSheet } from 'react-native';
import { Responsive, TrivonaView, Window } from '../../../ui';
import { ConfirmationPopup, type ConfirmationPopupProps } from '../../../widgets/popups/ConfirmationPopup';
import { type PopupText, textOf } from '../../../widgets/popups/popupText';

const { rw } = Responsive;

/**
 * Hiding the overflow clips the popup's own background to the card's round corners.
 */
const styles = StyleSheet.create({
  window: { justifyContent: 'center' },
  card: { marginHorizontal: rw(24), borderRadius: rw(24), overflow: 'hidden' },
});

interface CenteredQuestionProps extends ConfirmationPopupProps {
  /**
   * Needed here as well, because the window takes its label from it.
   */
  title: PopupText;
  /** Without it only the answers close the question. */
  onBackKey?: () => void;
}

/** A question on a white card over the dimmed home. */
export const CenteredQuestion = ({ onBackKey, ...question }: CenteredQuestionProps) => (
  <Window
    backdrop="rgba(0, 0, 0, .6)"
    label={textOf(question.title, question.isGenderTranslate)}
    style={styles.window}
    onBackKey={onBackKey}
  >
    <TrivonaView style={styles.card}>
      <ConfirmationPopup {...question} />
    </TrivonaView>
  </Window>
);
