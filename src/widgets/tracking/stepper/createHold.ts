import { services } from '../../../runtime/services';

/**
 * Milliseconds until a held button repeats its step. Phones report up to 130 ms late that a finger was lifted, and a
 * short tap must be one step.
 */
const FIRST_PAUSE = 400;
const PAUSE = 100;
/** Milliseconds. Browsers report the click after the finger was lifted, and that must not be another step. */
const CLICK_DELAY = 300;

/**
 * Takes a step as soon as a button is pressed, and repeats it until the button is released or `step` returns false.
 * `isOn`: whether it is such a repetition.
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
    /** Screen readers click without a touch. */
    click(): void {
      if (!isDown && Date.now() - liftedAt > CLICK_DELAY) take(false);
    },
  };
}
