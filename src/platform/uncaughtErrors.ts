import { timely } from './timely';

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

/** So many seconds the end of the app waits for the report of its reason. */
const PATIENCE = 2;

/** Calls back with every error that nothing else catches. */
export function onUncaughtError(report: Report): void {
  const { ErrorUtils, HermesInternal } = globalThis as ScriptEngine;
  const next = ErrorUtils?.getGlobalHandler();
  ErrorUtils?.setGlobalHandler((error, isFatal) => {
    const goOn = () => next?.(error, isFatal);
    timely(report(error), PATIENCE).then(goOn, goOn);
  });
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => void report(reason),
    onHandled: () => undefined,
  });
}
