import { translate } from '../i18n';
import { State } from '../store/state';

type Praise = 'Workouts.CelebrationModal.title' | 'challenges.successMessage1';

/** Praises users by name, if they have told one. */
export const wellDone = (words: Praise, name = State.getUserName()): string =>
  name ? `${translate(words)} ${name}` : translate('wellDone.text');
