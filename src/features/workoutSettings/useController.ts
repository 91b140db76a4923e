import { useRef, useState } from 'react';
import { useWorkoutNotifier } from '../workouts';
import type { WorkoutSettingsRecord } from './record';
import { type CollectInfo, type Draft, draftOf, type SettingsField } from './rules';

interface Controlled {
  /** Names the screen that opened the settings, for the reminder's event. */
  from: string;
  read: () => WorkoutSettingsRecord;
  collect: (draft: Draft, value: unknown, field: SettingsField) => Draft;
  onCollect?: (draft: Draft) => void;
}

/**
 * Shared by both settings screens: the copy that is edited, and the reminder, which is saved separately from the
 * program.
 */
export function useController({ from, read, collect, onCollect }: Controlled) {
  const [draft, setDraft] = useState(() => draftOf(read()));
  const [isSaved, setSaved] = useState(false);
  const { setWorkoutNotifier, disableWorkoutNotifier } = useWorkoutNotifier({ eventName: from });

  // One touch can change several fields: each change has to see the one before.
  const latest = useRef(draft);
  function change(step: (draft: Draft) => Draft): WorkoutSettingsRecord {
    latest.current = step(latest.current);
    setDraft(latest.current);
    return latest.current.info;
  }
  const collectInfo: CollectInfo = (value, field, extra) => {
    change((draft) => collect(draft, extra ?? value, field));
    onCollect?.(latest.current);
  };

  /** Resolves whether the reminder is as the user wants it. */
  async function setORDisableWorkoutReminder(): Promise<boolean> {
    const { next_workout } = draft.info;
    if (next_workout === undefined) return true;
    return next_workout ? setWorkoutNotifier(next_workout) : disableWorkoutNotifier();
  }

  return {
    draft,
    setInfo: (changes: Partial<WorkoutSettingsRecord>) =>
      change((draft) => ({ ...draft, info: { ...draft.info, ...changes } })),
    /** Drops the question about losing weight. */
    resetPopupKind: () => change((draft) => ({ ...draft, popupKind: 'save' })),
    collectInfo,
    onWorkoutReminderChange: (date: Date) => collectInfo(date, 'next_workout'),
    onWorkoutReminderDisable: () => collectInfo(null, 'next_workout'),
    setORDisableWorkoutReminder,
    /** Called if nothing but the reminder was changed. */
    async saveReminder(): Promise<void> {
      change((draft) => ({ ...draft, canSave: false }));
      if (await setORDisableWorkoutReminder()) setSaved(true);
      else change((draft) => ({ ...draft, canSave: true }));
    },
    isSaved,
    setSaved,
  };
}

export type SettingsController = ReturnType<typeof useController>;
