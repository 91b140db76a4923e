/** Browsers only keep these pictures until the page is closed. */
export const removeOwnPictures = async (): Promise<void> => undefined;
