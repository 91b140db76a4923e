import { firstAndSecondName } from '../../helpers/challenges';
import { translate } from '../../i18n';
import { date } from '../../platform/dates';
import { State } from '../../store/state';

/** For the hour at which the home was opened. */
export function greetingNow(): string {
  if (State.isRamadan()) return translate('Landing.welcomeMessage.Ramadan');
  const hour = date().hour();
  return hour >= 4 && hour < 12
    ? translate('Landing.welcomeMessage.onMorning')
    : translate('Landing.welcomeMessage.onNight');
}

/** A guest who hasn't told a name is called "Guest", which nobody wants to hear. */
export function nameToGreet(): string {
  const { name } = State.getUserInfo();
  if (name && !(State.isUserGuest() && name === 'Guest')) return firstAndSecondName(name);
  return State.getUser().first_name ?? '';
}
