import { sameId } from '../runtime/sameId';
import { services } from '../runtime/services';
import { subFollow } from '../store/actions';
import { endingNow } from '../store/doneDays';
import { root } from '../store/root';
import { State } from '../store/state';
import { positionAt } from '../store/state/entries';
import { endWorkout, takeOutcome } from './doneDay';

/** The days that are on their way. */
const sending = new Map<string, Promise<boolean>>();

/** Reports a day of a quick-workout challenge; resolves whether it counts as done. */
async function send(programId: number, dayOfChallenge: number): Promise<boolean> {
  const { key } = State.getChallenge(programId);
  services.FacebookManager.event('finishworkout', { type: 'Challenges', key: key || 'N/A' });
  const done = {
    // Challenges count their days on, the service by weeks.
    ...positionAt(dayOfChallenge),
    ...endingNow(),
    subId: null,
    programId,
    isChallenge: true,
  };
  // The app may end while it is on its way.
  await endWorkout({ ...done, isAsked: true });
  return takeOutcome(done, await root.dispatch(subFollow(done)));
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
  if (!challengeId) return false;
  if (isReported(challengeId, dayOfChallenge)) return true;
  const name = `${challengeId} ${dayOfChallenge}`;
  const answer =
    sending.get(name) ?? send(challengeId, dayOfChallenge).finally(() => void sending.delete(name));
  sending.set(name, answer);
  return answer;
}
