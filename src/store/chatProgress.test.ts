import { forgetGuestChat, readChatProgress, saveChatProgress } from './chatProgress';
import { createAppStore } from './createStore';

const progress = { question: { model: 1 }, answers: [], progressValue: 30 };

test.each(['LoginSucc', 'Logout'])('%s ends what was answered while nobody was signed in', async (type) => {
  await saveChatProgress(undefined, progress);
  await saveChatProgress(7, progress);
  createAppStore(forgetGuestChat).dispatch({ type, data: { ac: 'T', user: { id: 7 } } });
  expect(await readChatProgress(undefined)).toBeUndefined();
  expect(await readChatProgress(7)).toMatchObject(progress);
});
