import type { Middleware } from 'redux';
import type { ScriptStep } from '../api/records';
import type { ChatAnswer } from '../features/chat/inputs/types';
import { keyValueStore } from '../platform/keyValueStore';
import { userKey } from './localStorage';
import type { Action } from './types';

type UserId = string | number | undefined;

/** Progress in the trainer's questionnaire, saved so that it survives the end of the app. */
export interface ChatProgress {
  question: ScriptStep | null;
  answers: readonly ChatAnswer[];
  /** In percent. */
  progressValue: number;
  /** "YYYY-MM-DD". Kept here because the answers hold only the age. */
  birthDate?: string;
}

const KEYS = {
  question: 'currentChatQuestion',
  answers: 'userChatAnswers',
  progressValue: 'currentChatProgress',
  birthDate: 'chatBirthDate',
} as const;

const NAMES = Object.keys(KEYS) as (keyof typeof KEYS)[];

/** One write for all fields, so that question and answers always belong together. */
export const saveChatProgress = (userId: UserId, progress: ChatProgress): Promise<void> =>
  keyValueStore.multiSet(
    NAMES.map((name) => [userKey(KEYS[name], userId), JSON.stringify(progress[name] ?? null)]),
  );

function parse(text: string | null) {
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    return undefined;
  }
}

/** Undefined when there is nothing to resume. Rejects when the phone's storage fails. */
export async function readChatProgress(userId: UserId): Promise<ChatProgress | undefined> {
  const stored = await keyValueStore.multiGet(NAMES.map((name) => userKey(KEYS[name], userId)));
  const [question, answers, progressValue, birthDate] = stored.map(([, text]) => parse(text));
  if (typeof question?.model !== 'number' || !Array.isArray(answers)) return undefined;
  return { question, answers, progressValue: Number(progressValue) || 0, birthDate: birthDate ?? undefined };
}

/** Called once the service has the answers, so that the next questionnaire starts at the beginning. */
export const clearChatProgress = (userId: UserId): Promise<void> =>
  saveChatProgress(userId, { question: null, answers: [], progressValue: 10 });

/** Deletes answers given while signed out, so that the next user of this device doesn't continue with them. */
export const forgetGuestChat: Middleware = () => (next) => (action) => {
  const { type } = action as Action;
  if (type === 'LoginSucc' || type === 'Logout')
    for (const name of NAMES) keyValueStore.remove(userKey(KEYS[name])).catch(() => undefined);
  return next(action);
};
