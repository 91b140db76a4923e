import { settings } from '../../../api/settings';
import { kits } from '../../../services/kits';

/** Call `init` and then `logIn` for each attempt. */
export const TwitterManager = {
  TWITTER_COMSUMER_KEY: settings.twitter.consumerKey,
  TWITTER_CONSUMER_SECRET: settings.twitter.consumerSecret,
  init() {
    kits.twitter.init(this.TWITTER_COMSUMER_KEY, this.TWITTER_CONSUMER_SECRET);
  },
  /** Also rejects if the user cancels. */
  logIn: () => kits.twitter.logIn(),
};
