import { useRef, useState } from 'react';
import { root } from '../../store/root';
import type { Deferred } from '../../store/types';

/**
 * Saves a form, one attempt at a time. `screen` has the props for `BusyScreen`, which covers the form meanwhile and
 * shows the success. Failures have to be reported by the request itself. `save` resolves with true if the form was
 * saved.
 */
export function useSaving() {
  const [isSaving, setSaving] = useState(false);
  const [isSaved, setSaved] = useState(false);
  const isUnderWay = useRef(false);

  async function save(request: Deferred<Promise<boolean>>): Promise<boolean> {
    // The second half of a double tap comes before the form is covered.
    if (isUnderWay.current) return false;
    isUnderWay.current = true;
    setSaved(false);
    setSaving(true);
    const isDone = await root.dispatch(request);
    isUnderWay.current = false;
    setSaving(false);
    setSaved(isDone);
    return isDone;
  }

  return { save, screen: { active: isSaving, success: isSaved, onSuccessFinish: () => setSaved(false) } };
}
