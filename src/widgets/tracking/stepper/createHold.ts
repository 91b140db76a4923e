import { services } from '../../../runtime/services';

const PAUSE = 100;
/** A browser tells of the click only after the finger has left. */
const CLICK_DELAY = 300;

/**
 * Steps as soon as a finger comes down, then on and on until it lifts, or until `step` answers false. `isOn` tells
 * the steps that follow the first.
 */
export function createHold(step: (isOn: boolean) => boolean) {
  let timer: ReturnType<typeof setInterval> | undefined;
  let isDown = false;
  let liftedAt = 0;

  function take(isOn: boolean): void {
    try {
      if (step(isOn)) return;
    } catch (error) {
      services.SentryManager.logError(error);
    }
    stop();
  }
  const stop = () => clearInterval(timer);
  return {
    stop,
    press(): void {
      stop();
      isDown = true;
      timer = setInterval(take, PAUSE, true);
      take(false);
    },
    lift(): void {
      stop();
      isDown = false;
      liftedAt = Date.now();
    },
    /** Screen readers press without a finger. */
    click(): void {
      if (!isDown && Date.now() - liftedAt > CLICK_DELAY) take(false);
    },
  };
}
