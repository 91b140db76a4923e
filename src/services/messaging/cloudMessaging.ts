import { services } from '../../runtime/services';
import { FirebaseManager } from './FirebaseManager';
import { HuaweiManager } from './HuaweiManager';

/** The phone's services are known once the device information has loaded. */
export const CloudMessagingManager = services.hasHMS() ? new HuaweiManager() : new FirebaseManager();
