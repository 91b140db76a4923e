/*
 * Tests two reminder cards of today's list, the invitation for friends and the one about
 * notifications. `openCard` mounts each card over a sample account, and `save` writes what the
 * card changes into the real store, so closing is checked through the state that the card itself
 * reads. The clock stands at noon UTC, because the age of the account is measured against it.
 */
import { act, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { provide, quietServices } from '../../../runtime/services';
import { updateUserInfo } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { events, press, wait } from '../../../widgets/screen/testing';
import { EnableNotifications } from './EnableNotifications';
import { InviteFriend } from './InviteFriend';
import type { UserUpdateInfo } from './inputs';
import { openCard } from './testing';

beforeEach(() => fakeTime(new Date('2026-03-10T12:00:00Z')));
afterEach(() => jest.useRealTimers());

const save: UserUpdateInfo = (fields) => void root.dispatch(updateUserInfo(fields));

// At 12:00:00 an account from 10:00:00 is exactly two hours old and gets the offer. One from
// 10:01:00 is a minute short and shows nothing, like one without a date. With 20 invitations the
// offer still stands; the 21st turns it into the done state.
test.each([
  ['two hours old', '10:00:00', 20, 'Send an invitation'],
  ['younger', '10:01:00', 20, undefined],
  ['of an unknown age', undefined, 20, undefined],
  ['that has invited many', '10:00:00', 21, 'Done'],
])('an account %s', async (_name, time, invitations, text) => {
  await openCard(() => <InviteFriend userUpdateInfo={save} />, {
    sample: 'free',
    user: { createdAt: time && `2026-03-10T${time}Z` },
    kept: { appState: { inviteMylist: Array(invitations).fill({}) } },
  });
  // Without a match the query gives null, so the optional chain yields the `undefined` that two of
  // the rows expect.
  expect(screen.queryByText(/Send an|Done/)?.props.children).toBe(text);
});

test('the invitation closes for good, also when the request for it is lost', async () => {
  const { shown } = await openCard(() => <InviteFriend userUpdateInfo={save} />, { sample: 'free' });
  await press('Close');
  expect(screen.queryByText('Invite friends')).toBeNull();
  expect([shown()[0], events]).toEqual(['Tested', []]);
});

test('the reminder about notifications follows the permission', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  let isAllowed = false;
  // Plays a trip to the background and back to the listeners caught by the spy, which therefore
  // has to be set before the card is mounted.
  const come = async () => {
    for (const state of ['background', 'active'] as const)
      for (const [, listener] of listen.mock.calls) act(() => listener(state));
    await wait();
  };
  const { CloudMessagingManager } = quietServices();
  // Reads the variable at each call, so assigning `isAllowed` is enough to change the phone's
  // answer.
  const checkNotificationPermission = async () => isAllowed;
  provide({ CloudMessagingManager: { ...CloudMessagingManager, checkNotificationPermission } });

  await openCard(() => <EnableNotifications userUpdateInfo={save} />, { sample: 'free' });
  await press('Turn on notifications');
  expect(root.state.appState.currentPopup).toBe('EnableNotifications');
  isAllowed = true;
  await come();
  expect(screen.queryByText('Notifications')).toBeNull();
  isAllowed = false;
  await come();
  events.length = 0;
  await press('Close');
  expect(events).toEqual([['removeenablenotifications', { type: 'Checklist' }]]);
  // The permission is still missing here, so only the stored `showNotificationsTask` can keep the
  // card away.
  await come();
  expect(screen.queryByText('Notifications')).toBeNull();
  expect(State.getUserInfo().showNotificationsTask).toBe(false);
});
