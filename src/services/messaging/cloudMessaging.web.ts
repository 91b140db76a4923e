import { FirebaseManager } from './FirebaseManager';

export const CloudMessagingManager = new FirebaseManager();
