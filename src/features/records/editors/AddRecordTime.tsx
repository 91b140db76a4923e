/*
 * Keeps minutes and seconds as two separate texts and hands `EditorRow` the matching fields; no
 * total is calculated here.
 */
import { use, useState } from 'react';
import { ThemeContext } from '../../../ui';
import { WORKOUT_RECORD_UNITS } from '../recordUnits';
import { type EditorProps, EditorRow, type Field } from './EditorRow';
import { textOf, useReport } from './useReport';

export function useAddRecordTimeHooks({ value, onFinish }: Pick<EditorProps, 'value' | 'onFinish'>) {
  const { isRTL } = use(ThemeContext);
  const [mins, setMins] = useState(() => textOf(value?.mins));
  const [secs, setSecs] = useState(() => textOf(value?.secs));
  // One of the two is enough: "3" with no seconds is a finished set.
  const isFinished = Boolean(mins || secs);
  useReport({ mins, secs, isFinished }, [mins, secs], onFinish);
  const { MIN, SEC } = WORKOUT_RECORD_UNITS();
  const common = { maxLength: 2, isWhole: true };
  // Built anew on each render, so the reversal in place below starts from minutes first each time
  // and doesn't flip back and forth.
  const fields: Field[] = [
    { unit: MIN, initialValue: mins, setText: setMins, ...common },
    { unit: SEC, initialValue: secs, setText: setSecs, ...common },
  ];
  // Minutes stand to the left of seconds in every language, as on a clock.
  return { fields: isRTL ? fields.reverse() : fields, isFinished };
}

/** A duration, for time and distance alike. */
export const AddRecordTime = (props: EditorProps) => (
  <EditorRow {...props} {...useAddRecordTimeHooks(props)} />
);
