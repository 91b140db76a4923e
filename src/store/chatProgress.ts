import type { Middleware } from 'redux';
import type { ScriptStep } from '../api/records';
import type { ChatAnswer } from '../features/chat/inputs/types';
import { keyValueStore } from '../platform/keyValueStore';
import { userKey } from './localStorage';
import type { Action } from './types';

type UserId = string | number | undefined;

/** How far the user has come in the trainer's questionnaire, kept for when the app is killed. */
export interface ChatProgress {
  /** The step reached last. */
  question: ScriptStep | null;
  answers: readonly ChatAnswer[];
  /** In percent. */
  progressValue: number;
  /** "YYYY-MM-DD": the answers hold only the age. */
  birthDate?: string;
}

const KEYS = {
  question: 'currentChatQuestion',
  answers: 'userChatAnswers',
  progressValue: 'currentChatProgress',
  birthDate: 'chatBirthDate',
} as const;

const NAMES = Object.keys(KEYS) as (keyof typeof KEYS)[];

/** In one write, so that a question never stands beside the answers of another moment. */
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

/** Undefined when there is nothing to go on with; rejects when the phone can't tell. */
export async function readChatProgress(userId: UserId): Promise<ChatProgress | undefined> {
  const stored = await keyValueStore.multiGet(NAMES.map((name) => userKey(KEYS[name], userId)));
  const [question, answers, progressValue, birthDate] = stored.map(([, text]) => parse(text));
  if (typeof question?.model !== 'number' || !Array.isArray(answers)) return undefined;
  return { question, answers, progressValue: Number(progressValue) || 0, birthDate: birthDate ?? undefined };
}

/** For when the service has the answers: the next questionnaire starts afresh. */
export const clearChatProgress = (userId: UserId): Promise<void> =>
  saveChatProgress(userId, { question: null, answers: [], progressValue: 10 });

/**
 * What was answered before anybody signed in belongs to nobody: the next user of this device must not go on
 * with it.
 */
export const forgetGuestChat: Middleware = () => (next) => (action) => {
  const { type } = action as Action;
  if (type === 'LoginSucc' || type === 'Logout')
    for (const name of NAMES) keyValueStore.remove(userKey(KEYS[name])).catch(() => undefined);
  return next(action);
};
