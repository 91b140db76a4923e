/*
 * Tells premium users how many workout and rest days their week has, until they close the note.
 * `useRestDaysNote` decides whether the note is due and remembers the dismissal on the phone,
 * while `RestDaysNote` only builds and draws the text. The caller joins them by handing `dismiss`
 * to `onDismiss`.
 */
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

/** Whether to tell members how their week is made up, which is done until they close the note. */
export function useRestDaysNote() {
  const { isWorkoutTooltipsFinished, isWorkoutTooltipsDismissed } = useTooltipsSelector();
  // The key includes the user's id, so a second account on the same phone has its own dismissal.
  const key = userKey('restTooltip', State.getUser().id);
  // Undefined until the phone has answered, so that the note doesn't flash.
  const [isDismissed, setDismissed] = useState<boolean>();
  // Only a stored `true` counts as dismissed, so a phone with nothing stored shows the note. A
  // failed read counts as dismissed.
  useEffect(() => {
    getDataFromLocalStorage(key).then(
      (value) => setDismissed(value === true),
      () => setDismissed(true),
    );
  }, [key]);
  const isShownAround = !isWorkoutTooltipsFinished && !isWorkoutTooltipsDismissed;
  // `isKnown` lets a caller tell "still reading" from "not due", since `isDue` is false in both
  // cases.
  return {
    isKnown: isDismissed !== undefined,
    isDue: isDismissed === false && State.isPremiumUser() && !isShownAround,
    // The state changes first, so the note goes without waiting for the storage. If the write
    // fails, the note can come back when the key is next read.
    dismiss: () => {
      setDismissed(true);
      setDataToLocalStorage(key, true).catch(() => undefined);
    },
  };
}

interface RestDaysNoteProps {
  days: ScheduleEntry[];
  onDismiss: () => void;
}

export function RestDaysNote({ days, onDismiss }: RestDaysNoteProps) {
  // Demo days don't count as workouts, and rest days are what is left of seven. Five entries with
  // one demo day give 4 workouts and 3 rest days.
  const workouts = days.filter((day) => !isDemoDay(day)).length;
  const text = [
    translate('workout.tooltip.have'),
    getIndianNumber(workouts),
    translate('workout.tooltip.workoutDays'),
    getIndianNumber(7 - workouts),
    translate('workout.tooltip.message', true),
  ].join(' ');
  return (
    <InfoTooltip
      text={text}
      closeColor={COLORS.text.t700}
      style={styles.note}
      textStyle={styles.text}
      onDismiss={onDismiss}
    />
  );
}
