import { StyleSheet } from 'react-native';
import { Responsive } from '../../ui';
import { ConfirmationPopup } from './ConfirmationPopup';
import type { PopupText } from './popupText';

const { rf } = Responsive;
const styles = StyleSheet.create({ title: { fontSize: rf(24) }, subtitle: { fontSize: rf(18) } });

interface WorkoutSettingsChangeModalProps {
  subtitle?: PopupText;
  onCloseBtnPress: () => void;
  /** The user wants the meals to change now. */
  onPositive: () => void;
  /** The user wants the meals to change from next week on. */
  onNegative: () => void;
}

/** Asks when the meals should follow a change that affects the calories. The caller puts it into a popup. */
export const WorkoutSettingsChangeModal = ({
  subtitle = 'WorkoutSetting.nutChangeConfirm.subtitle',
  ...answers
}: WorkoutSettingsChangeModalProps) => (
  <ConfirmationPopup
    isGenderTranslate
    emoji={'\u26A0\uFE0F'}
    title="WorkoutSetting.nutChangeConfirm.title"
    subtitle={subtitle}
    positiveText="WorkoutSetting.nutChangeConfirm.okBtn"
    negativeText="WorkoutSetting.nutChangeConfirm.laterBtn"
    negativeBtnType="textBtn"
    titleStyle={styles.title}
    subtitleStyle={styles.subtitle}
    {...answers}
  />
);
