import { NotificationCenterBtn } from '../features/notices/NotificationCenterBtn';
import { Support } from '../features/support/Support';
import { provideParts } from '../widgets/featureParts';

// The home tab draws both, so that they are there by the time a header asks for them.
provideParts({ NotificationCenterBtn, Support });
