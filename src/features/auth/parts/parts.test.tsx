import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { AccessibilityInfo, Linking } from 'react-native';
import { settings } from '../../../api/settings';
import { device } from '../../../platform/device';
import type { QrScannerProps } from '../../../platform/QrScanner.types';
import { provide, quietServices } from '../../../runtime/services';
import { resetStore } from '../../../store/testing';
import { ThemeProvider, WindowHost } from '../../../ui';
import { turnReader } from '../../../ui/testing';
import {
  AuthInput,
  MemberUserSigningButton,
  QRCode,
  type QrRead,
  SecondaryHeader,
  SocialButtons,
  TermsAndConditionsLink,
} from '.';

let camera: QrScannerProps;
jest.mock('../../../platform/QrScanner', () => ({
  QrScanner: (props: QrScannerProps) => {
    camera = props;
    return null;
  },
}));

const events: string[] = [];
const quiet = quietServices();
provide({ FacebookManager: { ...quiet.FacebookManager, event: (name) => void events.push(name) } });

const show = (content: ReactNode) => {
  resetStore();
  render(
    <ThemeProvider>
      <WindowHost>{content}</WindowHost>
    </ThemeProvider>,
  );
};
const names = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it.each([
  ['android', false, ['Twitter', 'Facebook', 'Google']],
  ['android', true, ['Twitter', 'Facebook']],
  ['ios', false, ['Twitter', 'Facebook', 'Google', 'Apple']],
] as const)('on %s (only Huawei: %s) one may sign in by %j', (platform, hasHMS, networks) => {
  jest.replaceProperty(device, 'platform', platform);
  provide({ hasHMS: () => hasHMS });
  const googlePress = jest.fn();
  show(<SocialButtons hideQRcode googlePress={googlePress} />);
  expect(names()).toEqual([...networks, undefined]);
  screen.getByText('الدخول بإستخدام الإيميل');
  if (!hasHMS) fireEvent.press(screen.getByLabelText('Google'));
  expect(googlePress.mock.calls).toEqual(hasHMS ? [] : [[]]);
});

it('a build for people offers no account of a company that does not know it', () => {
  jest.replaceProperty(settings, 'isStandIn', false);
  show(<SocialButtons hideQRcode />);
  expect(names()).toEqual([undefined]);
});

it('a field shows only what its screen says', () => {
  const setValue = jest.fn();
  show(<AuthInput title="E-mail" value="a" setValue={setValue} />);
  fireEvent.changeText(screen.getByLabelText('E-mail'), 'ab');
  expect(setValue).toHaveBeenCalledWith('ab');
  screen.getByDisplayValue('a');
});

it('the header has both controls unless told otherwise', () => {
  const press = jest.fn();
  show(<SecondaryHeader startSidePress={press} />);
  fireEvent.press(screen.getByLabelText('رجوع'));
  expect(press).toHaveBeenCalledTimes(1);
  expect(names()).toHaveLength(2);
  screen.unmount();
  show(<SecondaryHeader centerTitle="Title" hideEndSide />);
  expect(names()).toHaveLength(1);
  screen.getByText('Title');
});

it('the button of a network leaves out what is blank', () => {
  show(<MemberUserSigningButton mainText=" Login " subText="  " iconName="facebook" />);
  screen.getByText('Login');
  expect(screen.queryByText('  ')).toBeNull();
});

it('each page of the terms opens outside, and the touch is recorded', () => {
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no browser'));
  events.length = 0;
  show(<TermsAndConditionsLink />);
  for (const link of screen.getAllByRole('link')) fireEvent.press(link);
  expect(events).toEqual(['Checkttermsandconditions', 'Checkprivacypolicy']);
  expect(open.mock.calls.map(([url]) => new URL(url).pathname)).toEqual(['/termsandconditions', '/privacy']);
});

function RefusingScanner({ onSuccess }: { onSuccess: (read: QrRead) => void }) {
  const [fails, setFails] = useState(false);
  const take = (read: QrRead) => {
    onSuccess(read);
    setFails(true);
  };
  return <QRCode active fails={fails} onSuccess={take} onFailFinish={() => setFails(false)} />;
}

it('a phone says what its camera is for', () => {
  jest.useFakeTimers();
  turnReader(true);
  const say = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  show(<QRCode active />);
  act(() => jest.advanceTimersByTime(2000));
  turnReader(false);
  expect(say).toHaveBeenCalledWith('خلي الـ QR كود قدام الكاميرا', expect.anything());
});

it('a bad code is said, and the scanner reads again when the banner leaves', () => {
  jest.useFakeTimers();
  const onSuccess = jest.fn();
  show(<RefusingScanner onSuccess={onSuccess} />);
  const read = (text: string) => act(() => camera.onRead(text));
  read('BAD');
  read('GOOD');
  expect(onSuccess.mock.calls).toEqual([[{ data: 'BAD' }]]);
  screen.getByText('عفواً، الـ QR كود غير صحيح');
  act(() => jest.advanceTimersByTime(2400));
  expect(screen.queryByText('عفواً، الـ QR كود غير صحيح')).toBeNull();
  read('GOOD');
  expect(onSuccess).toHaveBeenLastCalledWith({ data: 'GOOD' });
  act(() => camera.onMissing());
  screen.getByText(/الكاميرا مش متاحة/);
});
