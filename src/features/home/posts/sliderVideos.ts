import type { Post } from '../../../api/records';
import { State } from '../../../store/state';
import type { AppState } from '../../../store/types';

/** The language that videos for the user speak; those who read English hear Standard Arabic. */
export const getVideoTag = (): 'ar_eg' | 'ar_sa' => (State.getUserInfo().lang === 'eg' ? 'ar_eg' : 'ar_sa');

/** What the slider offers: what is pinned and one more, each until it was seen; never nothing for members. */
export function getSilderVideos({ videos = [], seenVideos = [] }: AppState): Post[] {
  const unseen = videos.filter(({ id }) => !seenVideos.includes(id));
  const next = unseen.find(({ pin }) => !pin);
  const chosen = [...unseen.filter(({ pin }) => pin), ...(next ? [next] : [])];
  const offered = (chosen.length ? chosen : videos.slice(0, 1)).filter(
    ({ type }) => !(State.isDCPUser() && type === 'ActivationVideo'),
  );
  if (State.isPremiumUser()) return offered;
  return offered.filter(({ info }) => info?.includes(getVideoTag()));
}
