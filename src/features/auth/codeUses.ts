import type { StatusAnswer } from '../../api/endPoints/MainCatalogue';

/** What a code proves a number for. */
export const SCREEN_TYPES = { update: 'update', register: 'register', login: 'login' } as const;

/** Signs in or up with the number and the code; `reset` empties the cells for another try. */
export type OnCode = (mobile: string, code: string, reset: () => void) => void;

/** What the code screen does with a complete code. */
export type CodeUse =
  /** It only hands the code on. */
  | { type: 'login' | 'register'; onSuccess?: OnCode }
  /** It has the service store the number, and hands on the answer. */
  | { type: 'update'; onSuccess?: (answer: StatusAnswer) => void };
