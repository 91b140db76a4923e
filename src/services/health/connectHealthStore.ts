import { device } from '../../platform/device';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { HealthStore } from './HealthStore';

let wasRefused = false;

async function connect(): Promise<void> {
  // The store's question takes the app away and back, and each return connects anew: whoever takes the permission
  // back is asked once, not without end. The walkthrough is for those who never gave it, and always asks.
  const mayAsk = !(wasRefused && State.isStepsPermitted());
  try {
    await HealthStore.initHealthStore(mayAsk);
    // Apple's store doesn't tell what the user answered: there a reading says nothing.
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

/** Gets the app access to the health store and keeps whether it worked. Never rejects. */
export function connectHealthStore(): Promise<void> {
  // Several callers at the start of the app, one question.
  connecting ??= connect().finally(() => {
    connecting = undefined;
  });
  return connecting;
}
