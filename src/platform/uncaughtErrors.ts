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

/** The longest time, in seconds, for which the end of the app is delayed so that its reason can be reported. */
const PATIENCE = 2;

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
