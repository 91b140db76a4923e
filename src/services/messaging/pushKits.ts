import { settings } from '../../api/settings';
import { HttpClient } from '../../platform/http';
import type { Shared } from '../sharing';

type Properties = Record<string, unknown>;

/** What Firebase offers besides pushes: analytics and remote configuration. */
export interface FirebaseKit {
  getAppInstanceId(): Promise<string | undefined>;
  setUser(id: string, properties: Shared): void;
  logEvent(name: string, properties: Shared): void;
  /** The remote configuration; each value is a JSON text. */
  fetchConfig(): Promise<Record<string, string>>;
}

export interface HuaweiPushKit {
  turnOn(): Promise<unknown>;
  getToken(): Promise<string>;
  onOpened(listener: (extras: Properties) => void): void;
  onMessage(listener: (message: Properties) => void): void;
}

async function standInConfig(): Promise<Record<string, string>> {
  if (!settings.isStandIn) return {};
  const { data } = await new HttpClient().get<Properties>(`${settings.service}/control/remote-config`);
  return Object.fromEntries(Object.entries(data).map(([name, value]) => [name, JSON.stringify(value)]));
}

export const quietFirebase: FirebaseKit = {
  getAppInstanceId: async () => undefined,
  setUser: () => undefined,
  logEvent: () => undefined,
  fetchConfig: standInConfig,
};

export const quietHuaweiPush: HuaweiPushKit = {
  turnOn: async () => undefined,
  getToken: async () => Promise.reject(new Error('Huawei Push is not connected')),
  onOpened: () => undefined,
  onMessage: () => undefined,
};
