/*
 * Drives the settings screen as a user would, by pressing rows, and then checks the page shown,
 * the events reported, the store and the requests. Time is faked, so the pauses of the sign-up,
 * the popup and the restart are stepped through by the milliseconds given to `press` and `wait`.
 * `open` prepares a signed-in user for every test, and the hooks around the tests clear the
 * service, the mocks and the clock.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { UserInfo } from '../../../api/records';
import { direction } from '../../../platform/direction';
import { keyValueStore } from '../../../platform/keyValueStore';
import { fakeTime } from '../../../store/actions/testing';
import { State } from '../../../store/state';
import { events, openOnline, press, sent, service, wait } from '../../../widgets/screen/testing';
import { Settings } from './Settings';

// `restart` has to return a promise, since the caller attaches a `catch` to the result.
jest.mock('../../../platform/direction', () => ({
  direction: { isRightToLeft: () => false, force: jest.fn(), restart: jest.fn(async () => undefined) },
}));

// Clearing forgets the recorded calls but keeps the implementations, which `restart` needs.
beforeEach(() => {
  fakeTime();
  service.reset();
  jest.clearAllMocks();
});
// Undoes spies even if a test fails before its own `mockRestore`.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/**
 * The pages that the rows lead to, registered so that navigation has somewhere to land.
 */
const PAGES = [
  ...['WorkoutSetting', 'FreeWorkoutSetting', 'Wizard', 'EditProfile', 'GuestSignup', 'FAQ'],
  ...['QuestionsListSystem', 'FreeQuestionsListSystem'],
];

/**
 * Without arguments this is a free user, not a guest, with no finished questionnaire. Language 3
 * is English, the present one in the language test.
 */
const open = (info: UserInfo = {}, isMember = false) =>
  openOnline(Settings, {
    others: PAGES,
    state: {
      appState: {
        ac: service.tokenOf('member'),
        appLang: 'en',
        selectedLanguage: 3,
        user: { id: 200, info },
      },
      subsState: { currentSubInfo: { status: isMember ? 1 : 0 } },
    },
  });

const from = { from: 'workout-settings' };

// Columns: name, user info, membership, the row to press, the page with its parameters, and the
// page for meals. A last column of `undefined` means that the row for meals must be missing.
test.each([
  ['a member', {}, true, 'Workout settings', ['WorkoutSetting', from], 'QuestionsListSystem'],
  [
    'a free user',
    { finish_wizard: true },
    false,
    'Workout settings',
    ['FreeWorkoutSetting', from],
    'FreeQuestionsListSystem',
  ],
  ['a free user without a program', {}, false, 'Change workout program', ['Wizard', undefined], undefined],
])('%s finds the program', async (_, info, isMember, row, page, meals) => {
  const { shown, go } = await open(info, isMember);
  await press(row);
  expect(shown()).toEqual(page);
  // Checked before the row for meals is pressed, which would report a second event.
  expect(events).toEqual([['initiateworkoutgoalchange', { type: isMember ? 'paid' : 'free' }]]);
  if (!meals) return expect(screen.queryByText('Meal plan settings')).toBeNull();
  go('Tested');
  await press('Meal plan settings');
  expect(shown()[0]).toBe(meals);
});

test('a guest gets an account first', async () => {
  const { shown } = await open({ reg_method: 'guest' });
  await press('Account');
  const [page, params] = shown() as [string, { onSignup: () => void }];
  expect(page).toBe('GuestSignup');
  // Stands in for finishing the form; the 1000 ms afterwards are the pause before the profile
  // opens.
  params.onSignup();
  await wait(1000);
  expect([shown()[0], State.getBusy()]).toEqual(['EditProfile', false]);
});

test('another language restarts the app once; the present one changes nothing', async () => {
  await open();
  await press('App language', 500);
  // The 3000 ms outlast both the popup's 250 and the restart's 2000, so a wrongly planned restart
  // would show.
  await press('English', 3000);
  expect([events, sent()]).toEqual([[], []]);

  // After 300 ms the popup has closed (250) and the notice is up, but the restart (2000) is still
  // due. The next 2000 bring the total to 2300.
  await press('عامية مصرية', 300);
  screen.getByText('اللغة اتغيرت');
  expect(direction.restart).not.toHaveBeenCalled();
  await wait(2000);
  expect(jest.mocked(direction.force).mock.calls).toEqual([[true]]);
  expect(direction.restart).toHaveBeenCalledTimes(1);
  expect(events).toEqual([['LanguageChange', { type: 'Egyptian' }]]);
  expect([State.getSelectedLanguage(), State.getAppLang()]).toEqual([2, 'eg']);
  expect(service.log.at(-1)?.body).toMatchObject({ info: { lang: 'eg' } });
});

test('a full phone signs out, too', async () => {
  const { stack, shown } = await open();
  // Each write to storage is rejected while the row is pressed; signing out must still clear the
  // user and leave `Intro` alone on the stack.
  const write = jest.spyOn(keyValueStore, 'set').mockRejectedValue(new Error('full'));
  await press('Log out');
  write.mockRestore();
  expect(State.getUser().id).toBeUndefined();
  expect([stack(), shown()[1]]).toEqual([['Intro'], { logout: true }]);
});

test('a guest, whose data would go, is asked before leaving', async () => {
  const { stack } = await open({ reg_method: 'guest' });
  await press('Log out', 500);
  await press('Not now', 500);
  // No event yet either: it is reported only once the guest has confirmed.
  expect([State.getUser().id, stack()?.at(-1), events]).toEqual([200, 'Tested', []]);
  await press('Log out', 500);
  // The button of the question lies above that of the page.
  fireEvent.press(screen.getAllByText('Log out').at(-1)!);
  await wait(500);
  expect([State.getUser().id, stack()]).toEqual([undefined, ['Intro']]);
});
