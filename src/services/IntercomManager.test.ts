import { setLongText } from '../store/longTexts';
import { connect, kits } from './kits';

test('unread messages are counted anew at each start', async () => {
  await setLongText('root', JSON.stringify({ intercom_messages: 1 }));
  connect({ messenger: { ...kits.messenger, getUnreadCount: async () => 3 } });
  // The module asks the kit for the count as soon as it is loaded.
  await import('./IntercomManager');
  const { State, storeRestored } = await import('../store');
  await storeRestored;
  await new Promise(setImmediate);
  expect(State.intercomUnreadMessageCount()).toBe(3);
});
