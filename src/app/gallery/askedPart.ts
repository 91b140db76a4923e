/** The part of the gallery that the page's address names; always null on phones. */
export const askedPart = (): string | null => null;
