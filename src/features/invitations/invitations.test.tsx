/*
 * Checks the invitation screen, the referral ladder behind it and the banner that leads to it. The
 * table test works on plain numbers. The others open a component with a prepared state, press its
 * buttons, and compare the texts on screen, the calls to React Native's share sheet and the
 * recorded events.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Share } from 'react-native';
import type { SubInfo } from '../../api/records';
import { provide, quietServices } from '../../runtime/services';
import { fakeTime } from '../../store/actions/testing';
import { events, openOnline, press, service, wait } from '../../widgets/screen/testing';
import { Invitation } from './Invitation';
import { InviteFriends } from './InviteFriends';
import { referralLadder, standingOn } from './ladder';

// The service and the clock are shared by all tests here, so what one test leaves behind, such as
// a fault or a passed delay, must not reach the next.
beforeEach(() => {
  service.reset();
  fakeTime();
});
// Spying again on a method that is still spied on returns the same spy with its earlier calls.
// Without the restore, toHaveBeenCalledTimes(1) would count presses of another test too.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/** Milliseconds after which another press counts. */
const DOUBLE_TAP = 500;

/**
 * Having this record is what makes the screen share a link. With undefined in its place it shares
 * a code.
 */
const MEMBER: SubInfo = { status: 1 };
const friend = (name: string) => ({ name });

/**
 * Opens a component for a user whose friends are given by name. The public key 'KEY' comes back as
 * "Ref-KEY" in the shared message.
 */
const open = (currentSubInfo: SubInfo | undefined, names: string[] = [], Tested = Invitation) =>
  openOnline(Tested, {
    others: ['Invitation'],
    state: {
      appState: {
        selectedLanguage: 3,
        user: { id: 200, public_key: 'KEY', info: {} },
        // Not replaced by the service's list, because there is no access token.
        inviteMylist: names.map(friend),
      },
      subsState: { currentSubInfo },
    },
  });

/** For each rung: "✓" if it is reached, "-" if it is locked, otherwise its progress and the missing friends. */
test.each([
  [0, '- - - -'],
  [1, '✓ 0/0 - -'],
  [3, '✓ 0.5/2 - -'],
  [5, '✓ ✓ 0/0 -'],
  [10, '✓ ✓ 0.83/1 -'],
  [11, '✓ ✓ ✓ 0/0'],
  [21, '✓ ✓ ✓ ✓'],
  [30, '✓ ✓ ✓ ✓'],
])('%i friends lead up to %s', (friends, expected) => {
  // With 3 friends the second rung misses 5 - 3 = 2 of its 4, so its share is (4 - 2) / 4 and it
  // reads "0.5/2". With 1 friend it is open, but all 4 are missing, which counts as not begun and
  // reads "0/0".
  const rungs = referralLadder.map((rung) => {
    const { isOpen, isReached, share, remaining } = standingOn(rung, friends);
    // "?" occurs in no expected row, so a rung that is reached without being full fails the test.
    if (isReached) return share === 1 && remaining === 0 ? '✓' : '?';
    return isOpen ? `${Number(share.toFixed(2))}/${remaining}` : '-';
  });
  expect(rungs.join(' ')).toBe(expected);
});

// Three friends are 2 short of the 5 that reach the second rung. The second press follows without
// the DOUBLE_TAP pause and is therefore ignored. The message's first line is cut off before the
// comparison, so its wording may change freely.
test('without a membership the user shares a code, whatever comes of it', async () => {
  const share = jest.spyOn(Share, 'share').mockRejectedValue(new Error('closed'));
  await open(undefined, ['Mona', 'Heba', 'Aya']);
  expect(screen.getByText('Only 2 to go')).toBeTruthy();
  await press('Invite a friend');
  await press('Invite a friend');
  expect(share).toHaveBeenCalledTimes(1);
  const [[{ message }, options]] = share.mock.calls as unknown as [[{ message: string }, object]];
  expect(message.split('\n').slice(1)).toEqual([
    '',
    '1: Download the app via the below link:',
    'http://localhost:4000/getapp',
    '        ',
    expect.stringMatching(/^2: /),
    'Ref-KEY ',
    '',
  ]);
  expect(options).toEqual({ subject: 'Trivona App Invitation' });
  expect(events).toEqual([]);
});

// Two friends leave two places marked "New friend", and only the first two words of a name are
// shown. Creating the link fails once and then works: the first press records just the attempt,
// the second records the attempt and the sent invitation, which makes three events.
test('a member shares a link; only a message that went out counts', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: Share.sharedAction });
  await open(MEMBER, ['Heba Mostafa Ali', 'Aya']);
  expect(screen.getAllByText('New friend')).toHaveLength(2);
  expect(screen.getByText('Heba Mostafa')).toBeTruthy();

  const { CloudMessagingManager } = quietServices();
  const generateDynamicLink = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue('LINK');
  provide({ CloudMessagingManager: { ...CloudMessagingManager, generateDynamicLink } });
  await press('Invite a friend', DOUBLE_TAP);
  expect(share).not.toHaveBeenCalled();
  await press('Invite a friend');
  expect(share).toHaveBeenCalledWith({ message: expect.stringMatching(/\nLINK$/) }, expect.anything());
  expect(events.map(([name]) => name)).toEqual(['Initiatesendinvite', 'Initiatesendinvite', 'sendinvite']);
});

// The state holds an access token but no friends, so the names can only come from the service, and
// only after the wait.
test('a newer list shows as soon as it is there', async () => {
  await openOnline(Invitation, {
    state: {
      appState: { selectedLanguage: 3, ac: service.tokenOf('member'), user: { id: 200 } },
      subsState: { currentSubInfo: MEMBER },
    },
  });
  await wait();
  expect(screen.getAllByText('New friend')).toHaveLength(2);
});

test('an answer that is no list leaves the friends who are known', async () => {
  service.fault({ path: '/api/invite/my_list', body: { data: { InviteMylist: 'none' } } });
  await open(MEMBER, ['Heba']);
  await wait();
  expect(screen.getAllByText('New friend')).toHaveLength(3);
  expect(screen.getByText('Heba')).toBeTruthy();
});

const Banner = () => <InviteFriends title="Bring them" />;

// A user without a subscription sees the banner, and pressing it both records the event and opens
// the screen. With payment_method_id 13 the banner renders nothing.
test('the banner leads there, except for lite users', async () => {
  const { shown } = await open(undefined, [], Banner);
  fireEvent.press(screen.getByText('Bring them'));
  expect(events).toEqual([['sendreferral', { type: 'Myaccount' }]]);
  expect(shown()[0]).toBe('Invitation');
  screen.unmount();
  await open({ status: 1, info: { payment_method_id: 13 } }, [], Banner);
  expect(screen.queryByText('Bring them')).toBeNull();
});
