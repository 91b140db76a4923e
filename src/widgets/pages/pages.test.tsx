import { act, screen } from '@testing-library/react-native';
import type { Ref } from 'react';
import { AppState, Linking } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { settings } from '../../api/settings';
import { translate } from '../../i18n';
import { openScreen } from '../screen/testing';
import { Browser } from './Browser';
import { DetailView } from './DetailView';
import type { BrowserParams, DetailViewParams } from './routes';

let mockView: WebViewProps | undefined;
const mockInject = jest.fn();
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps & { ref: Ref<object> }) => {
    mockView = props;
    const { useImperativeHandle } = require('react');
    useImperativeHandle(props.ref, () => ({ injectJavaScript: mockInject }));
    return null;
  },
}));
jest.mock('../../platform/backKey', () => ({ onBackKey: () => () => undefined }));

const appState = jest.spyOn(AppState, 'addEventListener');

beforeEach(() => {
  jest.useFakeTimers();
  // The navigation library warns of functions in the parameters of a route.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  mockView = undefined;
});
afterEach(() => jest.useRealTimers());

const open = (params?: BrowserParams) => openScreen(Browser, { params });
const pageAt = () => (mockView?.source as { uri: string } | undefined)?.uri;
/** Reports a new address as a page does: at the start and at the end of the load. */
const goTo = (url: string) => {
  const { onNavigationStateChange } = mockView ?? {};
  act(() => {
    onNavigationStateChange?.({ url, loading: true } as never);
    onNavigationStateChange?.({ url, loading: false } as never);
  });
};

it('shows the web site unless told otherwise, and pages only', () => {
  open();
  expect(pageAt()).toBe(settings.site);
  screen.unmount();
  mockView = undefined;
  open({ url: 'javascript:alert(1)', showBusy: true });
  expect(mockView).toBeUndefined();
  expect(screen.queryByRole('progressbar')).toBeNull();
});

it('is busy until the load ends, well or not', () => {
  open({ showBusy: true });
  expect(screen.getByRole('progressbar')).toBeTruthy();
  act(() => mockView?.onLoadEnd?.({} as never));
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByRole('progressbar')).toBeNull();
});

describe("a page of the app's own that leads elsewhere", () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  beforeEach(() => openURL.mockClear());

  const own = `${settings.site}faq`;
  const stranger = 'https://a.example/';
  const follows = (url: string, isTopFrame = true) => {
    let answer: boolean | undefined;
    act(() => {
      answer = mockView?.onShouldStartLoadWithRequest?.({ url, isTopFrame } as never);
    });
    return answer;
  };
  const load = () => act(() => mockView?.onLoadEnd?.({} as never));
  const isFramed = () => screen.queryByText(translate('page.elsewhere.text')) === null;

  it('stays where it is, and the other opens in the browser', () => {
    open();
    load();
    expect([own, 'about:blank', 'intent://pay', 'tel:123'].map((url) => follows(url))).toEqual([
      true,
      true,
      false,
      false,
    ]);
    // Embedded content of other sites, such as a video, stays in the page.
    expect([follows(stranger, false), follows('intent://pay', false)]).toEqual([true, false]);
    expect(openURL).not.toHaveBeenCalled();
    expect(follows(stranger)).toBe(false);
    expect(openURL.mock.calls).toEqual([[stranger]]);
    expect(isFramed()).toBe(true);
  });

  it('gives way to the other where it only leads on, or when the phone has let it in', () => {
    for (const lead of [() => follows(stranger), () => goTo(stranger)]) {
      openURL.mockClear();
      const { stack } = open({ showBusy: true });
      lead();
      expect([isFramed(), openURL.mock.calls]).toEqual([false, [[stranger]]]);
      act(() => jest.advanceTimersByTime(1000));
      expect(screen.queryByRole('progressbar')).toBeNull();
      act(() => {
        for (const state of ['background', 'active']) appState.mock.lastCall?.[1](state as never);
      });
      expect(stack()).toEqual(['Tabbed', 'Day']);
      screen.unmount();
    }
  });

  it('opens its new windows in place, but runs no script for them', () => {
    open();
    for (const targetUrl of ['javascript:alert(1)', own])
      act(() => mockView?.onOpenWindow?.({ nativeEvent: { targetUrl } } as never));
    expect(mockInject.mock.calls).toEqual([[`location.href = "${own}"`]]);
  });
});

it('closes once for an address that its opener waits for', () => {
  const calls: unknown[] = [];
  const { stack } = open({
    url: 'https://a.example/',
    onURLChanged: (address) => address.split('done=')[1],
    onAfterPress: (answer) => calls.push(answer),
    closeOnUrl: 'done',
    closeOnUrlAction: () => calls.push('action'),
  });
  goTo('https://a.example/next');
  expect([stack()?.length, calls]).toEqual([3, []]);
  goTo('https://a.example/?done=paid');
  expect([stack(), calls]).toEqual([
    ['Tabbed', 'Day'],
    ['paid', 'action'],
  ]);
});

it('stays open when its opener fails', () => {
  const closeOnUrlAction = jest.fn();
  const { stack } = open({
    onURLChanged: () => {
      throw new Error('broken');
    },
    closeOnUrl: 'next',
    closeOnUrlAction,
  });
  goTo('https://a.example/next');
  expect(stack()).toHaveLength(3);
  // One change of the page is reported twice.
  expect(closeOnUrlAction).toHaveBeenCalledTimes(1);
});

it.each<[DetailViewParams, string | undefined]>([
  [{ data: 'm/1.jpg' }, `${settings.content}m/1.jpg`],
  [{ data: 'https://a.example/1.jpg' }, 'https://a.example/1.jpg'],
  [{ data: 'm/1.mp4', type: 'video' }, undefined],
])('shows the picture %j', (params, uri) => {
  openScreen(DetailView, { params });
  const source = screen.queryByTestId('picture')?.props.source;
  expect([source].flat()[0]?.uri).toBe(uri);
});
