import { device } from '../platform/device';
import { HttpClient } from '../platform/http';
import { path } from './paths';
import { settings } from './settings';

/** Calls to services of others. One whose key is missing in this build is switched off: nothing is sent. */

const now = () => Math.round(Date.now() / 1000);
const authorization = () => ({ Authorization: `Basic ${settings.customerIO.credential}` });

/** Reports that a push message was opened. */
export async function trackNotificationCustomerIO(deliveryId: string, deviceId: string): Promise<true> {
  if (!deliveryId || !settings.customerIO.credential) return true;
  const json = { delivery_id: deliveryId, event: 'opened', device_id: deviceId, timestamp: now() };
  await new HttpClient(authorization()).post(`${settings.customerIO.url}/push/events`, { json });
  return true;
}

export async function setDeviceTokenCustomerIO(customerId: string | number, token: string): Promise<true> {
  if (!token || !settings.customerIO.credential) return true;
  const url = settings.customerIO.url + path`/api/v1/customers/${customerId}/devices`;
  const form = { 'device[id]': token, 'device[platform]': device.platform, 'device[last_used]': now() };
  await new HttpClient(authorization()).put(url, { form });
  return true;
}

/** `data` is the event as JSON text. */
export async function sendTikTokEvent(data: string): Promise<true> {
  const { url, accessToken } = settings.tikTok;
  if (!accessToken) return true;
  const headers = { 'Access-Token': accessToken, 'Content-Type': 'application/json' };
  await new HttpClient(headers).post(`${url}/open_api/v1.2/app/track/`, { text: data });
  return true;
}
