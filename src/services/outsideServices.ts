// These modules fill the slots in `runtime/services`. Sentry comes first, so that it hears of errors in the others.
import './SentryManager';
import './deviceInfo';
import './AttributionManager';
import './TrivonaAnalytics';
import './IntercomManager';
import './CustomerIOManager';
import './loyalty';
import './FacebookManager';
