/** Nothing to do: `Covered` gives the window the focus, and so its name is said. */
export const useEntered = (): void => undefined;
