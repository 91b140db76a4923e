import type { TabName } from '../../runtime/routes';
import { services } from '../../runtime/services';
import { State } from '../../store/state';
import { tabs } from './tabs';

/** Whether the user has what the tab needs. */
export function isTabOpen(name: TabName): boolean {
  const { needs } = tabs[name];
  if (!needs) return true;
  if (!State.getDefaultSub().id) return false;
  return needs === 'program' || State.getUserInfo().finish_wizard === true;
}

/** Reports the press, and returns whether the tab opens. */
export function handleTabPress(name: TabName): boolean {
  services.FacebookManager.event(tabs[name].event);
  return isTabOpen(name);
}
