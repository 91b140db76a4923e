/*
 * Shows a short text with a button that leads to setting up a workout program. The button opens a
 * confirmation sheet first; confirming reports an event, closes the sheet and calls `onPrepare`,
 * which leaves the choice of the next screen to the caller.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { ActionBtn, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { ConfirmationSheet } from '../../../widgets/popups';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  guard: { alignItems: 'center', gap: rh(8), paddingHorizontal: rw(24) },
  title: { ...letters('Bold', 20, '#383838'), textAlign: 'center' },
  subTitle: { ...letters('SemiBold', 14, '#666'), textAlign: 'center' },
});

/** Not part of `styles`: the button reads its height from a plain object. */
const BUTTON = { height: rh(48), minWidth: rw(200), borderRadius: rw(8), marginTop: rh(12) };

/** For users without a workout program: leads to the questions for one. */
export function PrepareWorkouts({ onPrepare }: { onPrepare: () => void }) {
  // Governs the sheet alone. Pressing the button reports nothing yet: the event belongs to the
  // confirmation.
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  const confirm = () => {
    services.FacebookManager.event('Startpreparingmyworkouts', { type: 'nutritiononlyusers' });
    // Closed before the caller takes over, so that the sheet isn't still open if the user returns
    // to this screen from the questions.
    close();
    onPrepare();
  };
  return (
    <TrivonaView style={styles.guard}>
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {translate('Nutrition.WorkoutGuardView.title', true)}
      </TrivonaText>
      <TrivonaText style={styles.subTitle}>
        {translate('Nutrition.WorkoutGuardView.subtitle', true)}
      </TrivonaText>
      <ActionBtn
        text={translate('Nutrition.WorkoutGuardView.btn.title', true)}
        style={BUTTON}
        onPress={() => setAsking(true)}
      />
      <ConfirmationSheet
        show={isAsking}
        onClose={close}
        isGenderTranslate
        emoji="⚠️"
        title="Nutrition.WorkoutsConfirmationPopup.title"
        subtitle="Nutrition.WorkoutsConfirmationPopup.subtitle"
        positiveText="Nutrition.WorkoutsConfirmationPopup.confirmBtn.title"
        onPositive={confirm}
        negativeText="Nutrition.WorkoutsConfirmationPopup.cancelBtn.title"
      />
    </TrivonaView>
  );
}
