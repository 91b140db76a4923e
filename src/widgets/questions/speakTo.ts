import { State } from '../../store/state';

/** The service asks everybody as it would ask a man. A woman is told to choose in her own form, the first time. */
export const speakToUser = (message?: string | null): string =>
  (State.getUserGender() === 'female' ? message?.replace('اختار', 'اختاري') : message) ?? '';
