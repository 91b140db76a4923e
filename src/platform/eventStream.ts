/** Does nothing: phones get pushes from a push provider. */
export const listenToEvents = (_address: string, _listeners: Record<string, (data: unknown) => void>): void =>
  undefined;
