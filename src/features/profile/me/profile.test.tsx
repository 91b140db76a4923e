/*
 * Opens Profile on a store with a chosen user record, then checks the texts drawn, the events sent
 * and the routes that presses lead to. `open` builds the state and `values` collects the measures.
 * Each test starts with a set clock and a reset service, and real timers come back afterwards.
 */
import { act, screen } from '@testing-library/react-native';
import type { UserInfo } from '../../../api/records';
import { setInfo } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { events, find, openOnline, press, service } from '../../../widgets/screen/testing';
import { Profile } from './Profile';

beforeEach(() => {
  fakeTime(new Date('2026-03-10T12:00:00'));
  service.reset();
});
afterEach(() => jest.useRealTimers());

/**
 * The e-mail address is the same in each test, so a test about contacts needs to vary only the
 * info.
 */
const open = (info: UserInfo, params?: object) =>
  openOnline(Profile, {
    params,
    others: ['PersonalInfoSettings', 'Achievements'],
    state: { appState: { selectedLanguage: 3, ac: 'T', user: { id: 200, email: 'a@b.c', info } } },
  });
/**
 * Matches whole texts such as '22.5%' or '80 kg', and returns them in the order drawn, so the
 * expectations check the order of the rows too.
 */
const values = () => screen.queryAllByText(/^[\d.]+( kg| cm| years|%)$/).map(({ props }) => props.children);

test('shows the measures that are known, and a new one at once', async () => {
  // Weight is missing and a height of 0 counts as unknown, which leaves two of the four rows;
  // 22.46 is shown with one decimal.
  const { store } = await open({ name: 'Mona', fat: 22.46, age: 30, height: 0 });
  expect(values()).toEqual(['22.5%', '30 years']);
  // The weight is a string with a decimal and must come out as '80 kg'. `act` lets the new render
  // finish before the texts are read.
  act(() => void store.dispatch(setInfo({ weight: '80.0', fat: 22 })));
  expect(values()).toEqual(['80 kg', '22%', '30 years']);
  // Still a single event, so the update didn't count as another view.
  expect(events).toEqual([['View_personal_info']]);
});

test.each([
  [undefined, 1],
  [{ tabNum: 0 }, 1],
  [{ tabNum: 'x' }, 1],
  [{ tabNum: 1 }, 0],
])('with %j it has %i sections of body data', async (params, count) => {
  // Weight is the only measure given, so the number of values tells whether the section is there.
  await open({ weight: 80 }, params);
  expect(values()).toHaveLength(count);
});

// Both users have a number, which shows that reg_method alone picks the contact.
test.each([
  [{ reg_method: 'mobile', mobile: '201001234567' }, '201001234567'],
  [{ reg_method: 'guest', mobile: '201001234567' }, 'a@b.c'],
])('the account of %j is called %s', async (info, contact) => {
  await open(info);
  expect(screen.getByText(contact)).toBeTruthy();
  expect(screen.queryAllByText(/^(a@b\.c|\d{12})$/)).toHaveLength(1);
});

test('a member who was a guest without a name has none', async () => {
  await open({ name: 'Guest', reg_method: 'email' });
  // Finding the address proves that the card was drawn, so the missing name isn't due to an empty
  // screen.
  expect([screen.queryByText('Guest'), screen.getByText('a@b.c')]).toEqual([null, expect.anything()]);
});

test('the pencil leads to where all of it can be changed', async () => {
  const { shown } = await open({ gender: 'female' });
  expect(screen.getByText('Tap the pencil to add something about yourself')).toBeTruthy();
  expect(find('Personal details')).toBeTruthy();
  await press('Personal details');
  expect(shown()[0]).toBe('PersonalInfoSettings');
});

test('the badges lead to all of them', async () => {
  const { shown } = await open({});
  // Drops the view event sent on mounting. The array is emptied in place because an imported
  // binding can't be reassigned.
  events.length = 0;
  await press('Badges');
  expect([shown()[0], events]).toEqual(['Achievements', [['clickonachievements']]]);
});
