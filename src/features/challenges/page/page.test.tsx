/*
 * Tests the challenge page as a whole, from a press on a button to the requests sent, the events
 * recorded and the route shown. Each test calls open(), which builds the stored state for one kind
 * of user and challenge and mounts ChallengeDetails on a stack of routes. The clock is fake and is
 * moved on with wait(), so the popups and the delay before navigation take no real time. A test
 * that opens a second page unmounts the first, so that queries on screen find only the new one.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Share } from 'react-native';
import type { ChallengeInfo } from '../../../api/records';
import { fakeTime } from '../../../store/actions/testing';
import type { StoredSlices } from '../../../store/types';
import { events, openOnline, press, sent, service, wait } from '../../../widgets/screen/testing';
import { challenge, challengesState } from '../cards/testing';
import { ChallengeDetails } from './ChallengeDetails';

// A string in place of the component makes it a host element named 'Video', which the last test
// can look up by type.
jest.mock('../../../platform/Video', () => ({ Video: 'Video' }));

const JOIN = '/api/challenge/subscribe/c-2';
const LEAVE = '/api/challenge/unsubscribe/c-2';
/**
 * The two partners differ on this page: the first is asked questions before joining, the second
 * joins directly but sees no date and no invitation.
 */
const OPERATOR = { specialUser: true, entity_id: 'VELTO202308' };
const BANK = { specialUser: true, entity_id: 'PalmoraChallenge1' };

beforeEach(() => {
  // All dates below count from this day: from = 5 is 15 March, and to = 30 is 9 April. The hour
  // matters too, for the test that waits until midnight.
  fakeTime(new Date('2026-03-10T09:00:00'));
  service.reset();
});
afterEach(() => jest.useRealTimers());

interface Given {
  /** Days from today. */
  from?: number;
  /**
   * Also days from today; a negative number lies in the past.
   */
  to?: number;
  info?: ChallengeInfo;
  user?: object;
  isIn?: boolean;
  /**
   * State of the membership, used only together with isIn: in the cases below 1 is an application
   * under review and 3 a refusal.
   */
  status?: number;
  params?: object;
  routes?: string[];
}

/** Opens the page of a challenge, by default for a user without a membership. */
function open({ from = 5, to = 30, info, user, isIn, status, params, routes }: Given = {}) {
  // The given info is spread last, so a test can override the defaults, for example with
  // allow_free: false.
  const one = challenge('c-2', from, to, { allow_free: true, terms: 'Be fair', ...info });
  // The same challenge goes into either the joined or the offered list, never both. That alone
  // decides whether the user starts as a member.
  const lists = isIn ? { joined: [one], status } : { offered: [one] };
  const state: StoredSlices = {
    ...challengesState(lists),
    appState: {
      ac: service.tokenOf('free'),
      selectedLanguage: 3,
      user: { id: 200, info: { name: 'Sara', ...user } },
    },
  };
  return openOnline(ChallengeDetails, {
    routes,
    params: { challengeDetails: one, ...params },
    others: ['ChallengeAccepted', 'VeltoChallengeQuestions', 'PrizesInformation'],
    state,
  });
}

const has = (text: string) => screen.queryAllByText(text).length > 0;
const JOIN_TEXT = 'Join the challenge';

/** Presses the upper one of two buttons. */
async function join(): Promise<void> {
  // The page has two join buttons with the same name while the user isn't in. The first in the
  // tree is the upper one, which is why the event carries 'upper_button'.
  fireEvent.press(screen.getAllByRole('button', { name: JOIN_TEXT })[0]);
  await wait();
}

const IN_REVIEW = "You're signed up. We're looking at your answers";

test.each<[string, Given, string, string | undefined]>([
  ['a running challenge leads on to its home', { from: -2 }, 'You are in', 'ChallengeAccepted'],
  ['one to come stays on the page', {}, 'You are in', 'Tested'],
  ["a partner's review comes first", { from: -2, user: BANK }, IN_REVIEW, 'Tested'],
])('joining: %s', async (_, given, title, end) => {
  // Only the partner's case has a user. Its answer carries status 1, so the membership is under
  // review and the page must stay although the challenge runs.
  if (given.user)
    service.fault({
      path: JOIN,
      status: 200,
      body: { status: true, item: { id: 1, group_id: 'c-2', status: 1 } },
    });
  const { shown } = await open(given);
  await join();
  expect(events).toContainEqual(['challenge_join', { loc: 'upper_button' }]);
  expect(has(title)).toBe(true);
  expect(has('You are in')).toBe(title === 'You are in');
  expect(has(JOIN_TEXT)).toBe(false);
  // Checks both sides of the delay: after 1000 ms the page is still there, and after 3200 ms in
  // all the running challenge has been replaced by its home.
  await wait(1000);
  expect(shown()[0]).toBe('Tested');
  await wait(2200);
  expect(shown()[0]).toBe(end);
  expect(has('You are in')).toBe(false);
});

test('a join that fails leaves the button as it was; the next one counts', async () => {
  // Only the first request is dropped. The failure is told in a dialog, which has to be closed
  // with OK before the second attempt.
  service.fault({ path: JOIN, drop: true, times: 1 });
  await open();
  await join();
  expect(has('You are in')).toBe(false);
  await press('OK', 500);
  await join();
  expect(has('You are in')).toBe(true);
});

test('the congratulation takes nobody along who has gone elsewhere meanwhile', async () => {
  const { go, shown } = await open({ from: -2 });
  await join();
  // Leaves while the congratulation still shows. The timer fires later, but finishJoin then finds
  // the page out of focus and doesn't navigate.
  go('Settings');
  await wait(4000);
  expect(shown()[0]).toBe('Settings');
});

test('who may join: the operator asks first, and others need a membership or an open challenge', async () => {
  const { shown } = await open({ user: OPERATOR });
  await join();
  // Nothing may be sent before the questions: the press only opens the popup, and Start leads to
  // the next route with the challenge.
  expect(sent()).toEqual([]);
  await press('Start');
  const [route, params] = shown();
  expect([route, params]).toEqual([
    'VeltoChallengeQuestions',
    { challengeDetails: expect.objectContaining({ id: 'c-2' }) },
  ]);

  screen.unmount();
  await open({ info: { allow_free: false } });
  await join();
  expect(sent()).toEqual([]);
  expect(has('This is for members only.')).toBe(true);
});

test.each<[string, Given, Record<string, boolean>]>([
  ['a user who may join', {}, { [JOIN_TEXT]: true, 'Starts 15 March': true, Invite: true }],
  [
    "the bank's people",
    { user: BANK },
    { [JOIN_TEXT]: true, 'Starts 15 March': false, Invite: false, 'Better with friends': false },
  ],
  [
    'a running one',
    { from: -1 },
    { 'You can join a running challenge in its first three days': true, 'Until 9 April': true },
  ],
  ['a member of it', { isIn: true }, { 'You are in this challenge': true, [JOIN_TEXT]: false }],
  [
    'an application',
    { isIn: true, status: 1, user: OPERATOR },
    { 'You are in this challenge': false, "You're signed up. We're looking at your answers": true },
  ],
  [
    'a refusal',
    { isIn: true, status: 3, user: OPERATOR },
    { 'You are in this challenge': false, [JOIN_TEXT]: false },
  ],
  ['one that is over', { isIn: true, from: -9, to: -1 }, { [JOIN_TEXT]: true }],
])('what the page shows to %s', async (_, given, texts) => {
  await open(given);
  // Looks up each listed text and compares the whole record at once, so a failure shows every text
  // that differs.
  expect(Object.fromEntries(Object.keys(texts).map((text) => [text, has(text)]))).toEqual(texts);
});

test('a challenge that begins at midnight tells so on the open page', async () => {
  await open({ from: 1 });
  expect(has('Starts 11 March')).toBe(true);
  // From 09:00 to midnight is 15 hours; the extra 10 ms carry the clock just past it, into the
  // first day of the challenge.
  await wait(15 * 60 * 60 * 1000 + 10);
  expect(has('Starts 11 March')).toBe(false);
  expect(has('Until 9 April')).toBe(true);
});

test('leaving asks first, and ends on the tabs once the service has confirmed it', async () => {
  // The first attempt is refused, so the stack must keep its three routes; only the confirmed
  // second one ends on the tabs.
  service.fault({ path: LEAVE, status: 400, times: 1 });
  const { stack } = await open({ isIn: true });
  // The same text is pressed twice: first the row in the options sheet, then the button in the
  // popup that asks.
  const leave = async () => {
    await press('Challenge options');
    await press('Leave the challenge', 500);
    await press('Leave the challenge', 500);
  };
  await leave();
  expect(stack()).toHaveLength(3);
  await press('OK', 500);
  service.fault({ path: LEAVE, status: 200, body: { status: true } });
  await leave();
  expect(stack()).toEqual(['Tabbed']);

  screen.unmount();
  await open({ isIn: true, user: OPERATOR });
  expect(screen.queryByRole('button', { name: 'Challenge options' })).toBeNull();
});

test('the way out also leaves the questions below; without a challenge there is one, too', async () => {
  // With fromBanner the page goes back two steps, so Tested and the questions below it both go and
  // Settings is on top.
  const routes = ['Tabbed', 'Settings', 'VeltoChallengeQuestions', 'Tested'];
  const { stack } = await open({ routes, params: { fromBanner: true } });
  await press('Close');
  expect(events).toEqual([['challenge_landing_page_close']]);
  expect(stack()).toEqual(['Tabbed', 'Settings']);

  screen.unmount();
  const missing = await open({ params: { challengeDetails: undefined } });
  await press('Back');
  expect(missing.stack()).toEqual(['Tabbed', 'Day']);
});

test('friends get the same invitation from both buttons', async () => {
  // Rejects as if the user had closed the dialog, so the test also shows that a cancelled share
  // does no harm to the next one.
  const share = jest.spyOn(Share, 'share').mockRejectedValue(new Error('closed'));
  await open();
  // Waits, because two quick presses would count as one.
  await press('Invite', 500);
  await press('Better with friends');
  expect(events).toEqual([
    ['challenge_invite', { type: 'small_button' }],
    ['challenge_invite', { type: 'banner' }],
  ]);
  const [[{ message }, options]] = share.mock.calls as unknown as [[{ message: string }, object]];
  expect(message.split('\n')[2]).toBe('http://localhost:4000/getapp');
  expect(options).toEqual({ subject: 'Trivona App Invitation' });
  expect(share).toHaveBeenCalledTimes(2);
});

test('the public figure has a video, and prizes that need explaining', async () => {
  const awards = [{ rank: 1, award_details: { title: 'A day with the champion' } }];
  const { shown } = await open({ info: { challenge_key: 'h_challenge', awards } });
  await press('More about the prizes');
  expect(shown()[0]).toBe('PrizesInformation');
  expect(events).toEqual([['challenge_gift_know_more']]);

  screen.unmount();
  await open({ info: { challenge_key: 'h_challenge', awards } });
  // The longer wait lets the video open before it is looked up.
  await press('Meet the champion behind the challenge', 600);
  expect(screen.UNSAFE_queryByType('Video' as never)).toBeTruthy();
});
