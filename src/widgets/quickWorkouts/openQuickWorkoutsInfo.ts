import { Dict } from '../../i18n';
import { setOpeniLink } from '../../store/actions/setters';
import { root } from '../../store/root';
import { State } from '../../store/state';
import type { ScreenNavigation } from '../screen';

/** Opens the page about quick workouts, and remembers that the user has seen it. */
export function openQuickWorkoutsInfo(navigation: ScreenNavigation): void {
  const page = Dict.getLocale() === 'ar' ? 'fwsfaqurlar' : 'fwsfaqurl';
  navigation.navigate('Browser', { url: State.getStartUpProperty(page) || undefined, type: 'normal' });
  root.dispatch(setOpeniLink(true));
}
