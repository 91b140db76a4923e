/*
 * Shows one of three things: a button for logging a weight, a note with the day of the next one,
 * or nothing. The choice depends on the profile in the store and on today's date, and the store
 * doesn't announce a new date. That is why the row also redraws on a new day and when the page
 * gains or loses focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { isValidUpdate, nextWeightUpdate } from '../../../helpers/isValidUpdate';
import { shownDate } from '../../../helpers/shownDate';
import { translate } from '../../../i18n';
import { ActionBtn, COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets';
import { InfoTooltip } from '../../../widgets/tooltips';
import { useCalendarDay } from '../../../widgets/useCalendarDay';

const { rh, rw } = Responsive;

const ORANGE = COLORS.orange.o600;

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    minHeight: 48,
    paddingHorizontal: rw(20),
    borderWidth: 1,
    borderColor: ORANGE,
    borderRadius: 24,
    backgroundColor: COLORS.primary.white,
  },
  content: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  text: letters('Bold', 16, ORANGE),
  hint: { marginBottom: 0, paddingVertical: rh(12), borderRadius: rw(8) },
});

interface WeightRowProps {
  isBusy: boolean;
  /**
   * False once the user has dismissed the note. It has no effect while the button is shown.
   */
  hasHint: boolean;
  hideHint: () => void;
  onUpdate: () => void;
}

/** Lets the user log a weight, or says from which day on that is possible. */
export function WeightRow({ isBusy, hasHint, hideHint, onUpdate }: WeightRowProps) {
  // Both redraw the row, because the waiting time may have ended meanwhile.
  useCalendarDay();
  // The result isn't needed, only the redraw that a change of focus causes.
  useIsFocused();
  // Builds a new object at each run, so it is compared field by field. With the default
  // comparison, each store change would redraw the row.
  const { isOpen, nextDay } = useSelector(
    () => ({ isOpen: isValidUpdate(), nextDay: shownDate(nextWeightUpdate(), 'Do MMMM') }),
    shallowEqual,
  );
  // The button also stays while a weight is being sent. Saving it can already move the next day
  // into the future, and without `isBusy` the button would vanish before the work is done.
  if (isOpen || isBusy)
    return (
      <ActionBtn loading={isBusy} style={styles.button} onPress={onUpdate}>
        <TrivonaView style={styles.content}>
          <SVG.UpdateInfoSVG width={rw(20)} height={rw(20)} fill={ORANGE} />
          <TrivonaText style={styles.text}>{translate('Update.Info.text', true)}</TrivonaText>
        </TrivonaView>
      </ActionBtn>
    );
  // From here on the user has to wait. The note is shown until it is dismissed, then the row takes
  // no space.
  if (!hasHint) return null;
  return (
    <InfoTooltip
      text={`${translate('weight.hint.tooltip.text')} ${nextDay}`}
      style={styles.hint}
      onDismiss={hideHint}
    />
  );
}
