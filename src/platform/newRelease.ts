/** Does nothing: an installed app has all of its code. */
export const takeNewRelease = async (): Promise<void> => undefined;
