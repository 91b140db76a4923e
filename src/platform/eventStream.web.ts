/** Calls the listener of each server-sent event with its parsed data, as long as the page is open. */
export function listenToEvents(address: string, listeners: Record<string, (data: unknown) => void>): void {
  const stream = new EventSource(address);
  for (const [name, listener] of Object.entries(listeners)) {
    stream.addEventListener(name, ({ data }) => listener(JSON.parse(data)));
  }
}
