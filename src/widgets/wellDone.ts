import { translate } from '../i18n';
import { State } from '../store/state';

type Praise = 'Workouts.CelebrationModal.title' | 'challenges.successMessage1';

/** Praises the user by name, but not guests without one: they are only called "Guest". */
export const wellDone = (words: Praise, name = State.getUserName()): string =>
  State.hasToldName() ? `${translate(words)} ${name}` : translate('wellDone.text');
