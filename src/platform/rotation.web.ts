/** Browsers always rotate with the phone. */
export const followRotation = () => () => undefined;
export const holdRotation = followRotation;
