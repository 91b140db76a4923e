import { forgetGuestChat, readChatProgress, saveChatProgress } from './chatProgress';
import { createAppStore } from './createStore';
import type { Action } from './types';

const progress = { question: { model: 1 }, answers: [], progressValue: 30 };

const signIn: Action = { type: 'LoginSucc', data: { ac: 'T', user: { id: 7 } } };

test.each<Action>([signIn, { type: 'Logout' }])("$type ends a guest's answers", async (action) => {
  await saveChatProgress(undefined, progress);
  await saveChatProgress(7, progress);
  createAppStore(forgetGuestChat).dispatch(action);
  expect(await readChatProgress(undefined)).toBeUndefined();
  expect(await readChatProgress(7)).toMatchObject(progress);
});
