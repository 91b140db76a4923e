/** Only a browser shows the app several times at once. */
export function onChangeElsewhere(_key: string, _listener: () => void): void {}
