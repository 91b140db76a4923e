const TOKEN = /(^|[?&]|%3F|%26)(u|ac|access_token)(=|%3D)((?!%26|%23)[^&#\s"'])*/gi;

/** Removes the tokens from an address before it is logged or reported: they give access to the user's account. */
export const withoutTokens = (address: string): string => address.replace(TOKEN, '$1$2$3');
