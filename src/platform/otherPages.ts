/** Only a browser shows the app several times at once. */
export function onChangeElsewhere(_key: string, _listener: () => void): void {}

/** Of all open pages one does the work at a time. */
export const inTurnOfPages = <Result>(_work: string, task: () => Promise<Result>): Promise<Result> => task();

export const nameOfPage = (): string | undefined => undefined;
export const isOpenElsewhere = async (_page?: string): Promise<boolean> => false;
