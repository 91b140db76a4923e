import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { BackHandler, Text } from 'react-native';
import { provide, quietServices } from '../../runtime/services';
import '../../store';
import { Window, WindowHost } from '../../ui';
import { CrashGuard } from '../CrashGuard';
import { createStack } from './createStack';

const { mockPressBack: pressBackKey } = BackHandler as never as { mockPressBack(): boolean };

const logError = jest.fn();
provide({ SentryManager: { ...quietServices().SentryManager, logError } });

let isBroken = true;
const Broken = () => {
  if (isBroken) throw new Error('Something is missing');
  return <Text>details</Text>;
};
const Popup = () => (
  <Window>
    <Broken />
  </Window>
);
const Nested = createStack({ Inside: Broken });

/** Has a running timer, as a workout does. */
function Player() {
  const [seconds, setSeconds] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setSeconds((count) => count + 1), 1000);
    return () => clearInterval(timer);
  }, []);
  return <Text>{`second ${seconds}`}</Text>;
}

type Pages = Record<'Player' | 'Broken' | 'Popup' | 'Nested', { id: number } | undefined>;
const navigation = createNavigationContainerRef<Pages>();
const Stack = createStack({ Player, Broken, Popup, Nested });

const draw = (first: keyof Pages) =>
  render(
    <CrashGuard>
      <WindowHost>
        <NavigationContainer ref={navigation}>
          <Stack first={first} />
        </NavigationContainer>
      </WindowHost>
    </CrashGuard>,
  );
const pass = (seconds: number) => act(() => void jest.advanceTimersByTime(seconds * 1000));
const MISSING = 'الصفحة مش متاحة دلوقتي';

beforeEach(() => {
  isBroken = true;
  logError.mockClear();
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockReturnValue();
});
afterEach(() => {
  jest.mocked(console.error).mockRestore();
  jest.useRealTimers();
});

test.each(['Broken', 'Popup', 'Nested'] as const)(
  '%s: a page that fails leaves what lies under it as it was',
  (page) => {
    draw('Player');
    pass(3);
    const leave = [() => fireEvent.press(screen.getByText('رجوع')), pressBackKey];
    for (const [times, back] of leave.entries()) {
      act(() => navigation.navigate(page));
      pass(1);
      expect(screen.getByText(MISSING)).toBeVisible();
      expect(logError).toHaveBeenCalledTimes(times + 1);
      act(() => void back());
      pass(1);
      expect(screen.getByText(`second ${5 + 2 * times}`)).toBeVisible();
      expect(screen.queryByText(MISSING)).toBeNull();
    }
  },
);

test('a page that failed gets another chance with something else to show', () => {
  draw('Player');
  act(() => navigation.navigate('Broken', { id: 1 }));
  isBroken = false;
  act(() => navigation.navigate('Broken', { id: 2 }));
  expect(screen.getByText('details')).toBeVisible();
});

test.each(['Broken', 'Nested'] as const)(
  '%s: from the first page nothing leads back, but to a new try',
  (first) => {
    draw(first);
    expect(screen.queryByText(MISSING)).toBeNull();
    isBroken = false;
    fireEvent.press(screen.getByText('جرب تاني'));
    expect(screen.getByText('details')).toBeVisible();
  },
);
