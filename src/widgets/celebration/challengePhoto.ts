import { API } from '../../api/API';
import type { FeedPost } from '../../api/records';
import { date } from '../../platform/dates';
import { sameId } from '../../runtime/sameId';
import { request } from '../../store/actions/protocol';
import { noteFailure } from '../../store/noteFailure';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { getRunningChallenge } from '../../store/state/challenges';

/** So long a failed attempt may have been ago that has arrived all the same. */
const RECENT_MINUTES = 10;

const isRecent = (moment?: string | number) => Math.abs(date().diff(moment, 'minute')) < RECENT_MINUTES;

/** When photos have surely arrived: they don't show that a later one has. */
const posted: number[] = [];

/** Whether the running challenge has one photo of the user more than is known. */
async function isPhotoThere(): Promise<boolean> {
  const { timeline_id } = getRunningChallenge() ?? {};
  if (!timeline_id) return false;
  const isIt = ({ user, image, description, createdAt }: FeedPost) =>
    sameId(user?.id, State.getUser().id) && Boolean(image && !description) && isRecent(createdAt);
  let isThere = false;
  await request(root.dispatch, {
    call: () => API.challengePosts(timeline_id, 10),
    onSuccess: (newest) => {
      isThere = newest.filter(isIt).length > posted.filter(isRecent).length;
    },
  });
  return isThere;
}

/** Whether only the answer may have been lost when a photo was last sent. */
let isPhotoUnsure = false;

/** Posts a workout photo to the timelines of all running challenges of the user, once, however often the line drops. */
export async function addToActiveChallenges(post: { image: string }, done?: () => void): Promise<boolean> {
  const isThere = isPhotoUnsure && (await isPhotoThere());
  if (isThere) done?.();
  const isDone =
    isThere ||
    (await request(root.dispatch, {
      call: () => API.addToActiveChallenges(post),
      onSuccess: () => done?.(),
      onFailure: noteFailure,
    }));
  isPhotoUnsure = !isDone;
  if (isDone) posted.push(Date.now());
  return isDone;
}
