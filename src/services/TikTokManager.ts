import { API } from '../api/API';
import { settings } from '../api/settings';
import { device } from '../platform/device';
import { State } from '../store/state';
import { getApplicationName, getBuildNumber, getBundleId, getIpAddress, getVersion } from './deviceInfo';

const deviceRecord = (advertisingId = '') =>
  device.platform === 'ios'
    ? { platform: 'ios', idfa: advertisingId }
    : { platform: 'android', gaid: advertisingId };

async function eventText(event: string, properties: Record<string, unknown>): Promise<string> {
  const { id, info } = State.getUser();
  return JSON.stringify({
    event,
    timestamp: new Date().toISOString(),
    context: {
      app: {
        id: settings.appId,
        build: getBuildNumber(),
        name: getApplicationName(),
        namespace: getBundleId(),
        version: getVersion(),
      },
      device: deviceRecord(info?.trackingUID),
      ip: State.getStartUpData().ip || (await getIpAddress()),
      userAgent: 'Mozilla/5.0',
      user: { external_id: String(id) },
      library: { name: '1.1.0-alpha.1', version: '2' },
    },
    properties,
  });
}

export const TikTokManager = {
  async logEvent(event: string, properties: Record<string, unknown> = {}): Promise<void> {
    const { appId } = settings.tikTok;
    if (!State.getUser().id || !/^\d+$/.test(appId)) return;
    try {
      const text = await eventText(event, { ...properties });
      // Added as text: as a JavaScript number the id would lose its last digits.
      await API.sendTikTokEvent(`${text.slice(0, -1)},"tiktok_app_id":${appId}}`);
    } catch {
      // A lost event isn't sent again.
    }
  },
};
