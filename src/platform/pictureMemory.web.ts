/** Browsers manage their memory themselves. */
export const clearPictureMemory = (): void => undefined;
