import type { Permission } from './permissions';

const answer = async () => ({ granted: true, canAskAgain: true });

export const trackingPermission: Permission = { check: answer, request: answer };

export const getAdvertisingId = (): string | undefined => undefined;
