/**
 * Null without the parameter, an empty string for a bare "?gallery".
 */
export const askedPart = (): string | null => new URLSearchParams(window.location.search).get('gallery');
