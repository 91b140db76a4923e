import { useEffect, useRef } from 'react';
import type { SetValue } from '../setEntries';

/** A zero shows as an empty field. */
export const textOf = (value?: string | number | null): string => (value ? String(value) : '');

/** Calls `onFinish` after mounting, and whenever one of the texts has changed. */
export function useReport(value: SetValue, texts: string[], onFinish?: (value: SetValue) => void): void {
  const latest = useRef({ value, onFinish });
  latest.current = { value, onFinish };
  const key = texts.join('|');
  // biome-ignore lint/correctness/useExhaustiveDependencies: the texts are what makes a change
  useEffect(() => {
    latest.current.onFinish?.(latest.current.value);
  }, [key]);
}
