/*
 * Keeps the text of a single whole-number field and reports it as `sets`.
 */
import { useState } from 'react';
import { WORKOUT_RECORD_UNITS } from '../recordUnits';
import { type EditorProps, EditorRow } from './EditorRow';
import { textOf, useReport } from './useReport';

/** Repetitions alone. */
export function AddRecordRep(props: EditorProps) {
  const [sets, setSets] = useState(() => textOf(props.value?.sets));
  // Any text but the empty one finishes the set. A stored 0 starts as empty, hence unfinished.
  const isFinished = Boolean(sets);
  useReport({ sets, isFinished }, [sets], props.onFinish);
  const unit = WORKOUT_RECORD_UNITS().SET;
  return (
    <EditorRow
      {...props}
      fields={[{ unit, initialValue: sets, setText: setSets, maxLength: 2, isWhole: true }]}
      isFinished={isFinished}
    />
  );
}
