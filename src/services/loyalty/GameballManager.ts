import { API } from '../../api/API';
import type { User } from '../../api/records';
import { translate } from '../../i18n';
import { services } from '../../runtime/services';
import { storeRestored } from '../../store';
import { internalUserUpdateInfo } from '../../store/actions/userReport';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { kits } from '../kits';
import { type Shared, sharedEvent, sharedTraits } from '../sharing';
import { getUserInfoStrings } from '../UserTraits';
import { loyaltyKeyOf } from './countries';
import { loyaltyLanguage, playerOf } from './player';

async function findCountry(): Promise<string | undefined> {
  const known = State.getStartUpProperty('ipcountry');
  if (known) return known;
  const answer = await API.Country();
  return answer && Object.keys(answer).length ? answer.country : 'eg';
}

async function init(): Promise<void> {
  try {
    await storeRestored;
    const key = loyaltyKeyOf(await findCountry());
    if (key) kits.loyalty.init(key, loyaltyLanguage());
  } catch {
    // Without a country, the loyalty page stays unavailable until the next start.
  }
}

async function traits(): Promise<Shared<string>> {
  const known = await getUserInfoStrings().catch((error) => {
    services.SentryManager.logError(error);
    return {};
  });
  return sharedTraits('loyalty', known);
}

/** The user whose page the kit shows. Until `register` has run, the kit may still have the phone's last user. */
let player: User['id'];

const isPresent = ({ id }: User) => State.getUser().id === id;

async function register(): Promise<void> {
  if (!kits.loyalty.hasKey()) return;
  const user = State.getUser();
  if (!user.id || !user.info) return;
  const custom = await traits();
  // The user may have changed during each of these waits.
  if (!isPresent(user)) return;
  const answer = await kits.loyalty.registerPlayer(playerOf(user, custom));
  player = user.id;
  const gameBallPoints = answer?.balance?.pointsBalance;
  if (typeof gameBallPoints !== 'number' || !isPresent(user)) return;
  void root.dispatch(internalUserUpdateInfo({ gameBallPoints }, true));
  await services.TrivonaAnalytics.identify('', { gameBallPoints });
}

export async function openRewards(): Promise<void> {
  const user = State.getUser();
  if (player !== user.id) await register().catch(services.SentryManager.logError);
  if (!isPresent(user)) return;
  if (player === user.id) kits.loyalty.openProfile();
  else if (State.checkForNetwork())
    services.alert(translate('failure.error'), translate('failure.tryAgain', true));
}

/** The loyalty service, which rewards users for what they do and for inviting friends. */
export const GameballManager = {
  init,
  registerPlayer: (): void => void register().catch(services.SentryManager.logError),
  logEvent(name: string, properties: Record<string, unknown> = {}): void {
    const shared = sharedEvent(name, properties);
    if (shared) kits.loyalty.sendEvent({ [name]: shared }).catch(services.SentryManager.logError);
  },
};
