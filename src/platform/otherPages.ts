/** Only a browser shows the app several times at once. */
export function onChangeElsewhere(_key: string, _listener: () => void): void {}

export const nameOfPage = (): string | undefined => undefined;
export const isOpenElsewhere = async (_page?: string): Promise<boolean> => false;
