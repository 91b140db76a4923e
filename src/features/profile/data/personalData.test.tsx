/*
 * Tests the personal data page as a whole, with a test service that records requests and can fail
 * or answer late. Most cases follow one path: change something, save, then compare what was sent
 * with what the page shows. Others leave the page while an answer is still under way, and check
 * that it does no harm when it comes. The clock is faked, so ages, delays and the automatic way
 * back come out the same in every run.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import type { UserInfo } from '../../../api/records';
import { provide } from '../../../runtime/services';
import { setRepeats } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { State } from '../../../store/state';
import { ImagePermissionModal } from '../../../widgets/pictures';
import { events, find, openOnline, press, service, type, wait } from '../../../widgets/screen/testing';
import { PersonalInfoSettings } from './PersonalInfoSettings';

const PIXEL =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==';
const alerts: unknown[] = [];

beforeEach(() => {
  // A fixed day, since ages and birth dates are worked out from it: 30 years before it is 10 March
  // 1996.
  fakeTime(new Date('2026-03-10T12:00:00'));
  service.reset();
  // Empties the array instead of replacing it, as the constant is shared by all the tests.
  alerts.length = 0;
  provide({ alert: (...said: unknown[]) => void alerts.push(said) });
});
afterEach(() => jest.useRealTimers());

const SARA: UserInfo = {
  name: 'Sara',
  gender: 'female',
  age: 30,
  birthDate: '1996-01-05',
  height: 165,
  weight: 82.4,
  fat: 30,
};

/**
 * The profile is copied, so a test that changes the stored one can't spoil SARA for the next.
 */
const open = (info: UserInfo = SARA) =>
  openOnline(PersonalInfoSettings, {
    others: ['MobileNumberScreen'],
    state: {
      appState: { selectedLanguage: 3, ac: service.tokenOf('member'), user: { id: 200, info: { ...info } } },
      network: { isConnected: true },
    },
  });

/** What the page has saved. The app also sends facts about the phone to this address, with `app_ver`. */
const saves = () =>
  service.log
    .filter(({ method, path }) => method === 'PATCH' && path === '/api/user/info')
    .map(({ body }) => (body as { info: UserInfo }).info)
    .filter((info) => !('app_ver' in info));
/**
 * A button that says nothing about being disabled counts as one that can be pressed.
 */
const canSave = () => find('Save').props.accessibilityState?.disabled !== true;
const isTold = () => screen.queryByText('Your data is saved') !== null;
/** Milliseconds for which a popup that has just opened ignores presses. */
const DOUBLE_TAP = 500;

test('a save that fails says so and can be tried again; the way back counts from the one that worked', async () => {
  const { shown } = await open();
  expect(canSave()).toBe(false);
  await type('Name', 'Sara Omar');
  service.fault({ path: '/api/user/info', status: 500, times: 1 });
  await press('Save', 3000);
  // After the failure there is no message, the page is still open and Save is still on.
  expect([isTold(), shown()[0], canSave()]).toEqual([false, 'Tested', true]);
  await press('Save');
  expect([isTold(), canSave()]).toEqual([true, false]);
  // Just the changed field is sent, not the whole profile.
  expect(saves().at(-1)).toEqual({ name: 'Sara Omar' });
  await wait(2000);
  expect(shown()[0]).toBe('Tested');
  // The page stays for at least 2000 ms after the success and is gone 300 ms later.
  await wait(300);
  expect(shown()[0]).toBe('Tabbed');
  // Two tries but one event, so a failed save isn't counted.
  expect(events.filter(([name]) => name === 'Edit_info')).toHaveLength(1);
});

test('who was a guest without a name may stay without one, and is not called "Guest"', async () => {
  await open({ ...SARA, name: 'Guest' });
  expect(screen.getByLabelText('Name').props.value).toBeFalsy();
  await type('About you', 'Runner');
  await press('Save');
  // The name was left alone, so it isn't sent and its absence raises no alert.
  expect(saves()).toEqual([{ description: 'Runner' }]);
});

test('there has to be a name', async () => {
  await open();
  await type('Name', ' ');
  await press('Save');
  // Blanks don't count as a name: an alert appears and no request goes out.
  expect([saves(), alerts]).toEqual([[], [['Your name is missing. Type it in, then save.']]]);
});

test('a refused name is gone at the next visit, and stays in the open form', async () => {
  const opened = await open();
  const name = () => screen.getByLabelText('Name').props.value;
  await type('Name', 'Sara Omar');
  // Limited to PATCH, so that the profile can still be loaded from the same path on the next
  // visit.
  service.fault({ path: '/api/user/info', method: 'PATCH', status: 500, times: 1 });
  await press('Save', 1000);
  expect([name(), canSave()]).toEqual(['Sara Omar', true]);
  await reopen(opened);
  // The test sets this name nowhere, so it comes from the service: the refused one didn't survive
  // in the store.
  expect([name(), canSave()]).toEqual(['Sara Ali', false]);
});

test('whoever goes back by himself is left alone', async () => {
  const { go, shown } = await open();
  await type('Name', 'Sara Ali');
  await press('Save');
  go('Settings');
  // Longer than the 2300 ms within which a saved page goes back by itself. A timer still running
  // would have moved the user away from the settings.
  await wait(3000);
  expect(shown()[0]).toBe('Settings');
});

/** Leaves the page and opens it again. A delayed answer to the first page is still to come. */
async function reopen({ back, go }: Pick<Awaited<ReturnType<typeof open>>, 'back' | 'go'>) {
  back();
  go('Tested');
  await wait();
}

test('the late answer to a save that was left behind doesn’t undo a newer one', async () => {
  const opened = await open();
  await type('Name', 'Sara Ali');
  // The first answer is held back for 9 seconds, so the second save is finished long before it
  // arrives.
  service.fault({ path: '/api/user/info', method: 'PATCH', delay: 9000, times: 1 });
  await press('Save');
  await reopen(opened);
  await type('Name', 'Sara Omar');
  await press('Save');
  // A successful load after the save would correct the name.
  service.fault({ path: '/api/*', method: 'GET', status: 500 });
  // Long enough for the delayed answer to have come before the name is checked.
  await wait(10_000);
  expect(opened.store.getState().appState.user?.info?.name).toBe('Sara Omar');
});

test('a picture that arrives after its page was left stays when the next page is saved', async () => {
  const opened = await open({ ...SARA, profile_pic: 'profiles/old.jpg' });
  service.fault({ path: '/api/update_user_photo', delay: 3000, times: 1 });
  // Calls the modal's callback directly, so no real picture chooser is needed.
  act(() => void screen.UNSAFE_getByType(ImagePermissionModal).props.onImageSelect({ data: PIXEL }));
  await wait();
  await reopen(opened);
  // Outlasts the 3000 ms delay: the picture arrives while the second visit is open.
  await wait(5000);
  await type('Name', 'Sara Omar');
  await press('Save');
  // No picture in the request, neither the old one nor the new, so the save can't put the old one
  // back.
  expect(saves()).toEqual([{ name: 'Sara Omar' }]);
});

test('a profile that comes late shows, but for what was filled in', async () => {
  const { store } = await open();
  await type('Name', 'Mona');
  await press('Gender', DOUBLE_TAP);
  await press('Male');
  const info = { ...SARA, name: 'Sara Ali', weight: 79.1 };
  // The profile arrives while the popup is open, with a gender picked but not yet confirmed.
  act(() => void store.dispatch({ type: 'UserUpdateInfo', data: { user: { info } } }));
  await press('Done', DOUBLE_TAP);
  expect(find('Weight: 79.1')).toBeTruthy();
  await press('Save');
  // Name and gender are the user's own. The weight of 79.1 came from the late profile, so it shows
  // but isn't sent as a change.
  expect(saves()).toEqual([{ name: 'Mona', gender: 'male' }]);
});

test('what isn’t known isn’t invented', async () => {
  // The service sends null if there is no description.
  await open(JSON.parse('{ "name": "Sara", "description": null }'));
  await type('Name', 'Mona');
  await press('Save');
  // Height, weight and the rest are unknown here. None of the starting values that the popups
  // would show may slip into the save.
  expect(saves()).toEqual([{ name: 'Mona' }]);
});

// The columns are the entry, the profile at the start, the button's label after Done, and what the
// save must at least contain. An age of 30 without a birth date gives the same day 30 years
// earlier.
test.each<[string, UserInfo, RegExp, UserInfo]>([
  ['Age', { age: 30 }, /^Age: 30$/, { age: 30, birthDate: expect.stringMatching(/^1996-03-10T/) }],
  ['Height', { gender: 'male' }, /^Height: 100$/, { height: 100 }],
  ['Gender', { gender: 'male' }, /^Gender: Male$/, { gender: 'male' }],
])('%s: an untouched popup saves what it shows', async (entry, info, shown, sent) => {
  await open(info);
  await press(entry, DOUBLE_TAP);
  await press('Done');
  expect(screen.getByRole('button', { name: shown })).toBeTruthy();
  await press('Save');
  expect(saves()).toEqual([expect.objectContaining(sent)]);
});

test('an untouched body fat stays as it is; a moved strip gives whole percents', async () => {
  await open({ ...SARA, fat: 22.4 });
  // The first round leaves the strip where it is, the second moves it by 60 points.
  for (const [way, shown] of [
    [0, 'Body fat: 22.4'],
    [60, 'Body fat: 23'],
  ] as const) {
    await press('Body fat', DOUBLE_TAP);
    const strip = screen.UNSAFE_getAllByProps({ role: 'radiogroup' })[0];
    fireEvent(strip, 'contentSizeChange', 1000, 150);
    // There is no real layout in a test, so the content size is sent by hand. The position the
    // strip then scrolls to serves as the origin for the movement.
    const [{ x }] = jest.mocked(ScrollView.prototype.scrollTo).mock.lastCall as [{ x: number }];
    fireEvent.scroll(strip, { nativeEvent: { contentOffset: { x: x + way, y: 0 } } });
    await press('Done', DOUBLE_TAP);
    expect(find(shown)).toBeTruthy();
  }
});

// Older versions stored a date like the second one for users who hadn't told their birth date.
test.each([undefined, '2026-03-10'])(
  'the birth date %s is none until the wheels are touched',
  async (birthDate) => {
    await open({ name: 'Sara', birthDate });
    await press('Age', DOUBLE_TAP);
    // No date is known yet, so Done must wait; otherwise the date at which the wheels happen to
    // stand would be saved.
    expect(find('Done')).toBeDisabled();
    // Takes the last of the adjustable controls. A single step on it is enough to make the date
    // count, and the age then comes out as 13.
    const [wheel] = screen.getAllByRole('adjustable').slice(-1);
    await act(async () =>
      fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } }),
    );
    await press('Done', DOUBLE_TAP);
    expect([find('Age: 13') !== null, canSave()]).toEqual([true, true]);
  },
);

test('a value that was only picked stays in its popup; the gender shows once it is saved', async () => {
  await open();
  await press('Gender', DOUBLE_TAP);
  await press('Male');
  await press('Close');
  // Closing leaves the form unchanged, so there is nothing to save, though the popup remembers the
  // choice when it opens again.
  expect(canSave()).toBe(false);
  await press('Gender', DOUBLE_TAP);
  expect(screen.getByRole('radio', { name: 'Male', checked: true })).toBeTruthy();
  await press('Done', DOUBLE_TAP);
  // Done has put the new gender into the form, which turns Save on, but the row keeps showing the
  // stored one until the save.
  expect([find('Gender: Female') !== null, canSave()]).toEqual([true, true]);
  await press('Save');
  expect(screen.getByText('Male', { includeHiddenElements: true })).toBeTruthy();
});

test('a new weight asks about the meals, is reported once it is saved, and keeps the page open', async () => {
  const { shown } = await open();
  await press('Weight', DOUBLE_TAP);
  // One short press takes a whole kilogram off: 82.4 becomes 81.4.
  fireEvent(screen.getByLabelText('less'), 'pressIn');
  fireEvent(screen.getByLabelText('less'), 'pressOut');
  await press('Log your weight');
  expect(find('Weight: 81.4')).toBeTruthy();
  await press('Save', DOUBLE_TAP);
  // The first press of Save merely asks about the meals. Nothing is sent before an answer.
  expect(saves()).toEqual([]);
  service.fault({ path: '/api/user/info', status: 500, times: 1 });
  await press('From next week', 3000);
  expect(isTold()).toBe(false);
  // After a failure the question comes again, since the weight is still unsaved.
  await press('Save', DOUBLE_TAP);
  await press('From next week', 3000);
  expect(saves().at(-1)).toEqual({ weight: 81.4 });
  // Still open after 3000 ms, whereas a page with a saved name has gone back by then.
  expect(shown()[0]).toBe('Tested');
  const reports = () => service.log.filter((one) => one.method === 'POST' && one.path === '/metric/metric');
  // One report for two tries: the failed save must not log a weight.
  expect(reports()).toHaveLength(1);

  // The weight is saved: the next change is none of it.
  await type('Name', 'Mona');
  await press('Save', DOUBLE_TAP);
  expect([saves().at(-1), reports().length]).toEqual([{ name: 'Mona' }, 1]);
});

test.each([
  ['Change meals now', [[], []]],
  ['From next week', [[2], []]],
])('new meals for a new weight, %s, repeat no day of the old ones', async (when, repeats) => {
  const { store } = await open();
  act(() => void store.dispatch(setRepeats([2])));
  await press('Weight', DOUBLE_TAP);
  // The weight isn't moved. Confirming the one shown is enough for Save to ask about the meals.
  await press('Log your weight');
  await press('Save', DOUBLE_TAP);
  await press(when, 3000);
  // The first list keeps day 2 when the change waits for next week and is emptied when it comes
  // now; the list read with true is empty in both cases.
  expect([State.getShadowNutration(), State.getShadowNutration(true)]).toEqual(repeats);
});

test('a new picture is in the profile at once; one that got lost is told', async () => {
  const { store } = await open();
  const choose = () =>
    act(async () => screen.UNSAFE_getByType(ImagePermissionModal).props.onImageSelect({ data: PIXEL }));
  service.fault({ path: '/api/update_user_photo', status: 500, times: 1 });
  await choose();
  await wait();
  expect(alerts).toHaveLength(1);
  await choose();
  await wait();
  // Still the one alert from the failed upload, so the second try succeeded without a message.
  expect(alerts).toHaveLength(1);
  expect(store.getState().appState.user?.info?.profile_pic).toMatch(/^profiles\/200/);
  // The picture is saved by itself and isn't part of the form, so Save stays off.
  expect(canSave()).toBe(false);
  // The event counts tries, not successes: the failed upload is in the list too.
  expect(events).toEqual(Array(2).fill(['Uploadphoto', { type: 'Profilepicture' }]));
});

test('a picture that arrived counts, though its answer got lost', async () => {
  const { store } = await open({ ...SARA, profile_pic: 'profiles/old.jpg' });
  service.fault({ path: '/api/update_user_photo', delay: 600_000, times: 1 });
  act(() => void screen.UNSAFE_getByType(ImagePermissionModal).props.onImageSelect({ data: PIXEL }));
  // Half of the delay, so the answer is still missing when the checks run. The new picture must
  // have been noticed in another way than by that answer.
  await wait(300_000);
  expect(events).toEqual([['Uploadphoto', { type: 'Profilepicture' }]]);
  expect(alerts).toEqual([]);
  expect(store.getState().appState.user?.info?.profile_pic).toMatch(/^profiles\/200/);
});

test('a long name that is there already isn’t cut', async () => {
  const name = 'Sara Mohamed Abdelrahman Ali';
  await open({ ...SARA, name });
  // The name has 28 characters, more than the usual 20, so the limit rises to 28. Once the text is
  // shorter, the limit is 20 again and the long name can't be typed back.
  expect(screen.getByLabelText('Name').props).toMatchObject({ value: name, maxLength: name.length });
  fireEvent.changeText(screen.getByLabelText('Name'), 'Sara');
  expect(screen.getByLabelText('Name').props.maxLength).toBe(20);
});

// The columns are how the account was made, its number, and the one button that is offered. An
// account made by its number offers none.
test.each([
  ['guest', '201001234567', 'Change'],
  ['guest', '', 'Add your mobile number'],
  ['mobile', '201001234567', undefined],
])('an account by %s with the number "%s" can have another one: %s', async (reg_method, mobile, way) => {
  const { store, shown } = await open({ ...SARA, reg_method, mobile });
  const ways = ['Change', 'Add your mobile number'].filter((name) => screen.queryByRole('button', { name }));
  // The filter drops undefined, so the last row expects an empty list.
  expect(ways).toEqual([way].filter(Boolean));
  if (!way) return;
  await press(way);
  const [route, params] = shown() as [string, { setMobile: (mobile: string) => void; onSuccess: () => void }];
  expect(route).toBe('MobileNumberScreen');
  // Plays the part of the number screen, which never opens here, by calling both callbacks that it
  // was given.
  act(() => {
    params.onSuccess();
    params.setMobile('201112223334');
  });
  expect(store.getState().appState.user?.info?.mobile).toBe('201112223334');
  // Hidden elements are included because the text may stand in a part of the page that is hidden
  // from screen readers at that moment.
  expect(screen.getByText('Your mobile number has been added', { includeHiddenElements: true })).toBeTruthy();
});
