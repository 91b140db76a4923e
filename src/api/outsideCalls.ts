/*
 * Reports pushes, devices, user attributes and events to Customer.io, and app events to TikTok. A
 * function here first checks its key, then builds the address and makes one request with a new
 * `HttpClient` that carries the service's headers. No error is caught, so a rejected request
 * reaches the caller.
 */
import { device } from '../platform/device';
import { HttpClient } from '../platform/http';
import { path } from './paths';
import { settings } from './settings';

/** Calls to third-party services. If this build has no key for a service, its calls do nothing. */

const now = () => Math.round(Date.now() / 1000);
/**
 * The credential is inserted as it stands, so it must already be in the Base64 form that Basic
 * authentication expects.
 */
const authorization = () => ({ Authorization: `Basic ${settings.customerIO.credential}` });

/**
 * An empty `deliveryId` also resolves with true, so the result doesn't prove that something was
 * sent.
 */
export async function trackNotificationCustomerIO(deliveryId: string, deviceId: string): Promise<true> {
  if (!deliveryId || !settings.customerIO.credential) return true;
  const json = { delivery_id: deliveryId, event: 'opened', device_id: deviceId, timestamp: now() };
  await new HttpClient(authorization()).post(`${settings.customerIO.url}/push/events`, { json });
  return true;
}

export async function setDeviceTokenCustomerIO(customerId: string | number, token: string): Promise<true> {
  if (!token || !settings.customerIO.credential) return true;
  // Only the path goes through the tag, which would also encode the slashes of the base URL. An
  // empty `customerId` makes it throw, which rejects the promise.
  const url = settings.customerIO.url + path`/api/v1/customers/${customerId}/devices`;
  const form = { 'device[id]': token, 'device[platform]': device.platform, 'device[last_used]': now() };
  await new HttpClient(authorization()).put(url, { form });
  return true;
}

/** Updates the user's record at Customer.io, which sends the marketing messages. */
export async function identifyCustomerIO(customerId: string, attributes: object): Promise<void> {
  if (!settings.customerIO.credential) return;
  const url = settings.customerIO.url + path`/api/v1/customers/${customerId}`;
  await new HttpClient(authorization()).put(url, { json: attributes });
}

/** Without a `customerId` the event belongs to the installation. */
export async function trackCustomerIO(
  customerId: string | undefined,
  event: { type: 'event' | 'screen'; name: string; data: object; anonymous_id: string },
): Promise<void> {
  if (!settings.customerIO.credential) return;
  // Already encoded here, so the address below is a plain template: "7" gives
  // /api/v1/customers/7/events, no id gives /api/v1/events.
  const owner = customerId ? path`/customers/${customerId}` : '';
  await new HttpClient(authorization()).post(`${settings.customerIO.url}/api/v1${owner}/events`, {
    json: event,
  });
}

export async function forgetDeviceCustomerIO(customerId: string, token: string): Promise<void> {
  if (!settings.customerIO.credential) return;
  const url = settings.customerIO.url + path`/api/v1/customers/${customerId}/devices/${token}`;
  await new HttpClient(authorization()).delete(url);
}

/** `data` is the event as JSON text. */
export async function sendTikTokEvent(data: string): Promise<true> {
  const { url, accessToken } = settings.tikTok;
  if (!accessToken) return true;
  const headers = { 'Access-Token': accessToken, 'Content-Type': 'application/json' };
  // Already JSON, hence sent as `text` with the content type set by hand.
  await new HttpClient(headers).post(`${url}/open_api/v1.2/app/track/`, { text: data });
  return true;
}
