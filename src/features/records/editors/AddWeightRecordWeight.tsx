/*
 * Edits repetitions and a weight, and counts the set as finished only when both are there.
 */
import { useState } from 'react';
import { WORKOUT_RECORD_UNITS } from '../recordUnits';
import { type EditorProps, EditorRow, type Field } from './EditorRow';
import { textOf, useReport } from './useReport';

/**
 * One to three digits, then optionally a point with one or two more: "40" and "12.5" match, "12."
 * and "1234" don't.
 */
const WEIGHT = /^\d{1,3}(\.\d{1,2})?$/;

export function useAddRecordWeightHooks({ value, onFinish }: Pick<EditorProps, 'value' | 'onFinish'>) {
  const [sets, setSets] = useState(() => textOf(value?.sets));
  const [weightValue, setWeightValue] = useState(() => textOf(value?.weightValue));
  // Fixed at mounting, with kilograms as the default. As it can't change later, it needn't be
  // among the texts that trigger a report.
  const [unit] = useState(() => value?.unit ?? WORKOUT_RECORD_UNITS().KG);
  const isFinished = Boolean(sets && weightValue);
  useReport({ sets, weightValue, unit, isFinished }, [sets, weightValue], onFinish);
  const fields: Field[] = [
    { unit: WORKOUT_RECORD_UNITS().SET, initialValue: sets, setText: setSets, maxLength: 2, isWhole: true },
    {
      unit,
      initialValue: weightValue,
      // A text that isn't a weight (yet) counts as none, but stays in the field.
      setText: (text) => setWeightValue(WEIGHT.test(text) ? text : ''),
      maxLength: 5,
      isWhole: false,
    },
  ];
  return { fields, isFinished };
}

/** Repetitions with a weight. */
export const AddWeightRecordWeight = (props: EditorProps) => (
  <EditorRow {...props} {...useAddRecordWeightHooks(props)} />
);
