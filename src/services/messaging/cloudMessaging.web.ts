import { FirebaseManager } from './FirebaseManager';

/** No browser has Huawei's. */
export const CloudMessagingManager = new FirebaseManager();
