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
 * Saves the partner bank's decision in the profile. The bank accepts a user's answers only once, so saving is tried
 * until it works.
 */
export async function noteBankOutcome(isWaitingReview: Outcome['isWaitingReview']): Promise<void> {
  const { id = '' } = State.getUser();
  await kept.change(id, () => ({ isWaitingReview }));
  // If the phone couldn't store it, send it directly.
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
  // The bank only sponsors users with an account.
  bringAlong: null,
};
