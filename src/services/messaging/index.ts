import { provide, services } from '../../runtime/services';
import { followAccount } from './accountReminders';
import { FirebaseManager } from './FirebaseManager';
import { HuaweiManager } from './HuaweiManager';
import { listenToStandIn } from './standIn';

/** The phone's services are known once the device information has loaded. */
export const CloudMessagingManager = services.hasHMS() ? new HuaweiManager() : new FirebaseManager();

provide({ CloudMessagingManager });
void followAccount();
if (CloudMessagingManager instanceof FirebaseManager) listenToStandIn(CloudMessagingManager);
