// Loaded for what they put into the slots that the whole app calls. The crash reports come first.
import './SentryManager';
import './deviceInfo';
import './AttributionManager';
import './TrivonaAnalytics';
import './IntercomManager';
import './CustomerIOManager';
import './loyalty';
import './FacebookManager';
