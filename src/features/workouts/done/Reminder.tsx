/*
 * Shows the day and time of a reminder and lets the user change them. A press first asks for the
 * notification permission; once granted, a picker opens, and its confirmed date goes to the parent
 * through `onDateChange`. The date itself belongs to the parent, so the texts change only when a
 * new `date` comes in.
 */
import { use, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type TextKey, translate } from '../../../i18n';
import { localNotificationsManagerInstance } from '../../../services/messaging/LocalNotificationsManager';
import { State } from '../../../store/state';
import {
  COLORS,
  DatePickerContainer,
  letters,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { dayTextOf, timeTextOf } from './useWorkoutNotifier';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 16, gap: rw(12) },
  pressed: { opacity: 0.6 },
  day: { flex: 3, gap: rh(4) },
  time: { flex: 2, gap: rh(4) },
  head: { flexDirection: 'row', alignItems: 'center', gap: rw(6) },
  label: { ...letters('Regular', 12, COLORS.text.t500), flex: 1, textAlign: 'left' },
  value: { ...letters('Bold', 14, COLORS.orange.o600), textAlign: 'left' },
});

interface ReminderProps {
  /**
   * Placed after the row's own style, so it can override the padding and the gap.
   */
  btnStyle?: StyleProp<ViewStyle>;
  date: Date;
  /**
   * Called on confirming only; cancelling leaves the date alone. The picker's range runs from the
   * moment of rendering to `State.latestReminder()`.
   */
  onDateChange: (date: Date) => void;
}

/** Day and time of a reminder. A press changes them if the phone allows notifications. */
export function Reminder({ btnStyle, date, onDateChange }: ReminderProps) {
  const { common } = use(ThemeContext);
  const [isOpen, setOpen] = useState(false);
  const label = (key: TextKey) => <TrivonaText style={styles.label}>{translate(key)}</TrivonaText>;
  // The permission is asked for at each press, not once on mounting, so a user who refused can try
  // again later.
  const ask = () =>
    void localNotificationsManagerInstance.checkAndRequestNotificationsPermission({
      // The only place that opens the picker. If this callback doesn't come, the date can't be
      // changed here.
      onGranted: () => setOpen(true),
    });
  // Day and time form one pressable: whichever half is pressed, the same picker opens and sets
  // both together.
  return (
    <>
      <TrivonaPressable
        accessibilityRole="button"
        style={({ pressed }) => [styles.row, btnStyle, pressed && styles.pressed]}
        onPress={ask}
      >
        <TrivonaView style={styles.day}>
          <TrivonaView style={styles.head}>
            <SVG.BellNotification width={rw(18)} height={rw(18)} />
            {label('workout.reminder.day.label')}
          </TrivonaView>
          <TrivonaText style={styles.value}>{dayTextOf(date)}</TrivonaText>
        </TrivonaView>
        <TrivonaView style={styles.time}>
          <TrivonaView style={styles.head}>
            <SVG.ThinClockSax width={rw(18)} height={rw(18)} />
            {label('workout.reminder.time.label')}
            <TrivonaView style={common.reverse}>
              <SVG.ChevronLeftSVG width={rw(14)} height={rw(14)} fill={COLORS.text.t400} />
            </TrivonaView>
          </TrivonaView>
          <TrivonaText style={styles.value}>{timeTextOf(date)}</TrivonaText>
        </TrivonaView>
      </TrivonaPressable>
      {isOpen && (
        <DatePickerContainer
          modal
          open
          mode="datetime"
          androidVariant="nativeAndroid"
          date={date}
          min={new Date()}
          max={State.latestReminder()}
          confirmText={translate('workout.reminder.save')}
          cancelText={translate('workout.reminder.cancel')}
          onConfirm={(chosen) => {
            // The picker's `open` is constant, so it disappears by being unmounted through this
            // state. Without this line it would stay after confirming.
            setOpen(false);
            onDateChange(chosen);
          }}
          onCancel={() => setOpen(false)}
        />
      )}
    </>
  );
}
