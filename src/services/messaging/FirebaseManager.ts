import type { SubInfo, UserInfo } from '../../api/records';
import { placeOf } from '../../api/serviceAddress';
import { withoutTokens } from '../../api/withoutTokens';
import { openAddress } from '../../platform/links';
import { notifications } from '../../platform/notifications';
import type { LocalNotification, PushMessage } from '../../platform/notifications.types';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { storeRestored } from '../../store';
import { quietly } from '../../store/actions/protocol';
import { intercomMessages } from '../../store/actions/setters';
import { getStartupData } from '../../store/actions/startupData';
import { root } from '../../store/root';
import { State } from '../../store/state';
import type { SubRecord } from '../../store/state/program';
import type { RemoteConfig } from '../../store/types';
import { keepReferral, keepSource, openContent, openLink } from '../dynamicLinks';
import { kits } from '../kits';
import { sharedEvent, sharedTraits } from '../sharing';
import { MessagingManager, type PushData } from './MessagingManager';
import { NO_SIGNUP } from './ReminderManager';

const text = (value: unknown): string => (value ? String(value) : '');

const propertiesOf = (info: UserInfo): Record<string, unknown> => ({
  program_type: text(info.place),
  sub_type: State.isPremiumUser() ? 'Paid' : 'Free',
  reg_method: text(info.reg_method),
  gender: text(info.gender),
  selected_program: text(info.selected_program),
  setup_params: withoutTokens(text(info.setup_params)),
  level: info.level,
  tool: info.tools?.join(',') ?? '',
  workoutdays: info.days,
});

function groupOf(parameter: string): RemoteConfig[string] {
  try {
    return JSON.parse(parameter);
  } catch {
    return {};
  }
}

/** For phones with Google services, iPhones and browsers. */
export class FirebaseManager extends MessagingManager {
  constructor() {
    super();
    notifications.onPress({
      onLocal: this.handleLocalNotification,
      onPush: (message) => void this.dispatch(message),
    });
    notifications.onPush(this.receive);
    void this.identify();
  }

  /** Handles a push that arrives while the app is in front. */
  receive = (message: PushMessage): void => {
    if ((message.data ?? message._data)?.action !== 'social') void this.dispatch(message, false);
  };

  handleLocalNotification = (notification: LocalNotification): void => {
    const { data } = notification;
    void this.dispatch(notification, Boolean(data));
    if (typeof data?.event === 'string') this.event(data.event);
  };

  protected async actOn(data: PushData, opened: boolean, message: PushMessage) {
    const { action, force_login, external } = data;
    // Typed by people, so there may be spaces around it.
    const link = data.link?.trim() ?? '';
    if (action === 'web_url') {
      if (!opened) return 'done';
      const signedIn = force_login === 'true' || undefined;
      if (!placeOf(link)) return undefined;
      if (external === 'true') {
        await openAddress(State.addressToOpen(link, signedIn));
        return 'done';
      }
      await openContent(() => ({ type: 'web_url', link, signedIn }));
    }
    if (action === 'social') {
      const details = { timeline_id: data.details_timeline_id, postid: data.details_postid };
      await openContent(() => ({ type: 'social', details }));
    }
    return super.actOn(data, opened, message);
  }

  protected onMessengerPush(): void {
    root.dispatch(intercomMessages(1));
  }

  handleDynamicLink = (link: string | null | undefined, from: 'init' | 'open' = 'init'): void => {
    quietly(() => services.TrivonaAnalytics.event('dl_link_ref', { ref: withoutTokens(link ?? ''), from }));
    if (!link) return;
    const steps = [
      keepReferral(link, from),
      keepSource(link, from),
      openLink(link, ['path', 'query', 'page', 'pageOfSubDomain']),
    ];
    Promise.all(steps).catch(services.SentryManager.logError);
  };

  protected async requestToken(): Promise<string> {
    const status = await notifications.getStatus();
    // Ignore the answer: the token is also needed for pushes that show nothing.
    if (status === 'denied' || status === 'blocked') await notifications.requestPermission();
    return notifications.getPushToken();
  }

  identify = async (): Promise<void> => {
    try {
      runtime.appInstanceId = (await kits.firebase.getAppInstanceId()) ?? runtime.appInstanceId;
      const { id, info } = State.getUser();
      if (id && info) kits.firebase.setUser(String(id), sharedTraits('google', propertiesOf(info)));
    } catch {
      // Tried again with the next token request.
    }
  };

  analyticsIdentify = (membership?: SubInfo | null, program?: SubRecord | null): void =>
    quietly(() => {
      const sub_type = membership && { sub_type: State.getUserSubType(membership) };
      this.sendIdentity({ ...State.getWorkoutProgramAttrs(program), ...sub_type });
      if (State.getUser().id) services.GameballManager.registerPlayer();
    });

  logEvent = (name: string, properties: Record<string, unknown>): void => {
    const shared = sharedEvent(name, properties);
    if (shared) quietly(() => kits.firebase.logEvent(name, shared));
    if (name === 'signup') void this.rebuild(() => this.cancelNotification(NO_SIGNUP));
  };

  getRemoteConfigs = async (): Promise<void> => {
    const store = (config: RemoteConfig) => root.dispatch({ type: 'SetRemoteConfig', config });
    // The restored configuration of the last run is out of date, so clear it first.
    await storeRestored;
    store({});
    try {
      const parameters = Object.entries(await kits.firebase.fetchConfig());
      const config = Object.fromEntries(parameters.map(([name, value]) => [name, groupOf(value)]));
      // The language screen needs the startup data now. At all other times the splash screen loads it.
      if (!State.isAlreadySelectedLang()) void root.dispatch(getStartupData(this.navigation));
      store(config);
    } catch {
      store({});
    }
  };
}
