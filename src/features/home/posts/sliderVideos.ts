import type { Post } from '../../../api/records';
import { State } from '../../../store/state';
import type { AppState } from '../../../store/types';

/** The variety of Arabic for the user's videos. Users with English get Standard Arabic. */
export const getVideoTag = (): 'ar_eg' | 'ar_sa' => (State.getUserInfo().lang === 'eg' ? 'ar_eg' : 'ar_sa');

/**
 * The videos to show: all pinned ones and one other, without those that were seen. If none is left, the first video.
 * Users without a membership only get those in their variety of Arabic.
 */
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
