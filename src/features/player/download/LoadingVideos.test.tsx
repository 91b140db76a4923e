/*
 * Tests the download screen with `cachingFile` replaced by a promise that the test ends by hand,
 * so each test decides when a video has arrived. `open` puts the screen on a stack above two
 * routes, with a one-button `Element` in place of the player, and `finishNext` ends the latest
 * download so that the next can begin. What comes out is read from the percentage on the screen,
 * the stack and the days recorded in `State`.
 */
import { act, screen } from '@testing-library/react-native';
import { Button } from 'react-native';
import type { ExerciseElement, ScheduleEntry } from '../../../api/records';
import { fakeTime } from '../../../store/actions/testing';
import { State } from '../../../store/state';
import { CacheManager } from '../../../ui/CacheManager';
import type { CachingOptions } from '../../../ui/mediaCache/MediaCache';
import { openOnline, press, wait } from '../../../widgets/screen/testing';
import { LoadingVideos } from './LoadingVideos';

const SKIP = 'عدّي';
const BACK = 'BACK';

/** Stands in for a player that hasn't loaded: the other one skips the download by itself. */
const Element = ({ navigation }: { navigation: { goBack: () => void } }) => (
  <Button title={BACK} onPress={navigation.goBack} />
);

const dayOf = (...elements: Partial<ExerciseElement>[]) =>
  ({
    sections: [{ element: { id: 32 }, items: [{ items: elements.map((element) => ({ element })) }] }],
  }) as Partial<ScheduleEntry> as ScheduleEntry;

/** The downloads that have begun. */
let begun: { address: string; options: CachingOptions; end: () => void }[];

beforeEach(() => {
  fakeTime();
  begun = [];
  jest.spyOn(CacheManager.prototype, 'cachingFile').mockImplementation(
    (address, options = {}) =>
      new Promise((resolve) => {
        // Gives both signs of a finished download: the callback and the promise with its path.
        const end = () => {
          options.onComplete?.();
          resolve({ path: address });
        };
        begun.push({ address, options, end });
      }),
  );
});

const open = (payload: ScheduleEntry, others = {}) =>
  openOnline(LoadingVideos, {
    routes: ['Tabbed', 'Tested'],
    screens: { Element },
    params: { payload, active_day: 2, active_week: 3, ...others },
  });
/**
 * The latest download is the only open one, because they come one at a time. The async `act` lets
 * the following one begin before the test goes on. It throws if none has begun.
 */
const finishNext = () => act(async () => begun.at(-1)!.end());
const downloaded = () => State.getDownloadedDays().map(({ id }) => id);

it('fetches one video after the other, then opens the player, whose way back skips it', async () => {
  // Four elements give three downloads: the second has no video, and the first counts once
  // although it has two.
  const day = dayOf({ video: 'a.mp4', video_female: 'x.mp4' }, {}, { video: 'b.mp4' }, { video: 'c.mp4' });
  const { shown } = await open(day);
  act(() => begun[0].options.progress?.({ bytesWritten: 50, contentLength: 100 }));
  // Half of the first of three videos is 0.5 / 3 = 16.67%, shown as 16.
  expect(screen.getByText('\u200f١٦٪')).toBeVisible();
  await finishNext();
  await finishNext();
  expect(screen.getByText('\u200f٦٦٪')).toBeVisible();
  expect(downloaded()).toEqual([]);
  await finishNext();
  await wait();
  expect(begun.map(({ address }) => address.split('/').pop())).toEqual(['a.mp4', 'b.mp4', 'c.mp4']);
  expect(shown()).toEqual([
    'Element',
    { payload: day, active_day: 2, active_week: 3, fromLoadingVideos: true },
  ]);
  expect([downloaded(), State.getPreviousScreen()]).toEqual([['@3-2'], 'downloadvideo']);
});

it('goes on behind the player after a skip, and closes with it if that has not loaded', async () => {
  const { stack } = await open(dayOf({ video: 'a.mp4' }));
  await press(SKIP);
  expect([stack(), downloaded()]).toEqual([['Tabbed', 'Tested', 'Element'], []]);
  // The skipped screen is still mounted below the player, so the end of the download is still
  // recorded, but the player isn't opened a second time.
  await finishNext();
  expect(downloaded()).toEqual(['@3-2']);
  // Closing the player brings the focus back to the download screen, whose listener then closes it
  // as well.
  await press(BACK, 1000);
  expect([stack(), State.getPreviousScreen()]).toEqual([['Tabbed'], '']);
});

it('the demo day leaves no record for the real day of its number', async () => {
  await open(dayOf({ video: 'a.mp4' }), { isDemoDay: true });
  await finishNext();
  expect(downloaded()).toEqual([]);
});

it('holds nobody up where there is nothing to fetch', async () => {
  const { shown } = await open(dayOf({ image: 'a.jpg' }));
  expect([shown()[0], downloaded()]).toEqual(['Element', ['@3-2']]);
});
