/*
 * Checks which picture `ImageWithCaching` draws while downloads are open, end out of order or
 * fail. `loadPicture` is replaced by a promise for each address that stays open until a test ends
 * it with `answer` or `fail`, so the tests decide the order of events. `drawn` then reads the
 * source that reached `TrivonaImage`. The map of downloads is shared by the tests and emptied
 * before each one.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { IMAGES } from '../assets/IMAGES';
import { TrivonaImage } from '../wrappers/TrivonaImage';
import { ImageWithCaching } from './ImageWithCaching';

/** The running downloads by address, to be ended by the tests. */
const mockAsked = new Map<string, { resolve(path?: string): void; reject(error: Error): void }>();
// Jest lifts this call above the imports and accepts the outer variable in it because its name
// starts with `mock`.
jest.mock('./loadPicture', () => ({
  loadPicture: (address: string) =>
    new Promise((resolve, reject) => mockAsked.set(address, { resolve, reject })),
}));
beforeEach(() => mockAsked.clear());

const answer = (address: string, path: string) => act(async () => mockAsked.get(address)?.resolve(path));
const fail = (address: string) => act(async () => mockAsked.get(address)?.reject(new Error('No space')));
/**
 * Gives undefined when no picture is rendered at all.
 */
const drawn = () => screen.UNSAFE_queryByType(TrivonaImage)?.props.source;

const { defaultProfile, defaultNutrImage } = IMAGES;

test('the first source counts until its picture is there, then each new one, and the last one wins', async () => {
  render(<ImageWithCaching source="a.jpg" />);
  expect(drawn()).toBe(defaultProfile);
  screen.rerender(<ImageWithCaching source="b.jpg" />);
  await answer('a.jpg', '/a');
  expect(drawn()).toEqual({ uri: '/a' });
  // `b.jpg` came while the first download was open, so it isn't requested, not even after `a.jpg`
  // has arrived.
  expect([...mockAsked.keys()]).toEqual(['a.jpg']);

  screen.rerender(<ImageWithCaching source="c.jpg" />);
  screen.rerender(<ImageWithCaching source="d.jpg" />);
  expect(drawn()).toEqual({ uri: '/a' });
  // The answers come in reverse order: `c.jpg` was asked for first but ends last, and must not
  // replace `d.jpg`.
  await answer('d.jpg', '/d');
  await answer('c.jpg', '/c');
  expect(drawn()).toEqual({ uri: '/d' });
  mockAsked.clear();
  screen.rerender(<ImageWithCaching source={{ uri: 'd.jpg' }} />);
  expect(mockAsked.size).toBe(0);
});

test.each([
  ['nothing', undefined, defaultProfile],
  ['the address of a missing file', { uri: 'https://a.test/null.jpg' }, defaultProfile],
  ['a built-in picture', 7, 7],
  ['a record with a built-in picture', { uri: 7 }, 7],
])('%s needs no loading', (_, source, expected) => {
  // Even with `withoutDefault`, a missing source gives the default picture, as there is no
  // download to wait for.
  render(<ImageWithCaching source={source} withoutDefault />);
  expect(drawn()).toBe(expected);
  expect(mockAsked.size).toBe(0);
});

function Resident({ onMount }: { onMount: () => void }) {
  useEffect(onMount, [onMount]);
  return null;
}

test('what lies over a picture stays while pictures come and go', async () => {
  const onMount = jest.fn();
  render(
    <ImageWithCaching background source="a.jpg">
      <Resident onMount={onMount} />
    </ImageWithCaching>,
  );
  await answer('a.jpg', '/a');
  expect(drawn()).toEqual({ uri: '/a' });
  expect(onMount).toHaveBeenCalledTimes(1);
});

test('without a default nothing shows until the first picture; a later failure shows the default', async () => {
  const page = (source: string) => (
    <ImageWithCaching background withoutDefault source={source}>
      <Text>over it</Text>
    </ImageWithCaching>
  );
  render(page('a/null'));
  expect(screen.queryByText('over it')).toBeNull();
  await answer('a/null', '/a');
  expect(screen.getByText('over it')).toBeTruthy();
  screen.rerender(page('b'));
  await fail('b');
  expect(drawn()).toBe(defaultNutrImage);

  // A second `render` creates a component that has had no picture yet, and `screen` now refers to
  // it. After its first download fails it stays empty and doesn't ask for `d`.
  render(page('c'));
  await fail('c');
  screen.rerender(page('d'));
  expect(screen.toJSON()).toBeNull();
  expect(mockAsked.has('d')).toBe(false);
});
