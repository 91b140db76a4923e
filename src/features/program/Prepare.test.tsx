/*
 * Runs the preparation screen against the in-process service, with faked time and a mocked `reset`
 * in place of real navigation. The tests follow an attempt from the match through the save to the
 * page that opens, and check along the way what was requested, what the store holds and whether
 * the chat's progress is still kept. Faults of the service bring about refusals, silence and lost
 * requests. The last table calls `destinationOf` directly, without rendering.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createService } from '../../../service';
import type { UserInfo } from '../../api/records';
import { replaceFetch } from '../../platform/http';
import type { Routes } from '../../runtime/routes';
import { fakeTime, settle } from '../../store/actions/testing';
import { readChatProgress } from '../../store/chatProgress';
import { State } from '../../store/state';
import { resetStore } from '../../store/testing';
import { WindowHost } from '../../ui';
import { destinationOf, Prepare } from './Prepare';

const [MATCH, SAVE] = ['/api/program/match', '/api/user/info'];

const service = createService();
/**
 * The only member of `navigation` that the screen gets, so any other call on it would throw.
 */
const reset = jest.fn();

beforeEach(() => {
  fakeTime();
  service.reset();
  replaceFetch(service.fetch);
  reset.mockClear();
});

/**
 * Settles before the clock moves, so that work under way can set its timers, and again afterwards
 * for what those timers started. `act` lets React apply the resulting state.
 */
const wait = (milliseconds = 0) =>
  act(async () => {
    await settle();
    await jest.advanceTimersByTimeAsync(milliseconds);
    await settle();
  });
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await wait();
};
/**
 * The first route of each reset, in order. An empty list means that the screen is still there.
 */
const opened = () => reset.mock.calls.map(([{ routes }]) => routes[0]);
/**
 * Reads are left out, so the lists in the tests hold only the requests that change or match
 * something.
 */
const sent = () => service.log.filter(({ method }) => method !== 'GET').map(({ path }) => path);
const saved = () => service.log.find(({ path }) => path === SAVE)?.body;
/**
 * 5 is the id of the user that `open` signs in.
 */
const kept = () => readChatProgress(5);

/**
 * `params` may be missing, as when the screen opens without the questionnaire's result. The store
 * starts with program 1 and the given info.
 */
async function open(params?: Routes['Prepare'], info: UserInfo = {}): Promise<void> {
  const user = { id: 5, info };
  resetStore({ appState: { ac: service.tokenOf('new'), user, premiumProgram: { id: 1 } } });
  render(
    <WindowHost>
      <Prepare navigation={{ reset } as never} route={{ params } as never} />
    </WindowHost>,
  );
  await wait();
}

const outcome = (info: UserInfo) => ({ answers: [], script: [{ model: 6 }], info });

test('the answers are matched and saved; the tabs open 15 seconds after the match', async () => {
  // The name differs from the stored one on purpose: the save must keep the user's own name, yet
  // take the height from the answers.
  const answers = { focus: 'workouts', height: 171, name: 'Guest' };
  // Holds the match open for 5 seconds, so that the steps can be seen before any answer.
  service.fault({ path: MATCH, delay: 5000 });
  await open({ result: outcome(answers), flow: 'workouts' }, { focus: 'workouts', name: 'منى' });
  screen.getByText('بنجهز جدول التمارين');
  expect(screen.queryByText('بنحسب السعرات')).toBeNull();
  expect(await kept()).toBeDefined();

  await wait(5000);
  expect(sent()).toEqual([MATCH, SAVE]);
  const program = State.getPremiumProgram();
  const info = { height: 171, name: 'منى', finish_wizard: true, selected_program: program.id };
  expect(saved()).toMatchObject({ info });
  // The saved info has to be a copy; the route's own object must not be changed.
  expect(answers).not.toHaveProperty('finish_wizard');
  expect(await kept()).toBeUndefined();

  // 14,900 ms and then 200 more put the checks at 14.9 and 15.1 seconds, on either side of the 15.
  await wait(14_900);
  expect(opened()).toEqual([]);
  await wait(200);
  expect(opened()).toEqual([{ name: 'Tabbed', params: { program, flow: 'workouts' } }]);
});

// The last column lists the requests of both attempts together. A failed match is asked again and
// then saved, while a lost save is sent twice after a single match.
test.each([
  ['a refused match', MATCH, { status: 500 }, [MATCH, MATCH, SAVE]],
  ['a match without an answer', MATCH, { delay: 1e9 }, [MATCH, MATCH, SAVE]],
  ['a lost save', SAVE, { drop: true }, [MATCH, SAVE, SAVE]],
])('after %s the user tries again, and only what failed is repeated', async (_, path, fault, requests) => {
  // `times: 1` spends the fault on the first attempt, so the second one succeeds.
  service.fault({ path, times: 1, ...fault });
  await open({ result: outcome({ height: 171 }) });
  // Long enough for a match that never answers to be given up as well.
  await wait(30_000);
  screen.getByText('البرنامج لسه ماجهزش');
  // An app that is killed now starts with the questionnaire, not with the tabs.
  expect(await kept()).toBeDefined();
  expect(State.getUserInfo().finish_wizard).toBeFalsy();
  expect(opened()).toEqual([]);

  // Twice: a quick second press changes nothing.
  const again = screen.getByText('جرب تاني');
  // Both presses share one `act`, so the second comes before the screen has rendered the result of
  // the first.
  act(() => {
    fireEvent.press(again);
    fireEvent.press(again);
  });
  await wait();
  expect(sent()).toEqual(requests);
  expect(await kept()).toBeUndefined();
  expect(State.getUserInfo().finish_wizard).toBe(true);
  await wait(15_000);
  expect(opened()).toEqual([{ name: 'Tabbed', params: {} }]);
});

test('when no program fits, the answers are saved all the same and another trainer asks', async () => {
  // An accepted request whose program has the id 0 counts as no program found, not as a failure.
  service.fault({ path: MATCH, status: 200, body: { id: 0 } });
  await open(undefined, { gender: 'female', target: 'loss', pref: 'home' });
  expect(saved()).toMatchObject({ info: { finish_wizard: true } });
  expect(saved()).not.toHaveProperty('info.selected_program');
  // Even a minute later nothing opens by itself; the user has to choose the list of trainers.
  await wait(60_000);
  expect(opened()).toEqual([]);
  await press('قائمة المدربين');
  const answers = { gender: 'female', target: 'loss', pref: 'home' };
  expect(opened()).toEqual([{ name: 'Trainers', params: { answers } }]);
});

test('who has a program already goes home, and nothing is sent', async () => {
  await open(undefined, { finish_wizard: true });
  expect(opened()).toEqual([{ name: 'Tabbed', params: {} }]);
  expect(sent()).toEqual([]);
});

test('a screen that was left does nothing any more', async () => {
  await open({ result: outcome({}) });
  screen.unmount();
  // Longer than the 15 seconds after which the tabs would have opened.
  await wait(20_000);
  expect(opened()).toEqual([]);
});

const program = { id: 3 };
const member = [{ id: 1, program_id: 3, range: { days: 30 } }];
// Columns: name, app state, subscriptions, the flow asked for, the focus in the profile, and the
// destination. In the second row `all` beats the focus `nutrition`; in the fourth, null and an
// empty focus both fall through to `all`.
test.each([
  ['a member', {}, member, undefined, 'nutrition', ['Tabbed', { program, flow: 'nutrition' }]],
  ['a member', {}, member, 'all', 'nutrition', ['Tabbed', { program, flow: 'all' }]],
  ['workouts', { fromResetProgram: true }, [], 'workouts', '', ['Tabbed', { program, flow: 'workouts' }]],
  ['a new start', { fromResetProgram: true }, [], null, '', ['ProgramDetails', { program, flow: 'all' }]],
  ['meals', {}, [], undefined, 'nutrition', ['Tabbed', { program, flow: 'nutrition' }]],
  ['anybody else', {}, [], 'all', 'workouts', ['Tabbed']],
])('where it goes on: %s, %j', (_, state, subs, flow, focus, destination) => {
  resetStore({ appState: { ...state, user: { info: { focus } } }, subsState: { subs } });
  expect(destinationOf(program, flow)).toEqual(destination);
});
