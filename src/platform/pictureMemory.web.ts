/** A browser looks after its memory itself. */
export const clearPictureMemory = (): void => undefined;
