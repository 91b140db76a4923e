/*
 * Fills the shared confirmation popup with the texts and pictures for changed nutrition settings,
 * and ties its positive button, negative button and close button to one callback each.
 */
import { StyleSheet } from 'react-native';
import { Responsive } from '../../../../ui';
import { IMAGES } from '../../../../ui/assets';
import { ConfirmationPopup } from '../../../../widgets/popups';

const { rf, rh, rw } = Responsive;

const styles = StyleSheet.create({
  picture: { width: rw(32), height: rh(42) },
  title: { fontSize: rf(24) },
  subtitle: { fontSize: rf(18) },
});

interface NutritionSettingsChangeModalProps {
  onSaveChangesForNow: () => void;
  /**
   * Runs on the popup's negative button, which here stands for a second way to save and not for a
   * refusal.
   */
  onSaveChangesForNextWeek: () => void;
  /**
   * Both buttons start a save, so leaving without one needs this third callback.
   */
  onCloseBtnPress: () => void;
}

/** Asks whether the new settings apply now or from next week on. */
export const NutritionSettingsChangeModal = (props: NutritionSettingsChangeModalProps) => (
  <ConfirmationPopup
    isGenderTranslate
    emoji={IMAGES.salads}
    emojiImage={styles.picture}
    title="Nutrition.Settings.Confirmation.Popup.title"
    subtitle="Nutrition.Settings.Confirmation.Popup.subTitle"
    positiveText="Nutrition.Settings.Confirmation.Popup.buttons.yes"
    negativeText="Nutrition.Settings.Confirmation.Popup.buttons.no"
    negativeBtnType="textBtn"
    titleStyle={styles.title}
    subtitleStyle={styles.subtitle}
    onPositive={props.onSaveChangesForNow}
    onNegative={props.onSaveChangesForNextWeek}
    onCloseBtnPress={props.onCloseBtnPress}
  />
);
