/** A browser keeps them no longer than the page. */
export const removeOwnPictures = async (): Promise<void> => undefined;
