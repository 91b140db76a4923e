/*
 * Keeps the switch and the time of the reminder and reports changes to the caller, which has to
 * store them. A press asks for the permission first. If that is blocked, the phone's settings open
 * and the answer is awaited on the way back. Each return to the app checks the permission again
 * and switches an active reminder off if it is gone.
 */
import { useEffect, useRef, useState } from 'react';
import { currentAppState, watchAppState } from '../../../platform/appState';
import { date as dateOf } from '../../../platform/dates';
import { openAppSettings } from '../../../platform/systemSettings';
import { localNotificationsManagerInstance as notifications } from '../../../services/messaging/LocalNotificationsManager';
import { State } from '../../../store/state';

const proposedDate = (): Date => State.offerReminder(dateOf().add(1, 'day').toDate());

export interface ReminderReports {
  onChange: (date: Date) => void;
  onDisable: () => void;
}

/** Switch and time of the reminder row. The reminder needs the phone's permission for notifications. */
export function useController({ onChange, onDisable }: ReminderReports) {
  const [isActive, setActive] = useState(() => State.getWorkoutReminder() !== undefined);
  const [date, setDate] = useState(proposedDate);
  // Tells a return with the awaited answer from any other, so a permission granted for other
  // reasons doesn't switch the reminder on.
  const wasSentToSettings = useRef(false);

  function onDateChange(next: Date): void {
    setDate(next);
    onChange(next);
  }
  // Switching on proposes a new date and reports it, so the caller has one even if the user
  // doesn't pick a time.
  function turn(on: boolean): void {
    setActive(on);
    if (on) onDateChange(proposedDate());
    else onDisable();
  }

  function onSwitchPress(): void {
    const wanted = !isActive;
    void notifications.checkAndRequestNotificationsPermission(
      {
        onGranted: () => turn(wanted),
        onDenied: () => turn(false),
        onBlocked: () => {
          if (!wanted) return turn(false);
          wasSentToSettings.current = true;
          void openAppSettings();
        },
      },
      false,
    );
  }

  const onReturn = useRef<() => void>(undefined);
  // Renewed on each render, because the effect below subscribes once and would otherwise keep the
  // first `isActive`.
  onReturn.current = () => {
    const isAnswer = wasSentToSettings.current;
    wasSentToSettings.current = false;
    void notifications.checkNotificationsPermission({
      onGranted: () => isAnswer && turn(true),
      onDenied: () => isActive && turn(false),
    });
  };
  useEffect(() => watchAppState(currentAppState(), { onReturn: () => onReturn.current?.() }), []);

  return { onDateChange, onSwitchPress, isActive, date };
}
