/*
 * Checks what the video panel draws for its props, how touches and its owner's `paused` work
 * together, and how it copes with late or broken files. The player and the download are replaced,
 * so a test reads the player's props to see what would play and calls its callbacks to imitate
 * errors. `show` draws the panel and waits for the load; the `change` it returns draws the same
 * panel again with new props, as an owner would.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ActivityIndicator } from 'react-native';
import { cacheVideo } from '../../helpers/cacheVideo';
import { provide, quietServices } from '../../runtime/services';
import { resetStore } from '../../store/testing';
import { ThemeProvider, WindowHost } from '../../ui';
import { VideoPanel, type VideoPanelProps } from './VideoPanel';

jest.mock('../../helpers/cacheVideo');
// The player becomes a plain element named 'Video', which `video` below can find by that name.
jest.mock('../../platform/Video', () => ({ Video: 'Video' }));

const LOCAL = 'file:///cache/1.mp4';
const load = jest.mocked(cacheVideo);

const drawn = (props: VideoPanelProps) => (
  <ThemeProvider>
    <WindowHost>
      <VideoPanel {...props} />
    </WindowHost>
  </ThemeProvider>
);
/**
 * Gives undefined while no player is drawn, which is how the tests tell a picture from a video.
 */
const video = () => screen.UNSAFE_queryByType('Video' as never)?.props;
const button = (name: string) => screen.queryByRole('button', { name });

async function show(props: VideoPanelProps) {
  const view = render(drawn(props));
  // Lets the promise of the replaced `cacheVideo` settle, so that a load that can finish has
  // finished before the first check.
  await act(async () => undefined);
  return { change: (next: VideoPanelProps) => act(async () => view.rerender(drawn(next))) };
}

beforeEach(() => {
  resetStore();
  load.mockReset().mockResolvedValue(LOCAL);
});

// A row holds the test's name, the props, what must be seen and whether the play icon is there.
// 'still' means a player that is drawn but not playing. The video without a picture thus expects 1
// + 1 = 2 play labels, the one held behind its picture 1 + 0 = 1, and the preview of a card 0.
test.each<[string, VideoPanelProps, 'picture' | 'still' | 'playing' | 'spinner', boolean]>([
  ['a video that starts by itself', { video: 'a.mp4', thumb: 'a.jpg', auto_play: true }, 'playing', false],
  ['a video without a picture', { video: 'a.mp4', thumb: 'undefined' }, 'still', true],
  ['a video behind its picture', { video: 'a.mp4', thumb: 'a.jpg' }, 'picture', false],
  ['one that is held behind its picture', { video: 'a.mp4', thumb: 'a.jpg', paused: true }, 'picture', true],
  ['one that is ready at once', { video: 'a.mp4', thumb: 'a.jpg', init_state: 1 }, 'still', true],
  ['the preview of a card', { video: 'a.mp4', preview: true }, 'still', false],
  ['a picture alone', { thumb: 'a.jpg', auto_play: true, paused: true }, 'picture', false],
  ['nothing to show', {}, 'spinner', false],
])('%s', async (_, props, shown, hasPlayIcon) => {
  await show(props);
  expect(Boolean(screen.UNSAFE_queryByType(ActivityIndicator))).toBe(shown === 'spinner');
  // For 'picture' and 'spinner' the lookup gives undefined, and so does `video()` without a
  // player, so this line also checks that none is drawn.
  expect(video()?.isPlaying).toBe({ playing: true, still: false }[shown as string]);
  // A paused video has two buttons: the icon and the whole picture. In a card's preview there is none.
  expect(screen.queryAllByLabelText('تشغيل الفيديو')).toHaveLength(
    Number(hasPlayIcon) + Number(shown === 'still' && !props.preview),
  );
});

test('a touch pauses video and clock and covers the screen; a touch of the cover goes on', async () => {
  const calls: unknown[] = [];
  // Notes the bare name for a call without a value, else the name with its first argument. All
  // callbacks write to the one list, so it also shows their order.
  const note = (name: string) => (value?: boolean) => calls.push(value === undefined ? name : [name, value]);
  provide({ FacebookManager: { ...quietServices().FacebookManager, event: note('event') as never } });
  const props = {
    video: 'a.mp4',
    auto_play: true,
    pauseTimer: note('pauseTimer'),
    resumeTimer: note('resumeTimer'),
    pauseOnPress: note('pauseOnPress'),
    setDisplayPauseOverView: note('cover'),
  };
  const { change } = await show(props);
  fireEvent.press(button('إيقاف الفيديو')!);
  // `splice(0)` also empties the list, so the check after the second touch sees the new calls
  // alone.
  expect(calls.splice(0)).toEqual(['pauseTimer', ['cover', true], 'pauseOnPress']);
  expect(video()?.isPlaying).toBe(false);

  // The panel asks for the cover through `setDisplayPauseOverView`, but draws it when its owner
  // passes the prop back, which is done by hand here.
  await change({ ...props, displayPauseOverView: true });
  fireEvent.press(screen.getByText('وقفنا شوية'));
  expect(calls).toEqual(['pauseOnPress', ['cover', false], 'resumeTimer', ['event', 'resumeworkout']]);
  expect(video()?.isPlaying).toBe(true);
});

test('a touch resumes a video that its owner has paused', async () => {
  const { change } = await show({ video: 'a.mp4', auto_play: true });
  // The touch comes while `paused` is still true. Playing is checked after the owner has dropped
  // it.
  await change({ video: 'a.mp4', auto_play: true, paused: true });
  fireEvent.press(screen.getAllByLabelText('تشغيل الفيديو')[0]);
  await change({ video: 'a.mp4', auto_play: true });
  expect(video()?.isPlaying).toBe(true);
});

test('a video that a touch has paused goes on when its owner lets it go', async () => {
  const props = { video: 'a.mp4', auto_play: true };
  const { change } = await show(props);
  fireEvent.press(button('إيقاف الفيديو')!);
  // The owner's pause and release must outweigh the earlier touch, which alone would leave the
  // video paused.
  await change({ ...props, paused: true });
  await change(props);
  expect(video()?.isPlaying).toBe(true);
});

test('shows the latest exercise, however late the one before arrives, and its picture when it has no video', async () => {
  let finishFirst: (path: string) => void = () => undefined;
  // The first load hangs until `finishFirst` is called; later ones get `LOCAL` from `beforeEach`.
  load.mockReturnValueOnce(new Promise((resolve) => (finishFirst = resolve)));
  const { change } = await show({ video: 'a.mp4', auto_play: true });
  await change({ video: 'b.mp4', auto_play: true });
  // The load of a.mp4 ends after that of b.mp4. Its path must be dropped, or the wrong exercise
  // would be shown.
  await act(async () => finishFirst('file:///cache/old.mp4'));
  expect(video()).toMatchObject({ source: LOCAL, isPlaying: true });
  await change({ thumb: 'c.jpg', auto_play: true });
  expect(video()).toBeUndefined();
});

test('plays from afar what the phone has a broken copy of, and tells when that fails too', async () => {
  const onFail = jest.fn();
  await show({ video: 'https://media.test/a.mp4', auto_play: true, onFail });
  // The first error concerns the local copy: the source changes to the address, and the owner
  // hears nothing yet. The second concerns the address itself, and then `onFail` is called once.
  act(() => video()?.onError({ message: 'broken' }));
  expect(video()).toMatchObject({ source: 'https://media.test/a.mp4', isPlaying: true });
  expect(onFail).not.toHaveBeenCalled();
  act(() => video()?.onError({ message: 'gone' }));
  expect(onFail).toHaveBeenCalledTimes(1);
});
