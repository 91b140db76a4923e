/** A phone has the app's whole code with it. */
export const takeNewRelease = async (): Promise<void> => undefined;
