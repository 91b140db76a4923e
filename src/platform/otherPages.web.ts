/** Calls back when another page of this browser has written an entry of the key-value store. */
export function onChangeElsewhere(key: string, listener: () => void): void {
  window.addEventListener('storage', (event) => {
    if (event.key === key) listener();
  });
}
