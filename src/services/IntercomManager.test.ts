import { setLongText } from '../store/longTexts';
import { connect, kits } from './kits';

test('unread messages are counted anew at each start', async () => {
  await setLongText('root', JSON.stringify({ intercom_messages: 1 }));
  connect({ messenger: { ...kits.messenger, getUnreadCount: async () => 3 } });
  // It asks as soon as it loads.
  await import('./IntercomManager');
  const { State, storeRestored } = await import('../store');
  await storeRestored;
  await new Promise(setImmediate);
  expect(State.intercomUnreadMessageCount()).toBe(3);
});
