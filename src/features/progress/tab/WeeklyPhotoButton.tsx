/*
 * Reads the user's photos from the store while rendering and derives two things from them: which
 * label the button has, and whether it can be pressed. Taking the photo is left to `onPress`.
 */
import { StyleSheet } from 'react-native';
import { getImagesUploadedFromProgress, isWeeklyPhotoDue } from '../../../helpers/progressPhotos';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import { ActionBtn, AppColors, Responsive, TrivonaView } from '../../../ui';
import { useCalendarDay } from '../../../widgets/useCalendarDay';

const { rf, rh, rw } = Responsive;

const styles = StyleSheet.create({
  frame: { marginVertical: rh(18), marginHorizontal: rw(16) },
  button: { minHeight: 48, padding: rw(8), borderRadius: rw(8) },
  waiting: { backgroundColor: '#f6f6f6' },
  text: { fontSize: rf(18) },
  longText: { fontSize: rf(15) },
  waitingText: { color: AppColors.dimGray },
});

/** Adds the photo of the week. Enabled a week after the last one. */
export function WeeklyPhotoButton({ onPress }: { onPress: () => void }) {
  // Whether the photo is due is worked out only during a render, so a button that stays open past
  // midnight needs a new one to become enabled.
  useCalendarDay();
  // True only if there are photos but none from the progress screen. Without any photo it's false,
  // and the usual label shows.
  const isFirstWeekly =
    State.getUserProgressImages().length > 0 && getImagesUploadedFromProgress().length === 0;
  const isDue = isWeeklyPhotoDue();
  return (
    <TrivonaView style={styles.frame}>
      <ActionBtn
        disabled={!isDue}
        text={translate(
          isFirstWeekly
            ? 'old.progress.add.weekly.image.first.time.btn.text'
            : 'old.progress.add.weekly.image.btn.text',
        )}
        style={[styles.button, !isDue && styles.waiting]}
        textStyle={[isFirstWeekly ? styles.longText : styles.text, !isDue && styles.waitingText]}
        onPress={onPress}
      />
    </TrivonaView>
  );
}
