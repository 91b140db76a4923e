import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Post } from '../../../api/records';
import { fakeTime } from '../../../store/actions/testing';
import { events, openOnline, press, wait } from '../../../widgets/screen/testing';
import { VideoPopUp, type VideoPopUpProps } from '../../../widgets/workouts/VideoPopUp';
import { ArticlesSlider } from './ArticlesSlider';
import { orderPosts } from './orderPosts';

jest.mock('../../../platform/Video', () => ({ Video: 'Video' }));

const article = (id: number, updatedAt: string, starred = 0): Post => ({
  id,
  type: 'Article',
  title: `Article ${id}`,
  updatedAt,
  starred,
});
const film: Post = { id: 7, type: 'Video', title: 'Stretch', link: 'p/99f.mp4' };

beforeEach(() => void fakeTime(new Date('2026-03-10T09:00:00')));
afterEach(() => jest.useRealTimers());

test('videos keep their order; articles with a star come first, then what has changed last', () => {
  const articles = [
    article(1, '2026-03-01T10:00:00Z'),
    article(2, '2026-01-05T10:00:00Z', 1),
    article(3, '2026-02-05T10:00:00Z', 1),
    article(4, '2026-03-02T10:00:00Z'),
  ];
  const videos = [film, { ...film, id: 5 }];
  expect(orderPosts(videos, articles).map(({ id }) => id)).toEqual([7, 5, 3, 2, 4, 1]);
  expect(articles[0].id).toBe(1);
});

const showVideo = jest.fn();
const Slider = () => (
  <ArticlesSlider videosList={[film]} articlesList={[article(3, '')]} showVideo={showVideo} />
);

test('a video goes to the home, an article to the browser; readers of English find neither', async () => {
  const open = (lang: string) =>
    openOnline(Slider, {
      others: ['Browser'],
      state: { appState: { selectedLanguage: 3, user: { info: { lang } } } },
    });
  const { shown } = await open('eg');
  await press('Stretch');
  expect(showVideo).toHaveBeenCalledWith(film);
  expect(events).toEqual([]);
  await press('Article 3');
  expect(events).toEqual([['viewblogarticle']]);
  const [route, params] = shown();
  expect([route, (params as { url: string }).url]).toEqual(['Browser', 'http://localhost:4000/post/3']);

  screen.unmount();
  await open('en');
  expect(screen.queryByText(/Article|article/)).toBeNull();
});

describe('the video popup', () => {
  const close = jest.fn();
  const video = () => screen.UNSAFE_queryByType('Video' as never)?.props;
  const open = async (inputs: Partial<VideoPopUpProps> = {}) => {
    close.mockClear();
    await openOnline(() => <VideoPopUp status auto_play video={film} close={close} {...inputs} />, {
      state: { appState: { selectedLanguage: 3 } },
    });
    await wait(600);
  };

  test('plays with sound, and tells its owner once it has slid away', async () => {
    await open();
    expect(video()).toMatchObject({ isPlaying: true, isMuted: false, loops: false });
    fireEvent.press(screen.getByTestId('backdrop'));
    await wait(340);
    expect(close).not.toHaveBeenCalled();
    await wait(20);
    expect(close).toHaveBeenCalledTimes(1);
    expect(video()).toBeUndefined();
  });

  test('says that a video does not come, and tries again', async () => {
    await open();
    // First the copy on the phone fails, then the original address.
    act(() => video()?.onError({ message: 'offline' }));
    act(() => video()?.onError({ message: 'offline' }));
    expect(screen.getByText(/didn't load/)).toBeTruthy();
    await press('Try again');
    expect(video()).toMatchObject({ isPlaying: true });
  });
});
