type Report = (error: unknown) => Promise<unknown>;
type Handler = (error: unknown, isFatal?: boolean) => void;

interface ScriptEngine {
  ErrorUtils?: { getGlobalHandler(): Handler; setGlobalHandler(handler: Handler): void };
  HermesInternal?: {
    enablePromiseRejectionTracker?(options: {
      allRejections: boolean;
      onUnhandled(id: number, reason: unknown): void;
      onHandled(id: number): void;
    }): void;
  };
}

/** In milliseconds: as long as the end of the app waits for the report of its reason. */
const LONGEST_WAIT = 2000;

/** Calls back with every error that nothing else catches. */
export function onUncaughtError(report: Report): void {
  const { ErrorUtils, HermesInternal } = globalThis as ScriptEngine;
  const next = ErrorUtils?.getGlobalHandler();
  ErrorUtils?.setGlobalHandler((error, isFatal) => {
    const goOn = () => next?.(error, isFatal);
    const limit = new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT));
    Promise.race([report(error), limit]).then(goOn, goOn);
  });
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => void report(reason),
    onHandled: () => undefined,
  });
}
