/*
 * Draws the reminder row: its end shows the time while the reminder is on and the inactive status
 * otherwise, and its content has the switch and, while on, the time picker. Switch state and date
 * live in `useController`, which passes changes on to the callbacks in `reports`. Nothing is
 * stored from here.
 */
import { StyleSheet } from 'react-native';
import { shownDate } from '../../../helpers/shownDate';
import { translate } from '../../../i18n';
import { COLORS, letters, Responsive, TrivonaSwitch, TrivonaText, TrivonaView } from '../../../ui';
import { Separator } from '../../../widgets/basics';
import { SettingsRow } from '../../../widgets/settings';
import { Reminder } from '../../workouts';
import { type ReminderReports, useController } from './useController';

const { rw } = Responsive;

const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', gap: rw(8), minHeight: 44 },
  label: { ...letters('SemiBold', 15, COLORS.text.t700), flex: 1, textAlign: 'left' },
  state: letters('Regular', 14, COLORS.text.t500),
  // The row has its own margins.
  reminder: { paddingHorizontal: 0 },
});

/** Switches the reminder of the next workout and sets its time. The screen around it has to save it. */
export function WorkoutReminderAccordion(reports: ReminderReports) {
  // A press alone doesn't change `isActive`: the permission check has to answer first.
  const { isActive, date, onSwitchPress, onDateChange } = useController(reports);
  const label = translate('WorkoutSetting.workoutSystem.workoutTime.status');
  // The key is put together from two parts, so a search for the full key won't find this use. Both
  // endings, `active` and `inActive`, need a translation.
  const state = translate(
    `WorkoutSetting.workoutSystem.workoutTime.status.${isActive ? 'active' : 'inActive'}`,
  );
  return (
    <SettingsRow
      title={translate('WorkoutSetting.workoutSystem.workoutTime.title')}
      subTitle={translate('WorkoutSetting.workoutSystem.workoutTime.subTitle', true)}
      endTitle={isActive ? shownDate(date, 'ddd, D MMM - h:mm a') : state}
    >
      <TrivonaView style={styles.status}>
        <TrivonaText style={styles.label}>{label}</TrivonaText>
        <TrivonaText style={styles.state}>{state}</TrivonaText>
        <TrivonaSwitch accessibilityLabel={label} value={isActive} onValueChange={onSwitchPress} />
      </TrivonaView>
      {isActive && (
        <>
          <Separator />
          <Reminder btnStyle={styles.reminder} date={date} onDateChange={onDateChange} />
        </>
      )}
    </SettingsRow>
  );
}
