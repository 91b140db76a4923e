const CHOOSE = 'اختار';

/** The service asks everybody as it would ask a man. A woman is told to choose in her own form, the first time. */
export const speakToWoman = (message: string, ending: 'ي' | 'ى' = 'ي'): string =>
  message.replace(CHOOSE, CHOOSE + ending);
