/** A browser turns with the phone anyway. */
export const followRotation = () => () => undefined;
export const holdRotation = followRotation;
