export function onUncaughtError(report: (error: unknown) => Promise<unknown>): void {
  window.addEventListener('error', ({ error, message }) => void report(error ?? message));
  window.addEventListener('unhandledrejection', ({ reason }) => void report(reason));
}
