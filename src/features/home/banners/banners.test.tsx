/*
 * Renders the banners against a prepared store at a fixed time and checks which one appears, where
 * it leads and how it is closed. The table covers the choice between the banners. The later tests
 * walk through whole paths, in which each press changes the flags or the screen that the next step
 * relies on.
 */
import { act, screen } from '@testing-library/react-native';
import { keyValueStore } from '../../../platform/keyValueStore';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import type { StoredSlices } from '../../../store/types';
import { events, openOnline, press, wait } from '../../../widgets/screen/testing';
import { Banners } from './Banners';

const TOBRIN = 'The Tobrin challenge';
/**
 * Both periods are relative to the faked date of 2026-03-10: this one begins a day later, OLD
 * began nine days before.
 */
const NEW = { from: '2026-03-11', to: '2026-04-11' };
const OLD = { from: '2026-03-01', to: '2026-04-01' };
/**
 * The last row of the table replaces only entity_id in this, and then no banner is left.
 */
const OPERATOR = { specialUser: true, entity_id: 'VELTO202308' };

const challenge = (id: string, period: object, challenge_key = '') => ({
  id,
  info: { challenge_key, details: { period } },
});

/**
 * The values in info come last, so a test may override the gender. The id 200 returns below in the
 * key of the stored flag.
 */
const open = (info: object, challengesState: StoredSlices['challengesState'], flags = {}) =>
  openOnline(Banners, {
    others: ['More', 'FeedsNavigator', 'VeltoChallengeQuestions'],
    state: {
      appState: { selectedLanguage: 3, user: { id: 200, info: { gender: 'female', ...info } } },
      challengesState,
      globalState: flags,
    },
  });

beforeEach(() => void fakeTime(new Date('2026-03-10T09:00:00')));
afterEach(() => jest.useRealTimers());

// The operator's row sets the hidden flag on purpose: chooseBanner asks for B2B users before it
// looks at that flag, so their banner stays. Where nothing is expected, the query has no name and
// must find no button of any kind.
test.each<[string, object, object, object, RegExp | undefined]>([
  ['a challenge that has begun', {}, OLD, {}, undefined],
  ['a new one', {}, NEW, {}, /Tobrin/],
  ['one without a start', {}, {}, {}, /Tobrin/],
  ['a banner that was closed', {}, NEW, { isHiddenTobrinChallengeBanner: true }, undefined],
  ["the operator's people", OPERATOR, NEW, { isHiddenTobrinChallengeBanner: true }, /Join now/],
  ['the people of another partner', { ...OPERATOR, entity_id: 'PalmoraChallenge1' }, NEW, {}, undefined],
])('%s', async (_what, info, period, flags, shown) => {
  await open(info, { challenges: [challenge('c', period)] }, flags);
  expect(screen.queryAllByRole('button', shown && { name: shown })).toHaveLength(shown ? 1 : 0);
});

test("the champion's banner opens his challenge; whoever has seen that may close it, for himself alone", async () => {
  const his = challenge('h', NEW, 'h_challenge');
  const { shown, go } = await open({}, { challenges: [challenge('c', NEW), his] });
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  await press(TOBRIN);
  expect(shown()).toEqual([
    'FeedsNavigator',
    { screen: 'ChallengeDetails', params: { challengeDetails: his } },
  ]);
  // Back at the banner the seen flag is set, so the hook now supplies a close action and the
  // button exists.
  await go('Tested');
  await press('Close');
  expect(screen.queryByRole('button')).toBeNull();
  expect(events).toEqual([['challenge_home_banner'], ['challenge_close_home_banner']]);
  // The key ends in the user's id, so another user of the same phone keeps the banner.
  expect(await keyValueStore.get('isHiddenTobrinChallengeBanner@200')).toBe('true');
});

test('without his challenge the banner leads to the list of all', async () => {
  const { shown } = await open({}, { challenges: [challenge('c', NEW)] });
  await press(TOBRIN);
  expect(shown()[0]).toBe('More');
});

test('an application is followed from the invitation to its outcome', async () => {
  const { shown, go } = await open(OPERATOR, { challenges: [challenge('c', NEW)] });
  await press('Join now', 500);
  await press('Start', 500);
  expect(shown()).toEqual(['VeltoChallengeQuestions', { fromBanner: true }]);
  await go('Tested');

  // Delivers the challenges again with a subscription whose group_id matches the challenge 'c'.
  // Here status 1 leads to the pending card and 2 to the accepted one.
  const answer = async (status: number) => {
    const data = {
      challenges: [challenge('c', NEW)],
      user_subscriptions: [{ id: 1, group_id: 'c', status }],
    };
    await act(async () => void root.dispatch({ type: 'GET_CHALLENGES', data }));
    await wait();
  };
  await answer(1);
  expect(screen.getByLabelText(/looking at your application/)).toBeTruthy();
  // Hides the pending card alone, since each card has a flag of its own.
  await press('Close');
  expect(screen.queryByRole('button')).toBeNull();
  // A new outcome is shown, although the user has closed the banner before.
  await answer(2);
  await press('You are in!');
  expect(shown()[0]).toBe('More');
});
