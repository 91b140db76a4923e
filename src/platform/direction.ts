import { I18nManager } from 'react-native';
import { restartApp } from './restart';

/** The writing direction of the whole app. A change takes effect with the next restart. */
export const direction = {
  isRightToLeft: () => I18nManager.isRTL,
  force(rightToLeft: boolean): void {
    I18nManager.allowRTL(rightToLeft);
    I18nManager.forceRTL(rightToLeft);
  },
  restart: restartApp,
};
