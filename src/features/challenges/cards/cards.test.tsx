/*
 * Renders the card against a simulated service and a fixed clock, and checks its texts, its
 * requests and what a press hands on. `open` shows one card and returns the mock that receives the
 * press, while `asked` counts the progress requests in the service's log. Most challenges come
 * from `challenge()`, whose days count from `NOW`, so -5 to 5 is one that is running. One test
 * also opens the challenge's page, to check that it agrees with the card about pending
 * applications.
 */
import { act, screen } from '@testing-library/react-native';
import type { UserInfo } from '../../../api/records';
import { fakeTime } from '../../../store/actions/testing';
import { events, openOnline, press, service, wait } from '../../../widgets/screen/testing';
import { AboutChallenge } from '../about/AboutChallenge';
import { heldProgress, loadProgress } from '../progress';
import { Summary } from './Summary';
import { challenge, challengesState, NOW } from './testing';

// The request counts and the exact list of events hold only if nothing is left from the test
// before. The clock must stand at `NOW` before a card is rendered, since its status depends on the
// current day.
beforeEach(() => {
  service.reset();
  fakeTime(NOW);
});
afterEach(() => jest.useRealTimers());

/**
 * Counts requests for all challenges together, including the one that a card sends itself when it
 * is mounted.
 */
const asked = () => service.log.filter(({ path }) => path === '/metric/progress/metric').length;

/**
 * Unless a test passes its own state, the user is an accepted member of the challenge shown.
 */
const open = async (data = challenge('Lighter', -5, 5), state = challengesState({ joined: [data] })) => {
  const onPress = jest.fn();
  await openOnline(() => <Summary data={data} onPress={onPress} />, {
    state: { ...state, appState: { selectedLanguage: 3, ac: service.tokenOf('member') } },
  });
  return onPress;
};

// The columns are status, first and last day, membership, number of subscribers, texts that must
// appear, texts that must not, and progress requests. The first two rows differ only in 14 and 15
// subscribers, the two sides of the limit between "firstJoin" and "join". "+ 11" is 15 subscribers
// less 4 faces, and day 3 is 10 + 3 = 13 March.
test.each([
  ['firstJoin', 3, 10, false, 14, ['Be among the first', 'See details', 'Starts 13 March'], [/^\+/], 0],
  ['join', 3, 10, false, 15, ['+ 11', 'Starts 13 March', '7 days'], ['See details'], 0],
  ['joined', 1, 10, true, 15, ['You are in this challenge', 'Starts 11 March'], ['Enter the challenge'], 0],
  ['during', -5, 5, true, 15, ['Enter the challenge', 'Until 15 March'], [/^\+/], 1],
  ['expired', -9, -2, true, 15, ['The challenge is over', 'Ended 8 March'], [/^\+/], 1],
  ['expired', 0, 0, true, 15, [], ['0 days'], 1],
])('"%s" from day %d to %d', async (status, from, to, isIn, subscribers, texts, others, requests) => {
  // Replaces the 20 subscribers of `challenge()` with the number in the row.
  const data = { ...challenge('Lighter', from, to), stat: { subscribers } };
  const onPress = await open(data, challengesState(isIn ? { joined: [data] } : { offered: [data] }));
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
  for (const text of others) expect(screen.queryByText(text)).toBeNull();
  // Checked before the press, so these are the requests of mounting alone.
  expect(asked()).toBe(requests);
  await press('Lighter');
  expect(onPress.mock.calls[0][0]).toBe(status);
  expect(events).toEqual([['challenge_viewinfo']]);
});

test('a challenge whose members the service leaves out shows no faces', async () => {
  // JSON.parse returns `any`, which lets the nulls past the type check. They replace the six
  // members and the count of 20 that `challenge()` supplies.
  await open({ ...challenge('Lighter', 3, 10), ...JSON.parse('{ "subscribers": null, "stat": null }') });
  expect(screen.getByText('Lighter')).toBeTruthy();
  expect(screen.queryByText(/^\+/)).toBeNull();
});

const PARTNER: UserInfo = { specialUser: true, entity_id: 'VELTO202308' };

test.each<[string, UserInfo, number]>([
  ['an application', {}, 1],
  ['an application to a partner, which stands for all', PARTNER, 1],
  ['an application to a challenge that runs', PARTNER, -3],
])('neither card nor page takes %s for a membership', async (_, info, from) => {
  const data = challenge('Lighter', from, 10);
  // Status 1 marks the subscription as pending, although the challenge is in the list of joined
  // ones.
  const state = {
    ...challengesState({ joined: [data], status: 1 }),
    appState: { selectedLanguage: 3 as const, user: { id: 200, info } },
  };
  // The card gets the challenge as a prop, the page through its route parameters.
  for (const Tested of [() => <Summary data={data} />, AboutChallenge]) {
    await openOnline(Tested, { state, params: { challengeDetails: data } });
    // An assertion too: `getByText` throws if the text is missing.
    screen.getByText("You're signed up. We're looking at your answers");
    expect(screen.queryByText(/^(You are in this|Enter the) challenge$/)).toBeNull();
    // Takes the card away before the page opens, so that its texts can't satisfy the checks on the
    // page.
    screen.unmount();
  }
});

test('dates that can’t be read leave a card without a status', async () => {
  // Replaces the whole period, while the target of `challenge()` stays.
  const details = { period: { from: 'soon', to: 'later' } };
  const onPress = await open(challenge('Unknown', 0, 0, { details }));
  await press('Unknown');
  expect(onPress).toHaveBeenCalledWith(undefined, { data: 0 });
});

/** Loads a weight change, which the service answers after `delay` milliseconds. */
const loadChange = (id: string, change: number, delay = 0) => {
  // Answers a single request, so a later one is not given this change by accident.
  service.fault({ path: '/metric/progress/metric', body: { data: change }, delay, times: 1 });
  return loadProgress(challenge(id, -5, 5));
};

test('a tap hands the newest weight change on, of this challenge alone', async () => {
  const onPress = await open();
  // The card is already mounted and has made its own request. A press must still find this later
  // value, and not the -9 loaded next for another challenge.
  await act(async () => void (await loadChange('Lighter', -2)));
  await act(async () => void (await loadChange('Other', -9)));
  await press('Lighter');
  expect(onPress).toHaveBeenCalledWith('during', { data: -2 });
});

test('a weight change that is on its way is asked for once', async () => {
  await open(challenge('Late', -5, 5));
  // Not awaited, so that the second call starts while the first is still waiting for its answer.
  // Awaiting here would leave nothing to share.
  const late = loadChange('Late', -9, 1000);
  const same = loadProgress(challenge('Late', -5, 5));
  // Moves past the delay of 1000 milliseconds, after which both promises can settle.
  await wait(2000);
  expect([await late, await same, heldProgress('Late')]).toEqual(Array(3).fill({ data: -9 }));
  // One request of the card itself, and one for both calls.
  expect(asked()).toBe(2);
});
