import { useState } from 'react';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { loadedSubs, resetSubMatchAndChangeStatus } from '../../../store/actions';
import { root } from '../../../store/root';
import { rememberUser } from '../../../store/state/rememberUser';
import { tellFailure } from '../../../store/tellFailure';
import type { Rebuild } from './rebuild';

interface Outcomes {
  /** The service has rebuilt the program, which now loads. */
  onAccepted?: () => void;
  onLoaded: () => void;
}

/** The service has the new program, but the old one still shows: the user decides how often to try. */
async function loadAtLast(load: Rebuild['load'], isWanted: () => boolean): Promise<boolean> {
  if ((await load()) || !isWanted()) return isWanted();
  const isTriedAgain = await new Promise<boolean>((resolve) =>
    services.alert(translate('failure.error'), translate('failure.notLoaded'), [
      { text: translate('workout.celebration.cancel', true), style: 'cancel', onPress: () => resolve(false) },
      { text: translate('navigation.tryAgain', true), onPress: () => resolve(true) },
    ]),
  );
  return isTriedAgain && loadAtLast(load, isWanted);
}

/**
 * Follows a rebuild of the program from its request to the loaded program. Only the screen in front reacts: these
 * screens lie above one another.
 */
export function useRebuild(navigation: { isFocused(): boolean }) {
  const [isRebuilding, setRebuilding] = useState(false);
  const [failure, setFailure] = useState<string>();

  async function follow({ ask, load }: Rebuild, { onAccepted, onLoaded }: Outcomes): Promise<void> {
    const isSameUser = rememberUser();
    setRebuilding(true);
    root.dispatch(loadedSubs(false));
    const reason = await ask();
    if (!isSameUser()) return;
    if (reason) {
      setRebuilding(false);
      if (navigation.isFocused()) setFailure(reason);
      else tellFailure(reason);
      return;
    }
    root.dispatch(resetSubMatchAndChangeStatus());
    if (navigation.isFocused()) onAccepted?.();
    const isLoaded = await loadAtLast(load, isSameUser);
    setRebuilding(false);
    if (isLoaded && navigation.isFocused()) onLoaded();
  }
  return { isRebuilding, follow, failure, endFailure: () => setFailure(undefined) };
}
