import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ScheduleEntry } from '../../../api/records';
import { getIndianNumber, translate } from '../../../i18n';
import { getDataFromLocalStorage, setDataToLocalStorage, userKey } from '../../../store/localStorage';
import { State } from '../../../store/state';
import { COLORS, letters, Responsive } from '../../../ui';
import { InfoTooltip } from '../../../widgets/tooltips';
import { useTooltipsSelector } from '../../../widgets/useTooltipsSelector';
import { isDemoDay } from './programWeek';

const styles = StyleSheet.create({
  note: { marginBottom: Responsive.rh(12), borderRadius: 12, backgroundColor: '#eff4ff' },
  text: letters('SemiBold', 14, COLORS.text.t700),
});

/** Tells members how their week is made up, until they close it. */
export function RestDaysNote({ days }: { days: ScheduleEntry[] }) {
  const { isWorkoutTooltipsFinished, isWorkoutTooltipsDismissed } = useTooltipsSelector();
  const key = userKey('restTooltip', State.getUser().id);
  // Until the phone has answered, so that the note never flashes.
  const [isDismissed, setDismissed] = useState(true);
  useEffect(() => {
    getDataFromLocalStorage(key).then(
      (value) => setDismissed(value === true),
      () => undefined,
    );
  }, [key]);

  if (isDismissed || !State.isPremiumUser()) return null;
  if (!isWorkoutTooltipsFinished && !isWorkoutTooltipsDismissed) return null;
  const workouts = days.filter((day) => !isDemoDay(day)).length;
  const text = [
    translate('workout.tooltip.have'),
    getIndianNumber(workouts),
    translate('workout.tooltip.workoutDays'),
    getIndianNumber(7 - workouts),
    translate('workout.tooltip.message', true),
  ].join(' ');
  const dismiss = () => {
    setDismissed(true);
    setDataToLocalStorage(key, true).catch(() => undefined);
  };
  return (
    <InfoTooltip
      text={text}
      closeColor={COLORS.text.t700}
      style={styles.note}
      textStyle={styles.text}
      onDismiss={dismiss}
    />
  );
}
