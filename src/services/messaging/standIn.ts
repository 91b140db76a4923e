/*
 * Listens to an event stream and hands each push to the manager in one of three ways: as pressed,
 * as received, or as a notification to display. Remote configs from the same stream go straight to
 * the store.
 */
import { settings } from '../../api/settings';
import { listenToEvents } from '../../platform/eventStream';
import { randomId } from '../../platform/ids';
import type { PushMessage } from '../../platform/notifications.types';
import { runtime } from '../../runtime/values';
import { root } from '../../store/root';
import type { RemoteConfig } from '../../store/types';
import type { FirebaseManager } from './FirebaseManager';

/** With `opened`, the push counts as pressed at once. */
interface StandInPush extends PushMessage {
  notification?: { title?: string; body?: string };
  opened?: boolean;
}

/** In browsers, the stand-in service sends the pushes, to try them out and to test them. */
export function listenToStandIn(manager: FirebaseManager): void {
  if (!settings.isStandIn) return;

  const receive = (push: StandInPush) => {
    // These two only decide the way; the manager gets the rest of the push.
    const { notification, opened, ...message } = push;
    // `opened` comes first, so it counts even in the foreground. A push without `notification` has
    // nothing to display and is received in the background too.
    if (opened) void manager.dispatch(message);
    else if (runtime.appIsInForeground || !notification) manager.receive(message);
    else {
      const { title = '', body = '' } = notification;
      const shown = { id: randomId(), title, body, data: message.data ?? {} };
      void manager.localNotificationManger.DisplayNotification(shown);
    }
  };

  listenToEvents(`${settings.service}/control/events`, {
    push: (push) => receive(push as StandInPush),
    remoteConfig: (config) => root.dispatch({ type: 'SetRemoteConfig', config: config as RemoteConfig }),
  });
}
