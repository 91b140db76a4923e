import { settings } from '../../api/settings';
import { provide, services } from '../../runtime/services';
import type { GameballManager } from './GameballManager';

/** Most builds have no loyalty keys, and never load this code. */
function tell(step: (manager: typeof GameballManager) => void): void {
  if (!Object.values(settings.loyaltyKeys).some(Boolean)) return;
  import('./GameballManager')
    .then(({ GameballManager }) => step(GameballManager))
    .catch(services.SentryManager.logError);
}

provide({
  GameballManager: {
    init: async () => tell((manager) => void manager.init()),
    registerPlayer: () => tell((manager) => manager.registerPlayer()),
    logEvent: (name, properties) => tell((manager) => manager.logEvent(name, properties)),
  },
});
