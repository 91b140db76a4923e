/*
 * Supplies the two parts of the home's greeting: a phrase for the time and a short name.
 */
import { firstAndSecondName } from '../../helpers/challenges';
import { translate } from '../../i18n';
import { date } from '../../platform/dates';
import { State } from '../../store/state';

export function greetingNow(): string {
  if (State.isRamadan()) return translate('Landing.welcomeMessage.Ramadan');
  // Morning is from 4:00 to 11:59; Ramadan's greeting goes before both.
  const hour = date().hour();
  return hour >= 4 && hour < 12
    ? translate('Landing.welcomeMessage.onMorning')
    : translate('Landing.welcomeMessage.onNight');
}

export function nameToGreet(): string {
  return firstAndSecondName(State.getUserName() || State.getUser().first_name);
}
