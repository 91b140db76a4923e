// Imported for their side effects. The texts come first: other modules read them as soon as they are loaded.
import '../i18n';
import '../helpers/promoteItems';
import '../services/outsideServices';
import '../services/messaging';
import '../services/health';
import '../services/metrics';
import '../services/points/ActionHandler';
import '../ui/SoundManager';
import '../ui/windows/alert';
import { services } from '../runtime/services';

services.SentryManager.init();
// Members get the messages again once their program is loaded.
services.IntercomManager.setInAppMessageVisibility('GONE');
