/** Only browsers can have the app open in several tabs. */
export function onChangeElsewhere(_key: string, _listener: () => void): void {}

/** Waits until no other tab is doing work of the same name, then runs the task. On phones it runs at once. */
export const inTurnOfPages = <Result>(_work: string, task: () => Promise<Result>): Promise<Result> => task();

/**
 * Runs a task that may run several times at once, in one tab or in many. `listUnderWay` names it as long as it runs.
 */
export const besideOtherPages = inTurnOfPages;

/** Runs a task unless a tab is doing work of the same name. */
export const unlessUnderWay = (_work: string, task: () => Promise<void>): Promise<void> => task();

/** The names of the work that all tabs are doing now. */
export const listUnderWay = async (): Promise<(string | undefined)[]> => [];

export const nameOfPage = (): string | undefined => undefined;
export const isOpenElsewhere = async (_page?: string): Promise<boolean> => false;
