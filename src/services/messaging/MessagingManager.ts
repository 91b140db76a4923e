import type { NavigationProp } from '@react-navigation/native';
import { API } from '../../api/API';
import { path } from '../../api/paths';
import type { SubInfo } from '../../api/records';
import { settings } from '../../api/settings';
import { globalActions } from '../../i18n/translate';
import { notifications } from '../../platform/notifications';
import type { PushMessage } from '../../platform/notifications.types';
import { sentName } from '../../runtime/events';
import type { Routes } from '../../runtime/routes';
import { sameId } from '../../runtime/sameId';
import { type CloudMessaging, services } from '../../runtime/services';
import { storeRestored } from '../../store';
import { quietly } from '../../store/actions/protocol';
import { getFlashes } from '../../store/actions/serverEvents';
import { getConfigValue } from '../../store/ExperimentFlags';
import { root } from '../../store/root';
import { State } from '../../store/state';
import type { SubRecord } from '../../store/state/program';
import { openLink } from '../dynamicLinks';
import { type LinkForm, parseQueryStringToDictionary } from '../linkContent';
import { sharedTraits } from '../sharing';
import { getAnonymousId } from './anonymousId';
import { ReminderManager } from './ReminderManager';

type AsyncCallback = (orderId: string, status: string) => void;

export type PushData = { [field: string]: string | undefined };

/**
 * What FirebaseManager and HuaweiManager have in common: pushes, reminders, links, remote configuration and the
 * device's id.
 */
export abstract class MessagingManager extends ReminderManager implements CloudMessaging {
  readonly translate = new globalActions();
  readonly asyncCallbacks: { id: string; cb: AsyncCallback }[] = [];
  navigation?: NavigationProp<Routes>;
  /** Set by a screen while it shows the messages itself. */
  onMessageNotification?: (message: PushMessage) => void;

  protected readonly pushedLinks: readonly LinkForm[] = ['path', 'query'];

  setNavigation = (navigation: NavigationProp<Routes>): void => {
    this.navigation = navigation;
  };

  addAsyncCallback = (id: string, cb: AsyncCallback): void => {
    this.asyncCallbacks.push({ id, cb });
  };

  removeAsyncCallback = (id: string): void => {
    const others = this.asyncCallbacks.filter((entry) => entry.id !== id);
    this.asyncCallbacks.splice(0, this.asyncCallbacks.length, ...others);
  };

  getSetupRef = () => State.getDynamicURLInfo().setup_params;
  getLinkRef = () => State.getDynamicURLInfo().link_params;
  parseQueryStringToDictionary = parseQueryStringToDictionary;
  getConfigValue = getConfigValue;
  getAnonymousId = getAnonymousId;

  abstract handleDynamicLink(link: string | null | undefined, from?: 'init' | 'open'): void;
  abstract getRemoteConfigs(): Promise<void>;
  abstract identify(): Promise<void>;
  abstract logEvent(name: string, properties: Record<string, unknown>): void;
  protected abstract requestToken(): Promise<string>;

  generateDynamicLink = async (suffix = ''): Promise<string> => {
    const invitation = settings.site + path`invite/${State.getUserPublicKey()}`;
    return suffix ? invitation + path`/${suffix}` : invitation;
  };

  checkNotificationPermission = async (): Promise<boolean> => (await notifications.getStatus()) === 'granted';

  getToken = async (): Promise<string> => {
    void this.identify();
    const token = await this.requestToken();
    quietly(() => services.IntercomManager.setdevicetoken(token));
    quietly(() => services.TrivonaAnalytics.setdevicetoken(token));
    quietly(() => services.CustomerIOManager.setdevicetoken(token));
    return token;
  };

  signOut = (): void => {
    const { id } = State.getUser();
    const token = State.getAC();
    const deviceToken = State.getDeviceToken();
    // Browsers have no device token. Don't report those sign-outs: the user may have a phone that should go on getting
    // pushes.
    if (id === undefined || !token || !deviceToken) return;
    import('./departures')
      .then(({ depart }) => depart({ userId: id, deviceToken }, token))
      .catch(services.SentryManager.logError);
  };

  /** Handles a push, or a local notification that the user has pressed. */
  dispatch = (message?: PushMessage | null, opened = true): Promise<void> =>
    this.act(message, opened).catch(services.SentryManager.logError);

  private async act(message: PushMessage | null | undefined, opened: boolean): Promise<void> {
    const data = (message?.data ?? message?._data) as PushData | undefined;
    if (!message || !data) return;
    // The app may have been started by the push.
    await storeRestored;
    if ((await this.actOn(data, opened, message)) === 'done') return;
    const delivery = data['CIO-Delivery-ID'];
    if (delivery) {
      API.trackNotificationCustomerIO(delivery, data['CIO-Delivery-Token'] ?? '').catch(() => undefined);
    }
    if (data.intercom_push_type === 'notification') this.onMessengerPush();
  }

  protected onMessengerPush(): void {}

  /** Handles the push's action. "done" means that nothing else in the push is to be handled. */
  protected async actOn(data: PushData, opened: boolean, message: PushMessage): Promise<'done' | undefined> {
    const { action, link, orderId = '', status = '' } = data;
    if (action === 'message') {
      if (this.onMessageNotification) this.onMessageNotification(message);
      else services.SoundManager.playNotification('new_message');
    }
    if (action === 'flash') void root.dispatch(getFlashes());
    if (action === 'link' && opened && link) await openLink(link, this.pushedLinks);
    if (action === 'async_result') {
      this.asyncCallbacks.find(({ id }) => sameId(id, orderId))?.cb(orderId, status);
    }
    return undefined;
  }

  /** Records an event that comes from a notification. */
  event = (name: string, params: Record<string, unknown> = {}): void => {
    const sent = sentName(name);
    if (sent === undefined) return;
    quietly(() => this.logEvent(sent, params));
    quietly(() => services.TrivonaAnalytics.event(sent, params));
    quietly(() => services.IntercomManager.logEvent(sent, params));
  };

  analyticsIdentify = (_membership?: SubInfo | null, program?: SubRecord | null): void =>
    quietly(() => this.sendIdentity(State.getWorkoutProgramAttrs(program)));

  protected sendIdentity(traits: object): void {
    const user = State.getUser();
    if (!user.id) return;
    services.TrivonaAnalytics.identify(String(user.id), { ...traits }, (payload) =>
      services.screenAnalytics.setUserProperties(
        sharedTraits('screenAnalytics', payload.context?.traits ?? {}),
      ),
    );
    services.IntercomManager.identify(user);
  }
}
