import { API } from '../../api/API';
import type { FeedPost } from '../../api/records';
import { date } from '../../platform/dates';
import { sameId } from '../../runtime/sameId';
import { request } from '../../store/actions/protocol';
import { noteFailure } from '../../store/noteFailure';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { getRunningChallenge } from '../../store/state/challenges';
import { rememberUser } from '../../store/state/rememberUser';

/** Photos in the challenge that are older than this can't be the one whose answer was lost. */
const RECENT_MINUTES = 10;

const isRecent = (moment?: string | number) => Math.abs(date().diff(moment, 'minute')) < RECENT_MINUTES;

/** Timestamps of the photos that were surely posted: `isPhotoThere` must not take them for a later one. */
const posted: number[] = [];

/** Whether the running challenge has more recent photos of the user than are known to be posted. */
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

/** The last photo failed, but perhaps only its answer was lost. */
let isPhotoUnsure = false;

/**
 * Posts a workout photo to all running challenges of the user. If an answer was lost, trying again doesn't post it
 * twice.
 */
export async function addToActiveChallenges(post: { image: string }, done?: () => void): Promise<boolean> {
  const isSameUser = rememberUser();
  const isThere = isPhotoUnsure && (await isPhotoThere());
  // The post would carry the token of whoever has signed in meanwhile.
  if (!isSameUser()) return false;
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
