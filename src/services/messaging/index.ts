import { provide } from '../../runtime/services';
import { followAccount } from './accountReminders';
import { CloudMessagingManager } from './cloudMessaging';
import { FirebaseManager } from './FirebaseManager';
import { listenToStandIn } from './standIn';

export { CloudMessagingManager };

provide({ CloudMessagingManager });
void followAccount();
if (CloudMessagingManager instanceof FirebaseManager) listenToStandIn(CloudMessagingManager);
