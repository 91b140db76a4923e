import { services } from '../../runtime/services';
import { FirebaseManager } from './FirebaseManager';
import { HuaweiManager } from './HuaweiManager';

/** `deviceInfo` must have been loaded before this. */
export const CloudMessagingManager = services.hasHMS() ? new HuaweiManager() : new FirebaseManager();
