import type { StatusAnswer } from '../../api/endPoints/MainCatalogue';

/** What the code is for. */
export const SCREEN_TYPES = { update: 'update', register: 'register', login: 'login' } as const;

/** Signs in or up with the number and the code. `reset` clears the cells for another try. */
export type OnCode = (mobile: string, code: string, reset: () => void) => void;

/** What the code screen does with a complete code. */
export type CodeUse =
  /** Only passes the code on. */
  | { type: 'login' | 'register'; onSuccess?: OnCode }
  /** Has the service store the number, and passes its answer on. */
  | { type: 'update'; onSuccess?: (answer: StatusAnswer) => void };
