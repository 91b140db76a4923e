import { getAppState } from './access';

// Screens and log live as long as the process: they are set past `writeInPlace`, which would save them.

export const getCurrentScreen = () => getAppState().current_screen;
export const setCurrentScreen = (route: string): void => {
  getAppState().current_screen = route;
};
export const getPreviousScreen = () => getAppState().previous_screen;

const LINE = `\n ${'-'.repeat(34)} \n`;

export const getLog = () => getAppState().current_log;

/** Adds to the log of this run. */
export function setLog(text: string): void {
  const log = getLog();
  getAppState().current_log = log ? `${log}${LINE}${text}` : text;
}

/** Screens report their steps here; nobody keeps them. */
export const addScreenAction = (..._step: unknown[]): void => undefined;
