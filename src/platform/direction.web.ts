import { restartApp } from './restart';

const KEY = 'direction';

/** Until the user has chosen a language, the browser's own language decides. */
function readAtStart(): boolean {
  let stored: string | null = null;
  try {
    stored = localStorage.getItem(KEY);
  } catch {
    // Without storage there is no earlier choice.
  }
  if (stored) return stored === 'rtl';
  return /^(ar|fa|he|ur)\b/i.test(navigator.language);
}

const rightToLeft = readAtStart();
document.documentElement.dir = rightToLeft ? 'rtl' : 'ltr';

/** The writing direction of the whole app. A change takes effect with the next restart. */
export const direction = {
  isRightToLeft: () => rightToLeft,
  force(value: boolean): void {
    try {
      localStorage.setItem(KEY, value ? 'rtl' : 'ltr');
    } catch {
      // Without storage the choice is lost at the next restart.
    }
  },
  restart: restartApp,
};
