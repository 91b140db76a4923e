const CHOOSE = 'اختار';

/**
 * The service asks everybody as it would ask a man. A woman is told to choose in her own form, the first time;
 * `isDotless` as the settings spell it.
 */
export const speakToWoman = (message: string, isDotless = false): string =>
  message.replace(CHOOSE, CHOOSE + (isDotless ? 'ى' : 'ي'));
