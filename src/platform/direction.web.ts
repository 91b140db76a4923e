import { restartApp } from './restart';

const KEY = 'direction';

/** Before a language was chosen, the browser's own language tells. */
function readAtStart(): boolean {
  let stored: string | null = null;
  try {
    stored = localStorage.getItem(KEY);
  } catch {
    // A browser without storage keeps no choice.
  }
  if (stored) return stored === 'rtl';
  return /^(ar|fa|he|ur)\b/i.test(navigator.language);
}

const rightToLeft = readAtStart();
document.documentElement.dir = rightToLeft ? 'rtl' : 'ltr';

/** The writing direction of the whole app. A change takes effect with the next start of the app's code. */
export const direction = {
  isRightToLeft: () => rightToLeft,
  force(value: boolean): void {
    try {
      localStorage.setItem(KEY, value ? 'rtl' : 'ltr');
    } catch {
      // As above.
    }
  },
  restart: restartApp,
};
