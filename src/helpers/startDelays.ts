/** Before the app asks for an update of its code. */
export const cpInitWaitTimeSeconds = 2;
/** Before the attribution service starts, and then before it gets the events that had to wait. */
export const attInitWaitTimeSeconds = 1;
