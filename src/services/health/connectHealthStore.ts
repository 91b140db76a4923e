import { device } from '../../platform/device';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { HealthStore } from './HealthStore';

let wasRefused = false;

async function connect(): Promise<void> {
  // The permission dialog sends the app to the background, and every return connects again: a user who has withdrawn
  // the permission is asked once, not for ever. Users who never gave it only get here from the walkthrough, which
  // always asks.
  const mayAsk = !(wasRefused && State.isStepsPermitted());
  try {
    await HealthStore.initHealthStore(mayAsk);
    // Apple's store doesn't tell whether the user agreed, so a test read would prove nothing.
    if (device.platform !== 'ios') await HealthStore.stepCountOfDay();
    wasRefused = false;
    runtime.isStepsPermitted = true;
    root.dispatch({ type: 'SET_STEPS_PERMITTED', data: true });
  } catch (error) {
    wasRefused = true;
    runtime.isStepsPermitted = false;
    services.SentryManager.logInfo('The health store gives no steps', String(error), 'health');
  }
}

let connecting: Promise<void> | undefined;

/** Never rejects. Notes whether the app may read the steps. */
export function connectHealthStore(): Promise<void> {
  connecting ??= connect().finally(() => {
    connecting = undefined;
  });
  return connecting;
}
