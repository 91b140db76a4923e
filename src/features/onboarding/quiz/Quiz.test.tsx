/*
 * Runs the whole quiz against a simulated service and checks the requests for a match, the stored
 * profile, the events and the screen that follows. `openQuiz` sets the language and any further
 * state, `answer` taps through the pages, and `matches` reads the requests from the service's log.
 * Tests that reach the end without an account set the notification status first with `allow`,
 * because the next screen depends on it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { UserInfo } from '../../../api/records';
import { notifications } from '../../../platform/notifications';
import type { NotificationStatus } from '../../../platform/notifications.types';
import { State } from '../../../store/state';
import type { AppState } from '../../../store/types';
import { events, find, press, service, wait } from '../../../widgets/screen/testing';
import { open } from '../testing';
import { Quiz } from './Quiz';

const permission = jest.spyOn(notifications, 'getStatus');
const allow = (status: NotificationStatus) => permission.mockResolvedValue(status);

const ENGLISH = { selectedLanguage: 3, appLang: 'en' } as const;
const signedIn = (info: UserInfo): AppState => ({ ac: service.tokenOf('new'), user: { id: 2, info } });
/**
 * Waited after each answer, since a page can't be touched until it has stopped moving.
 */
const PAGE_MS = 300;
const HOME = 'Workout at home';

/**
 * `appState` is spread last, so a test can add to the English defaults or replace them.
 */
const openQuiz = (params?: object, appState?: AppState) => open(Quiz, params, { ...ENGLISH, ...appState });
const matches = () => service.log.filter(({ path }) => path === '/api/program/match');
const back = () => press('Back', PAGE_MS);

async function answer(...labels: string[]): Promise<void> {
  // One after the other: each label is only looked for once the page before it has been answered.
  for (const label of labels) await press(label, PAGE_MS);
}

it('a first pass leaves a record, a match and a trail of events, and asks about notifications next', async () => {
  allow('undetermined');
  const { shown } = await openQuiz();
  await answer('Female', 'Body shaping', 'Workout at the gym');
  const answers = {
    gender: 'female',
    target: 'muscle',
    focus: 'all',
    weight_target: 'slow_loss',
    goal: ['Build Muscle'],
    place: 'gym',
  };
  // Three taps fill six fields: `focus` and `weight_target` have no page of their own. Comparing
  // the whole list also shows that just one match was requested.
  expect(matches().map(({ body }) => body)).toEqual([{ payload: answers }]);
  expect(State.getUserInfo()).toMatchObject({
    ...answers,
    checkListIntro: true,
    lang: 'en',
    time_offset: new Date().getTimezoneOffset(),
    boarding_list: [],
    boarding_steps: 5,
  });
  expect(events).toEqual([
    ['gender_female', undefined],
    ['goal_Build Muscle', undefined],
    ['place_gym', undefined],
    ['pref_bodybuilding', undefined],
    ['trainingpref', undefined],
    ['Userlookingfor', { type: 'all' }],
  ]);
  // No params are needed here, as the notification step reads the trainer from the state itself.
  expect(shown()).toEqual(['AllowNotifications', undefined]);
});

const after = { remoteConfig: { conv_config: { signup: { flow: 'after' } } } };

// In order: name, permission status, state, params of the quiz, next screen, and params expected
// besides the profile. A member goes to the chat even with notifications blocked; without an
// account, a blocked status leads straight to 'Register' only if the permission was put off
// before.
it.each<[string, NotificationStatus, AppState, object | undefined, string, object]>([
  ['allowed', 'granted', {}, undefined, 'Register', {}],
  ['asked before', 'blocked', {}, { allowNotificationPermissionLater: true }, 'Register', {}],
  ['sign-up after the questions', 'granted', after, undefined, 'Chat', {}],
  ['signed in', 'blocked', signedIn({}), undefined, 'Chat', { flow: 'all' }],
])('%s', async (_, status, appState, params, next, more) => {
  allow(status);
  const { shown } = await openQuiz(params, appState);
  await answer('Male', 'Muscle building', HOME);
  expect(shown()).toEqual([next, { profile: State.getTrainerOfUser(), ...more }]);
  // Progress through the sign-up is only stored for users without an account.
  expect(State.getUserInfo().boarding_steps).toBe(appState.ac ? undefined : 5);
});

it('setting up workouts asks no gender and sends the known one', async () => {
  const { shown } = await openQuiz({ flow: 'workouts' }, signedIn({ gender: 'female' }));
  expect(screen.queryByText('Male')).toBeNull();
  await answer('Body shaping', HOME);
  expect(matches()[0].body).toMatchObject({ payload: { gender: 'female' } });
  expect(shown()).toEqual(['Chat', { profile: State.getTrainerOfUser(), flow: 'workouts' }]);
});

it('a double tap answers one question, not the next one that moves under the finger', async () => {
  allow('granted');
  await openQuiz();
  // Pressed without the usual wait, to look at the moment when the next page is still on its way.
  await press('Male');
  // The next page is still moving: nothing on it can be pressed yet.
  expect(() => find('Muscle building')).toThrow();
  expect(events).toEqual([['gender_male', undefined]]);
  await wait(PAGE_MS);
  await answer('Weight and fat loss');
  // On the last page no movement blocks the second press. Both happen within one `act`, so the
  // second comes before the screen can render the effect of the first.
  await act(async () => {
    fireEvent.press(find(HOME));
    fireEvent.press(find(HOME));
  });
  await wait();
  // `toMatchObject` also compares the length of a list, so a second request would fail here.
  expect(matches().map(({ body }) => body)).toMatchObject([{ payload: { goal: ['Losing Fat'] } }]);
});

it.each([
  ['refused', { status: 500, body: {} }],
  ['lost', { drop: true }],
  ['never answered', { delay: 1e9 }],
  ['without a trainer', { body: { id: 0 }, status: 200 }],
])('a match that is %s leaves the question open', async (_, fault) => {
  allow('granted');
  // A trainer from an earlier match is already stored. A failed match must not pass for a success
  // because of it.
  const { shown } = await openQuiz(undefined, {
    trainers: [{ id: 1, info: { name: 'Of an earlier match' } }],
  });
  service.fault({ path: '/api/program/match', times: 1, ...fault });
  await answer('Male', 'Muscle building', HOME);
  // Long enough for the request that is never answered to be given up. With the test of a slow
  // match, which still succeeds after 25 seconds, this puts the limit between 25 and 30.
  await wait(30_000);
  expect(shown()[0]).toBe('Tested');
  expect(screen.queryByRole('progressbar')).toBeNull();
  // The fault applies once, so the same tap now succeeds, as the second of two requests.
  await answer(HOME);
  expect(shown()).toEqual(['Register', { profile: State.getTrainerOfUser() }]);
  expect(matches()).toHaveLength(2);
});

it('a member whose match fails keeps the profile that the service has', async () => {
  const profile = { gender: 'female', goal: ['Losing Fat'], place: 'gym' };
  const { shown } = await openQuiz(undefined, signedIn(profile));
  service.fault({ path: '/api/program/match', times: 1, status: 500 });
  await answer('Male', 'Muscle building', HOME);
  // The new answers must not reach the stored profile before a match succeeds: after the failure
  // it still says 'female' and 'gym', after the second tap 'male' and 'home'.
  expect(State.getUserInfo()).toEqual(profile);
  await answer(HOME);
  expect(shown()[0]).toBe('Chat');
  expect(State.getUserInfo()).toMatchObject({ gender: 'male', goal: ['Build Muscle'], place: 'home' });
});

it('a slow match is waited for', async () => {
  allow('granted');
  service.fault({ path: '/api/program/match', delay: 25_000 });
  const { shown } = await openQuiz();
  await answer('Male', 'Muscle building', HOME);
  await wait(25_000);
  expect(shown()[0]).toBe('Register');
  expect(matches()).toHaveLength(1);
});

it('the way back leads through the answers and out, unless it is closed', async () => {
  // Two answers lead to the third page. The first way back shows the goal, the quick pair of
  // presses shows the gender with its answer still marked, and one more leaves the quiz.
  const { shown } = await openQuiz();
  await answer('Female', 'Body shaping');
  await back();
  fireEvent.press(find('Back'));
  // A double press goes back by one question, not by two.
  await back();
  expect(find('Female')).toBeChecked();
  await back();
  expect(shown()[0]).toBe('Intro');
  await openQuiz({ hideBack: true });
  expect(screen.queryByLabelText('Back')).toBeNull();
});
