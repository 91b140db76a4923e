import { translate } from '../i18n';
import { State } from '../store/state';

type Praise = 'Workouts.CelebrationModal.title' | 'challenges.successMessage1';

/** Praises the user by name, and guests without one: theirs is only "Guest". */
export const wellDone = (words: Praise, name = State.getUserName()): string =>
  State.hasToldName() ? `${translate(words)} ${name}` : translate('wellDone.text');
