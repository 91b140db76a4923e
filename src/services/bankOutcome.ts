import type { UserInfo } from '../api/records';
import { noteInProfile } from '../store/actions';
import { keptForUser } from '../store/keptForUser';
import { root } from '../store/root';
import { State } from '../store/state';
import { sendWaiting } from './waiting';
import type { Waiting } from './waiting/kinds';

type Outcome = Pick<UserInfo, 'isWaitingReview'>;

const kept = keptForUser<Outcome>('bankOutcome', (one) => 'isWaitingReview' in one);

const save = (outcome: Outcome): Promise<boolean> => root.dispatch(noteInProfile(outcome));

/**
 * The partner bank has got the user's answers, and takes them only once: what came of them goes into the profile
 * however long that takes.
 */
export async function noteBankOutcome(isWaitingReview: Outcome['isWaitingReview']): Promise<void> {
  const { id = '' } = State.getUser();
  await kept.change(id, () => ({ isWaitingReview }));
  // A phone that can't keep it sends it at once.
  if (await kept.read(id)) await sendWaiting('bankOutcome');
  else await save({ isWaitingReview });
}

export const waitingOutcome: Waiting<Outcome> = {
  read: async (user) => {
    const outcome = await kept.read(user);
    return outcome ? [outcome] : [];
  },
  hasArrived: null,
  send: save,
  forget: (_, user) => kept.change(user, () => undefined),
  putOff: null,
  // The bank sponsors nobody without an account.
  bringAlong: null,
};
