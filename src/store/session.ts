import { ENGLISH } from '../i18n/languages';
import { direction } from '../platform/direction';
import { protectedStore } from '../platform/protectedStore';
import type { AppState } from './types';

const KEY = 'session';

export interface Session {
  userId?: string | number;
  ac: string;
}

/** What the protected store holds; undefined while nobody has looked. */
let stored: string | undefined;

/** The access token, kept with the id of its user, apart from everything else. */
export async function saveSession({ ac, user }: AppState): Promise<void> {
  const text = ac ? JSON.stringify({ userId: user?.id, ac } satisfies Session) : '';
  if (text === stored) return;
  await (text ? protectedStore.set(KEY, text) : protectedStore.remove(KEY));
  stored = text;
}

/** Null when there is none; rejects when that can't be told. */
export async function loadSession(): Promise<Session | null> {
  // A read that fails is no reason to remove the token with the next save.
  stored = '';
  const text = await protectedStore.get(KEY);
  stored = text ?? '';
  try {
    return JSON.parse(text || 'null');
  } catch {
    // A spoilt one never tells again.
    return null;
  }
}

/** Whether somebody has signed in or out in another page of this browser. */
export const isReplaced = (): Promise<boolean> =>
  protectedStore.get(KEY).then(
    (text) => (text ?? '') !== stored,
    () => false,
  );

/**
 * What to start with when nothing else tells who is signed in: enough for the home, as it is for most. The service tells
 * the rest.
 */
export const stateOfSession = (session?: Session | null): AppState | undefined =>
  session?.userId === undefined
    ? undefined
    : {
        ac: session.ac,
        user: { id: session.userId as number, info: { gender: 'male', finish_wizard: true } },
        isProfileDue: true,
        alreadySelectedLanguage: true,
        // The phone itself keeps the direction of the language.
        ...(!direction.isRightToLeft() && { appLang: 'en', selectedLanguage: ENGLISH }),
      };
