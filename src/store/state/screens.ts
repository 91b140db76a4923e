import { writeInPlace } from '../root';
import { getAppState } from './access';

export const getCurrentScreen = () => getAppState().current_screen;
export const setCurrentScreen = (route: string): void => writeInPlace('appState', 'current_screen', route);
export const getPreviousScreen = () => getAppState().previous_screen;

const LINE = `\n ${'-'.repeat(34)} \n`;

export const getLog = () => getAppState().current_log;

/** Appends to the log of this run. */
export function setLog(text: string): void {
  const log = getLog();
  writeInPlace('appState', 'current_log', log ? `${log}${LINE}${text}` : text);
}

/** Does nothing: what screens report here isn't stored. */
export const addScreenAction = (..._step: unknown[]): void => undefined;
