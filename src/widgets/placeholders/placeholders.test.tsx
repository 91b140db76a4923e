/*
 * Checks which placeholder is drawn for a given type, busy state or picture address, and how it
 * changes with time. The picture loader is mocked and timers are fake, so each test decides when
 * an answer arrives or a dot moves.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, View } from 'react-native';
import { State } from '../../store/state';
import { TrivonaImage } from '../../ui';
import { IMAGES } from '../../ui/assets';
import { loadPicture } from '../../ui/components/loadPicture';
import { LoadingImage, LoadingLogo, ThreeDotsLoader, TodayPanelImage } from '.';

// `useLoadedPicture` imports this same module, so `load` is the very function that it calls.
jest.mock('../../ui/components/loadPicture', () => ({ loadPicture: jest.fn() }));
const load = jest.mocked(loadPicture);

beforeEach(() => jest.useFakeTimers());
// Spies, the loader's recorded calls and its promises must not reach the next test, as one test
// expects no calls.
afterEach(() => {
  jest.restoreAllMocks();
  load.mockReset();
  jest.useRealTimers();
});

/**
 * Sources come in tree order, and the list is empty, not an error, when there is no image.
 */
const pictures = () => screen.UNSAFE_queryAllByType(TrivonaImage).map(({ props }) => props.source);

// "toString" is a name that plain objects inherit; its row checks that it isn't taken for a known
// type.
test.each([
  // Shown while something loads, while nothing does, and then when forced to.
  [undefined, true, false, false],
  ['', true, false, false],
  ['tracking', true, false, false],
  ['meals', true, false, false],
  ['workout', true, false, false],
  ['workoutFeed', true, true, true],
  ['task', true, false, true],
  ['tasklistheader', true, false, true],
  ['toString', false, false, false],
])('the placeholder of type %p shows: busy %p, idle %p, forced %p', (type, busy, idle, forced) => {
  // Mounts afresh for each case, because a mounted placeholder keeps its first type.
  const isShown = (isBusy: boolean, force: boolean) => {
    jest.spyOn(State, 'getBusy2').mockReturnValue(isBusy);
    const view = render(<LoadingLogo type={type} force={force} />);
    const shown = view.toJSON() !== null;
    view.unmount();
    return shown;
  };
  expect([isShown(true, false), isShown(false, false), isShown(false, true)]).toEqual([busy, idle, forced]);
});

test('a placeholder keeps the type that it began with', () => {
  jest.spyOn(State, 'getBusy2').mockReturnValue(false);
  render(<LoadingLogo type="task" force />);
  const before = screen.toJSON();
  // Freshly mounted, "meals" would show nothing here while idle and unforced, so equal output
  // proves that the first props still count.
  screen.rerender(<LoadingLogo type="meals" />);
  expect(screen.toJSON()).toEqual(before);
});

test('a picture without a file is never asked for', () => {
  for (const src of [undefined, '', 'https://a.b/null', 'default']) {
    render(
      <TodayPanelImage src={src}>
        <Text>title</Text>
      </TodayPanelImage>,
    );
    expect(pictures()).toEqual([IMAGES.placeHolderImage]);
    // With an address, the content has the whole area of the picture. Without one, it lies in the placeholder.
    const { position } = StyleSheet.flatten(screen.getByText('title').parent?.parent?.props.style) ?? {};
    // Having `src` on both sides makes a failure name the source that caused it.
    expect([src, position]).toEqual([src, src === 'default' ? 'absolute' : undefined]);
  }
  expect(load).not.toHaveBeenCalled();
});

test('the placeholder stands until the picture is there, and a late answer for an earlier address is dropped', async () => {
  // Keeps the resolver of each address, so that the answers can be given in another order than the
  // requests.
  const answers: Record<string, (uri?: string) => void> = {};
  load.mockImplementation(
    (address) => new Promise((answer) => Object.assign(answers, { [address]: answer })),
  );
  render(<TodayPanelImage src="one" />);
  await act(async () => answers.one('file:one'));
  expect(pictures()).toEqual([{ uri: 'file:one' }]);
  screen.rerender(<TodayPanelImage src="two" />);
  // The hook still holds the answer for "one", but its address doesn't match "two", so the old
  // picture must be gone at once.
  expect(pictures()).toEqual([IMAGES.placeHolderImage]);
  screen.rerender(<TodayPanelImage src="three" />);
  await act(async () => answers.three('file:three'));
  // "two" answers after "three"; its effect has been cleaned up, so the answer is ignored.
  await act(async () => answers.two('file:two'));
  expect(pictures()).toEqual([{ uri: 'file:three' }]);
});

test('the overlay lies over the picture and the content over both', () => {
  render(
    <LoadingImage source="https://a.b/c.jpg" withOverlay>
      <Text>title</Text>
    </LoadingImage>,
  );
  expect(pictures()).toEqual([{ uri: 'https://a.b/c.jpg', cache: 'web' }, IMAGES.freeUserExperiment.overlay]);
  expect(screen.getByText('title')).toBeTruthy();
});

test('the dots take turns', () => {
  render(<ThreeDotsLoader background="grey" activeBackground="white" />);
  // Views without a background colour are filtered out, which leaves the dots: the result is the
  // index of the white one, or -1.
  const active = () =>
    screen
      .UNSAFE_getAllByType(View)
      .map(({ props }) => (StyleSheet.flatten(props.style) as { backgroundColor?: string })?.backgroundColor)
      .filter(Boolean)
      .indexOf('white');
  const seen = [active()];
  for (let turn = 0; turn < 3; turn++) {
    act(() => jest.advanceTimersByTime(300));
    seen.push(active());
  }
  expect(seen).toEqual([0, 1, 2, 0]);
});
