/** Runs the task now and again, each time `interval` milliseconds after it has ended. A failed run is the last. */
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
