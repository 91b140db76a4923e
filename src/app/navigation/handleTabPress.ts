import type { TabName } from '../../runtime/routes';
import { services } from '../../runtime/services';
import { State } from '../../store/state';
import { tabs } from './tabs';

/** Records the press, and tells whether the user has what the tab needs. One who hasn't stays where he is. */
export function handleTabPress(name: TabName): boolean {
  const { event, needs } = tabs[name];
  services.FacebookManager.event(event);
  if (!needs) return true;
  if (!State.getDefaultSub().id) return false;
  return needs === 'program' || State.getUserInfo().finish_wizard === true;
}
