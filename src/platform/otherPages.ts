/** Only a browser shows the app several times at once. */
export function onChangeElsewhere(_key: string, _listener: () => void): void {}

/** Of all open pages one does the work at a time. */
export const inTurnOfPages = <Result>(_work: string, task: () => Promise<Result>): Promise<Result> => task();

/** Of work that may go on several times at once, on one page or on many. */
export const besideOtherPages = inTurnOfPages;

/** Does nothing while any page is at that work. */
export const unlessUnderWay = (_work: string, task: () => Promise<void>): Promise<void> => task();

/** What the pages are doing now, by name. */
export const listUnderWay = async (): Promise<(string | undefined)[]> => [];

export const nameOfPage = (): string | undefined => undefined;
export const isOpenElsewhere = async (_page?: string): Promise<boolean> => false;
