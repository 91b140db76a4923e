/**
 * Runs the task now and then again and again, `interval` milliseconds after the end of each run. Ends when a run fails
 * or `goOn` returns false.
 */
export function runForever(
  task: () => Promise<unknown>,
  interval: number,
  goOn: () => boolean = () => true,
): void {
  task().then(
    () => {
      if (goOn()) setTimeout(() => runForever(task, interval, goOn), interval);
    },
    () => undefined,
  );
}
