/*
 * Fills the general `FacesPopup` with the texts for a meal and puts a line with the earned points
 * inside it. The chosen feeling is passed on unchanged to `getMealFeedback`, and nothing is stored
 * or sent from here.
 */
import { StyleSheet } from 'react-native';
import { nounAfter, shownNumber, translate } from '../../../i18n';
import { COLORS, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { letters } from '../../../ui/components';
import { FacesPopup, type Feeling } from '../../../widgets/popups/FacesPopup';
import { PointLabel } from '../../../widgets/rewards/PointLabel';

const styles = StyleSheet.create({
  points: { flexDirection: 'row', alignItems: 'center', gap: Responsive.rw(8) },
  got: letters('SemiBold', 14, COLORS.text.t500),
  capsule: { marginHorizontal: 0, backgroundColor: 'rgba(0, 200, 83, 0.1)' },
  capsuleText: letters('Bold', 14, '#00803a'),
});

interface MealFeedbackPopupProps {
  /**
   * Shown behind a fixed plus sign and followed by its noun, which `nounAfter` picks to suit the
   * number. It is meant for a gain, not for a deduction.
   */
  points: number;
  /**
   * Handed to `FacesPopup` as `onAnswer`, so that popup decides when it is called.
   */
  getMealFeedback: (feeling: Feeling) => void;
}

/** Asks how the user liked a finished meal, and shows the points for it. */
export function MealFeedbackPopup({ points, getMealFeedback }: MealFeedbackPopupProps) {
  return (
    <FacesPopup
      title={translate('Nutrition.MealFeedbackPopup.title')}
      subTitle={translate('Nutrition.mealFeedbackPopup.subTitle')}
      onAnswer={getMealFeedback}
    >
      <TrivonaView style={styles.points}>
        <TrivonaText style={styles.got}>{translate('meal.feedback.have.got.text')}</TrivonaText>
        <PointLabel
          text={`+${shownNumber(points)} ${nounAfter(points, 'point')}`}
          containerStyle={styles.capsule}
          textStyle={styles.capsuleText}
        />
      </TrivonaView>
    </FacesPopup>
  );
}
