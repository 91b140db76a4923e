import type { BatchReport } from './MediaCache';

/** Turns the reports of a batch into one percentage. `onEnd` is called after the last file. */
export function batchPercentage(show: (percentage: number) => void, onEnd?: () => void): BatchReport {
  let completed = 0;
  return (value, status, isLast) => {
    if (status !== 'finished') {
      show(completed + value);
      return;
    }
    completed += value;
    // The shares are rounded, so their sum may not be 100.
    show(isLast ? 100 : completed);
    if (isLast) onEnd?.();
  };
}
