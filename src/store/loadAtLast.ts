import { type TextKey, translate } from '../i18n';
import { services } from '../runtime/services';

/**
 * Loads until it works or the user gives up. For when the service has something new while the app still shows the old.
 */
export async function loadAtLast(
  load: () => Promise<boolean>,
  isWanted: () => boolean,
  failure: TextKey = 'failure.notLoaded',
): Promise<boolean> {
  if ((await load()) || !isWanted()) return isWanted();
  const isTriedAgain = await new Promise<boolean>((resolve) =>
    services.alert(translate('failure.error'), translate(failure), [
      { text: translate('workout.celebration.cancel', true), style: 'cancel', onPress: () => resolve(false) },
      { text: translate('navigation.tryAgain', true), onPress: () => resolve(true) },
    ]),
  );
  return isTriedAgain && loadAtLast(load, isWanted, failure);
}
