import type { BatchReport } from './MediaCache';

/** Makes one percentage of what the media cache reports about a batch. `onEnd` comes after its last file. */
export function batchPercentage(show: (percentage: number) => void, onEnd?: () => void): BatchReport {
  let completed = 0;
  return (value, status, isLast) => {
    if (status !== 'finished') {
      show(completed + value);
      return;
    }
    completed += value;
    // The shares are rounded: together they need not make 100.
    show(isLast ? 100 : completed);
    if (isLast) onEnd?.();
  };
}
