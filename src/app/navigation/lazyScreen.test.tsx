import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { ActivityIndicator, Text } from 'react-native';
import { takeNewRelease } from '../../platform/newRelease';
import { lazyScreen } from './lazyScreen';

jest.mock('../../platform/network', () => ({ watchConnection: () => () => undefined }));
jest.mock('../../platform/newRelease', () => ({ takeNewRelease: jest.fn(async () => undefined) }));

const Page = lazyScreen(async () => () => 'here');

it('fetches the code of the next page once a page shows', async () => {
  const fetchNext = jest.fn(async () => () => null);
  const Next = lazyScreen(fetchNext);
  const First = lazyScreen(
    async () => () => <Text>first</Text>,
    () => Next,
  );
  First.preload();
  expect(fetchNext).not.toHaveBeenCalled();
  render(<First />);
  await screen.findByText('first');
  expect(fetchNext).toHaveBeenCalledTimes(1);
});

it('shows on a slow line that the page is coming, and leaves a short wait alone', () => {
  jest.useFakeTimers();
  const Slow = lazyScreen(() => new Promise(() => undefined));
  render(<Slow />);
  const wheels = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length;
  act(() => jest.advanceTimersByTime(200));
  expect(wheels()).toBe(0);
  act(() => jest.advanceTimersByTime(1000));
  expect(wheels()).toBe(1);
  jest.useRealTimers();
});

it('can be tried again; what stays missing may have gone with a new release', async () => {
  let isThere = false;
  const Late = lazyScreen(async () => {
    if (!isThere) throw new Error('404');
    return () => <Text>here</Text>;
  });
  Late.preload();
  render(<Late />);
  const again = await screen.findByRole('button');
  expect(takeNewRelease).not.toHaveBeenCalled();
  fireEvent.press(again);
  fireEvent.press(await screen.findByRole('button'));
  expect(takeNewRelease).toHaveBeenCalledTimes(1);
  isThere = true;
  fireEvent.press(await screen.findByRole('button'));
  await screen.findByText('here');
});

/** The code arrives after the page was rendered, but before its effects run. */
function Opener() {
  useLayoutEffect(Page.preload, []);
  return <Page />;
}

it('shows a page whose code a preload has brought in the meantime', async () => {
  const { create } = jest.requireActual('react-test-renderer');
  // `act` would run the effects at once.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const app = create(<Opener />);
  for (let i = 0; i < 10; i++) await new Promise(setImmediate);
  expect(app.toJSON()).toBe('here');
  app.unmount();
});
