const TOKEN = /(^|[?&]|%3F|%26)(u|ac|access_token)(=|%3D)((?!%26|%23)[^&#\s"'])*/gi;

/** An address as it may be logged or reported: whoever reads it must not get the user's account with it. */
export const withoutTokens = (address: string): string => address.replace(TOKEN, '$1$2$3');
