import { sameId } from '../runtime/sameId';
import { services } from '../runtime/services';
import { async_subFollow } from '../store/actions';
import { root } from '../store/root';
import { State } from '../store/state';

/** The request's type for a day of a quick-workout challenge. */
const CHALLENGE_DAY = 8;

/** Challenges count their days on, the service by weeks. */
export const placeOfChallengeDay = (day: number) => ({ week: Math.ceil(day / 7) || 1, day: day % 7 || 7 });

/** The days that are on their way. */
const sending = new Map<string, Promise<boolean>>();

/** Reports a day of a quick-workout challenge; resolves whether the service accepted it. */
async function send(challengeId: number, dayOfChallenge: number): Promise<boolean> {
  const { key } = State.getChallenge(challengeId);
  services.FacebookManager.event('finishworkout', { type: 'Challenges', key: key || 'N/A' });
  const { day, week } = placeOfChallengeDay(dayOfChallenge);
  return root.dispatch(async_subFollow(null, challengeId, day, week, CHALLENGE_DAY));
}

interface ChallengeDay {
  challengeId?: number;
  dayOfChallenge?: number;
}

/** The service has accepted it, though the user went on with the workout then. */
const isReported = (challengeId: number, day: number): boolean =>
  State.getChallengesProgress().some(({ id, active_day }) => sameId(id, challengeId) && active_day > day);

/** However often it is asked for, the day is sent once; after a refusal it can be tried again. */
export async function sendChallengeDay({ challengeId, dayOfChallenge = 1 }: ChallengeDay): Promise<boolean> {
  if (!challengeId || !State.checkForNetwork()) return false;
  if (isReported(challengeId, dayOfChallenge)) return true;
  const name = `${challengeId} ${dayOfChallenge}`;
  const answer =
    sending.get(name) ?? send(challengeId, dayOfChallenge).finally(() => void sending.delete(name));
  sending.set(name, answer);
  return answer;
}
