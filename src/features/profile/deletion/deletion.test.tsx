import { screen } from '@testing-library/react-native';
import { services } from '../../../runtime/services';
import { finishDeletion } from '../../../services/accountDeletion';
import { fakeTime } from '../../../store/actions/testing';
import { getDataFromLocalStorage, setDataToLocalStorage } from '../../../store/localStorage';
import { State } from '../../../store/state';
import { events, openOnline, press, sent, service } from '../../../widgets/screen/testing';
import { ProfileDeletion } from './ProfileDeletion';
import { ProfileDeletionConfirmation } from './ProfileDeletionConfirmation';

const DELETE = '/api/user/delete';

beforeEach(() => {
  fakeTime();
  service.reset();
});
afterEach(() => jest.useRealTimers());

const open = () =>
  openOnline(ProfileDeletion, {
    screens: { ProfileDeletionConfirmation },
    state: { appState: { ac: service.tokenOf('member'), user: { id: 200, info: { gender: 'female' } } } },
  });

async function confirm() {
  await press('متابعة حذف الحساب', 500);
  await press('متابعة', 500);
}

test('an account is only left once the service has deleted it', async () => {
  const { stack, shown } = await open();
  await press('متابعة حذف الحساب', 500);
  await press('إلغاء', 500);
  expect(sent()).toEqual([]);

  service.fault({ path: DELETE, body: { status: false }, times: 1 });
  await confirm();
  expect([State.getUser().id, stack()?.at(-1)]).toEqual([200, 'Tested']);
  await press('تمام', 500);

  const rebuild = jest.spyOn(services.CloudMessagingManager, 'reBuildNotificationSystem');
  await confirm();
  expect(State.getUser().id).toBeUndefined();
  expect(rebuild).toHaveBeenCalledWith();
  expect(stack()).toEqual(['ProfileDeletionConfirmation']);
  // Still in the female form, although the profile with the gender has been removed.
  expect(screen.getByText(/زعلانين إنك ماشية/)).toBeTruthy();
  expect(events).toEqual([]);
  await press('خروج');
  expect(events).toEqual([['deletemyaccount']]);
  expect(shown()).toEqual(['Intro', { logout: true }]);
});

/** Deletes the account without telling the app. */
const deleteUnheard = () =>
  service.fetch(`http://localhost${DELETE}`, {
    method: 'DELETE',
    headers: { Authorization: `Bearer ${service.tokenOf('member')}` },
  });

test.each([
  ['no answer', { drop: true }],
  ['an empty answer', { body: '' }],
  ['a web page', { body: '<html></html>' }],
  ["another server's failure", { status: 504, body: '<html></html>' }],
])('after %s a second try finds out that the first one did its work', async (_, fault) => {
  const { stack } = await open();
  service.fault({ path: DELETE, ...fault, times: 1 });
  await confirm();
  expect(stack()?.at(-1)).toBe('Tested');
  await press('تمام', 500);
  await deleteUnheard();
  await confirm();
  expect(stack()).toEqual(['ProfileDeletionConfirmation']);
});

test('a start also ends a deletion that an earlier version has begun', async () => {
  await open();
  await setDataToLocalStorage('@ASKED_DELETION', 200);
  await deleteUnheard();
  await finishDeletion({ reset: jest.fn() });
  expect([State.getUser().id, await getDataFromLocalStorage('@ASKED_DELETION')]).toEqual([undefined, null]);
});

test('the next start finds out what became of a deletion that the end of the app cut off', async () => {
  await open();
  const reset = jest.fn();
  await finishDeletion({ reset });
  expect(service.log).toEqual([]);

  service.fault({ path: DELETE, drop: true, times: 1 });
  await confirm();
  await finishDeletion({ reset });
  expect([State.getUser().id, reset.mock.calls]).toEqual([200, []]);
  await press('تمام', 500);

  // The service deletes the account, but the app ends before the answer.
  service.fault({ path: DELETE, delay: 3_600_000 });
  await confirm();
  await finishDeletion({ reset });
  expect(State.getUser().id).toBeUndefined();
  expect(reset).toHaveBeenCalledWith({ index: 0, routes: [{ name: 'ProfileDeletionConfirmation' }] });
});
