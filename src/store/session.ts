import { ENGLISH } from '../i18n/languages';
import { direction } from '../platform/direction';
import { protectedStore } from '../platform/protectedStore';
import type { AppState } from './types';

const KEY = 'session';

export interface Session {
  userId?: string | number;
  ac: string;
}

/** The text in the protected store; undefined before the first read or write. */
let stored: string | undefined;

export async function saveSession({ ac, user }: AppState): Promise<void> {
  const text = ac ? JSON.stringify({ userId: user?.id, ac } satisfies Session) : '';
  if (text === stored) return;
  await (text ? protectedStore.set(KEY, text) : protectedStore.remove(KEY));
  stored = text;
}

/** Null when there is none; rejects when the protected store can't be read. */
export async function loadSession(): Promise<Session | null> {
  // In case the read fails: a save without a token must not remove the one that is there.
  stored = '';
  const text = await protectedStore.get(KEY);
  stored = text ?? '';
  try {
    return JSON.parse(text || 'null');
  } catch {
    // A corrupt entry counts as none.
    return null;
  }
}

/** Whether somebody has signed in or out in another tab of this browser. */
export const isReplaced = (): Promise<boolean> =>
  protectedStore.get(KEY).then(
    (text) => (text ?? '') !== stored,
    () => false,
  );

/**
 * The state to start with when only the session can be read. It is enough for the home; the profile is loaded
 * afterwards.
 */
export const stateOfSession = (session?: Session | null): AppState | undefined =>
  session?.userId === undefined
    ? undefined
    : {
        ac: session.ac,
        user: { id: session.userId as number, info: { gender: 'male', finish_wizard: true } },
        isProfileDue: true,
        alreadySelectedLanguage: true,
        // The phone remembers the direction of the layout, and that tells the language.
        ...(!direction.isRightToLeft() && { appLang: 'en', selectedLanguage: ENGLISH }),
      };
