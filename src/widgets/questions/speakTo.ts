import { State } from '../../store/state';

/** The service's questions address a man. For women, the first "choose" gets its female form. */
export const speakToUser = (message?: string | null): string =>
  (State.getUserGender() === 'female' ? message?.replace('اختار', 'اختاري') : message) ?? '';
