// The events that a phone sends when a view appears: that a picture has loaded, or where the phone's own bars are.
import { addressOf } from './kinds';
import type { Later, Screen, Send, View } from './types';

const LOADING_TIME = 60;
const PICTURE = { width: 320, height: 240 };

interface Parts {
  send: Send;
  later: Later;
  focus(view: View): void;
}

interface Event {
  name: RegExp;
  /** The event is sent whenever this value changes, and not at all while it is undefined. */
  about(view: View): unknown;
  tell(view: View): void;
}

export function createAppearing({ width, height, insets }: Screen, { send, later, focus }: Parts) {
  const told = new Map<number, unknown>();
  const pageOf = ({ props }: View) => (props.newSource as { uri?: string } | undefined)?.uri;

  const events: Event[] = [
    {
      name: /SafeAreaProvider/,
      about: () => 'there',
      tell: (view) => send(view, 'topInsetsChange', { insets, frame: { x: 0, y: 0, width, height } }),
    },
    { name: /TextInput/, about: ({ props }) => props.autoFocus || undefined, tell: focus },
    {
      name: /Image/,
      about: addressOf,
      tell(view) {
        const url = addressOf(view);
        send(view, 'topLoadStart', {});
        later(() => {
          send(view, 'topLoad', { cacheType: 'none', source: { url, uri: url, ...PICTURE } });
          send(view, /ExpoImage/.test(view.name) ? 'topDisplay' : 'topLoadEnd', {});
        }, LOADING_TIME);
      },
    },
    {
      name: /WebView/,
      about: pageOf,
      tell(view) {
        const page = {
          url: pageOf(view),
          title: '',
          canGoBack: false,
          canGoForward: false,
          lockIdentifier: 0,
        };
        send(view, 'topLoadingStart', { ...page, loading: true, navigationType: 'other' });
        later(() => send(view, 'topLoadingFinish', { ...page, loading: false }), LOADING_TIME);
      },
    },
  ];

  /** Call it with each view, whenever the views have been laid out again. */
  return (view: View) => {
    const event = events.find(({ name }) => name.test(view.name));
    const about = event?.about(view);
    if (!event || about === undefined || told.get(view.tag) === about) return;
    told.set(view.tag, about);
    event.tell(view);
  };
}
