import { services } from '../../../runtime/services';

/** A short tap takes one step: phones tell of a finger's lifting up to 130 ms late. */
const FIRST_PAUSE = 400;
const PAUSE = 100;
/** A browser tells of the click only after the finger has left. */
const CLICK_DELAY = 300;

/**
 * Steps as soon as a finger comes down; when it stays, on and on until it lifts, or until `step` answers false. `isOn`
 * tells the steps that follow the first.
 */
export function createHold(step: (isOn: boolean) => boolean) {
  let timer: ReturnType<typeof setTimeout> | undefined;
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
  const stop = () => clearTimeout(timer);
  function goOnAfter(pause: number): void {
    timer = setTimeout(() => {
      goOnAfter(PAUSE);
      take(true);
    }, pause);
  }
  return {
    stop,
    press(): void {
      stop();
      isDown = true;
      goOnAfter(FIRST_PAUSE);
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
