// Loaded for what they put in place: the texts come before whatever makes texts of its own when it is created.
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
// A program load shows them again, to members.
services.IntercomManager.setInAppMessageVisibility('GONE');
