import { act, screen } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { settings } from '../../api/settings';
import { openScreen } from '../screen/testing';
import { Browser } from './Browser';
import { DetailView } from './DetailView';
import type { BrowserParams, DetailViewParams } from './routes';

let mockView: WebViewProps | undefined;
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    mockView = props;
    return null;
  },
}));
jest.mock('../../platform/backKey', () => ({ onBackKey: () => () => undefined }));

beforeEach(() => {
  jest.useFakeTimers();
  // Routes get functions here, which the library warns of.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  mockView = undefined;
});
afterEach(() => jest.useRealTimers());

const open = (params?: BrowserParams) => openScreen(Browser, { params });
const pageAt = () => (mockView?.source as { uri: string } | undefined)?.uri;
/** What the page reports of one change. */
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
  const follows = (url: string) => mockView?.onShouldStartLoadWithRequest?.({ url } as never);
  expect(['https://a.example/', 'intent://pay', 'tel:123'].map(follows)).toEqual([true, false, false]);
  screen.unmount();
  mockView = undefined;
  open({ url: 'javascript:alert(1)', showBusy: true });
  expect(mockView).toBeUndefined();
  expect(screen.queryByRole('progressbar')).toBeNull();
});

it('is busy until the load ends, well or not', () => {
  open({ url: 'https://a.example/', showBusy: true });
  expect(screen.getByRole('progressbar')).toBeTruthy();
  act(() => mockView?.onLoadEnd?.({} as never));
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByRole('progressbar')).toBeNull();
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
