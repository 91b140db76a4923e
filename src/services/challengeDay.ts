import { sameId } from '../runtime/sameId';
import { services } from '../runtime/services';
import { subFollow } from '../store/actions';
import { endingNow } from '../store/doneDays';
import { root } from '../store/root';
import { State } from '../store/state';
import { positionAt } from '../store/state/entries';
import { endWorkout, takeOutcome } from './doneDay';

const sending = new Map<string, Promise<boolean>>();

async function send(programId: number, dayOfChallenge: number): Promise<boolean> {
  const { key } = State.getChallenge(programId);
  services.FacebookManager.event('finishworkout', { type: 'Challenges', key: key || 'N/A' });
  const done = {
    // Challenges number their days throughout, the service by week.
    ...positionAt(dayOfChallenge),
    ...endingNow(),
    subId: null,
    programId,
    isChallenge: true,
  };
  // Stored first, since the app may end while the report is being sent.
  await endWorkout({ ...done, isInHand: true });
  return takeOutcome(done, await root.dispatch(subFollow(done)));
}

interface ChallengeDay {
  challengeId?: number;
  dayOfChallenge?: number;
}

/** The service may have accepted the day although the user went on with the workout. */
const isReported = (challengeId: number, day: number): boolean =>
  State.getChallengesProgress().some(({ id, active_day }) => sameId(id, challengeId) && active_day > day);

/** Sends the day once, however often this is called. After a refusal it can be sent again. */
export async function sendChallengeDay({ challengeId, dayOfChallenge = 1 }: ChallengeDay): Promise<boolean> {
  if (!challengeId) return false;
  if (isReported(challengeId, dayOfChallenge)) return true;
  const name = `${challengeId} ${dayOfChallenge}`;
  const answer =
    sending.get(name) ?? send(challengeId, dayOfChallenge).finally(() => void sending.delete(name));
  sending.set(name, answer);
  return answer;
}
