/** Delay before the app checks for an update of its code. */
export const cpInitWaitTimeSeconds = 2;
/** Delay before the attribution kit starts. Values that had to wait for it are passed on a second later. */
export const attInitWaitTimeSeconds = 1;
