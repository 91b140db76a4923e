import { settings } from '../../../api/settings';
import { kits } from '../../../services/kits';

/** Call `init` and then `logIn` for each attempt. */
export const TwitterManager = {
  init: () => kits.twitter.init(settings.twitter.consumerKey, settings.twitter.consumerSecret),
  /** Rejects when the user cancels, too. */
  logIn: () => kits.twitter.logIn(),
};
