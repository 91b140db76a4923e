import type { Post, UserInfo } from '../../../api/records';
import { resetStore } from '../../../store/testing';
import { getSilderVideos } from './sliderVideos';

const video = (id: number, more: Partial<Post> = {}): Post => ({
  id,
  type: 'Video',
  info: ['ar_eg'],
  ...more,
});
const VIDEOS = [video(1), video(2, { pin: true }), video(3, { info: ['ar_sa'] }), video(4, { pin: true })];
const PAID = { range: { days: 9 } };
const LITE = { currentSubInfo: { info: { payment_method_id: 13 } } };

test.each<[string, { info?: UserInfo; subs?: object; videos?: Post[]; seenVideos?: number[] }, number[]]>([
  ['members see what is pinned and one more', { subs: PAID }, [2, 4, 1]],
  ['what was seen gives way', { subs: PAID, seenVideos: [1, 2] }, [4, 3]],
  ['the first one stays when all were seen', { subs: PAID, seenVideos: [1, 2, 3, 4] }, [1]],
  ['others see what speaks their language', { info: { lang: 'eg' }, seenVideos: [1] }, [2, 4]],
  ['English readers get Standard Arabic', { info: { lang: 'en' }, seenVideos: [1, 2, 4] }, [3]],
  ['no videos', { subs: PAID, videos: [] }, []],
])('%s', (_what, { info, subs, videos = VIDEOS, seenVideos }, expected) => {
  resetStore({ appState: { user: { info } }, subsState: { subs: [{ id: 1, program_id: 1, ...subs }] } });
  expect(getSilderVideos({ videos, seenVideos }).map(({ id }) => id)).toEqual(expected);
});

test('the lighter tier gets no introduction', () => {
  resetStore({ subsState: { subs: [{ id: 1, program_id: 1, ...PAID }], ...LITE } });
  const videos = [video(1, { type: 'ActivationVideo', pin: true }), video(2)];
  expect(getSilderVideos({ videos }).map(({ id }) => id)).toEqual([2]);
});
