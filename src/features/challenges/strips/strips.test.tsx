/*
 * Tests which challenges the strips show and where a press leads, for the home, the More tab and
 * the Ramadan season. `open` renders a strip with the given challenge lists in the store and
 * registers the screens it can lead to. Each test then reads the current page from `shown` and the
 * logged analytics from `events`. The clock stands at `NOW`, on which the challenges' periods and
 * the countdown depend.
 */
import { screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { fakeTime } from '../../../store/actions/testing';
import type { StoredSlices } from '../../../store/types';
import { events, openOnline, press, service } from '../../../widgets/screen/testing';
import { ChallengesStrip } from '../../profile/more/ChallengesStrip';
import { challenge, challengesState, NOW } from '../cards/testing';
import { ActiveChallenges } from './ActiveChallenges';
import { JoinRamadanChallengeCard } from './JoinRamadanChallengeCard';

beforeEach(() => {
  service.reset();
  fakeTime(NOW);
});
afterEach(() => jest.useRealTimers());

/**
 * `appState` is spread last, so a test can add to the signed-in member's state or override it, as
 * the season's tests do with `startupdata`.
 */
const open = (Strip: () => ReactNode, lists: Parameters<typeof challengesState>[0], appState = {}) =>
  openOnline(Strip, {
    others: ['ChallengeAccepted', 'ChallengeDetails', 'FeedsNavigator', 'More'],
    state: {
      ...challengesState(lists),
      appState: { selectedLanguage: 3, ac: service.tokenOf('member'), ...appState },
    } as StoredSlices,
  });

/**
 * The numbers place the start and the end relative to `NOW`: this one has begun and goes on, while
 * both ends of the next one have passed.
 */
const running = challenge('Runs', -3, 3);
const over = challenge('Over', -9, -1);
/**
 * Matches whatever progress was worked out. These tests check that it is handed on, not what it
 * contains.
 */
const progress = expect.any(Object);

describe('the home', () => {
  // The status decides: 2 leads to the members' page and includes the progress, 1 leads to the
  // description without it.
  test.each([
    ['accepted in', 2, ['ChallengeAccepted', { challengeDetails: running, progress }]],
    ['yet to be let into', 1, ['ChallengeDetails', { challengeDetails: running }]],
  ])('leads to the challenge that the user is %s', async (_, status, page) => {
    const { shown } = await open(ActiveChallenges, { joined: [over, running], status });
    expect(screen.queryByText('Over')).toBeNull();
    await press('Runs');
    expect(shown()).toEqual(page);
    // The order matters too. `ActiveChallenges` sends only the second event, so the first is
    // logged before the card's `onPress` runs.
    expect(events).toEqual([['challenge_viewinfo'], ['challenge_home_section']]);
  });

  test('has no strip for what is over', async () => {
    // The offered challenge hasn't begun and the joined one has ended, so neither is current and
    // the heading goes as well.
    await open(ActiveChallenges, { joined: [over], offered: [challenge('New', 3, 9)] });
    expect(screen.queryByText('Current challenge')).toBeNull();
  });
});

describe('the More tab', () => {
  test.each([
    ['Over', 'ChallengeAccepted', over],
    ['New', 'ChallengeDetails', challenge('New', 3, 9)],
  ])('leads to "%s"', async (name, page, challengeDetails) => {
    const { shown } = await open(() => <ChallengesStrip />, {
      joined: [over],
      offered: [challenge('New', 3, 9)],
    });
    await press(name);
    // The screen is nested in `FeedsNavigator`, and the progress is there for both pages, unlike
    // on the home.
    expect(shown()).toEqual(['FeedsNavigator', { screen: page, params: { challengeDetails, progress } }]);
    expect(events).toEqual([['challenge_viewinfo'], ['challenge_setting_section']]);
  });

  test('shows nothing without a challenge', async () => {
    await open(() => <ChallengesStrip />, {});
    expect(screen.queryByText('Challenges')).toBeNull();
  });
});

describe('the season', () => {
  const INVITATION = 'Ramadan challenge';
  const offered = [challenge('New', 3, 9)];
  // Called without a date it leaves `ramadanStartDate` undefined, as before the date is known.
  const season = (ramadanStartDate?: string) => ({ startupdata: { ramadanStartDate } });

  test('invites until it begins, and counts the days', async () => {
    // The start lies ten days after `NOW`, hence the text below.
    const { shown } = await open(JoinRamadanChallengeCard, { offered }, season('2026-03-20'));
    expect(screen.getByText('10 days left')).toBeTruthy();
    await press(INVITATION);
    expect(shown()[0]).toBe('More');
    expect(events).toEqual([['checkramadansettings', { type: 'bootcamp' }]]);
  });

  // Each case ends at a different point or for a different reason: the first two at the check of
  // the date, the third at the lack of challenges, the last at the cards. Only that one has "Runs"
  // in its lists, so its name tells whether cards are shown.
  test.each([
    ['on its first day', { offered }, season('2026-03-10'), false],
    ['that has no date', { offered }, season(), false],
    ['without any challenge', {}, season('2026-03-20'), false],
    ['for who has joined', { joined: [running] }, season('2026-03-20'), true],
  ])('doesn’t invite %s', async (_, lists, appState, hasCards) => {
    await open(JoinRamadanChallengeCard, lists, appState);
    expect(screen.queryByText(INVITATION)).toBeNull();
    expect(screen.queryByText('Runs') !== null).toBe(hasCards);
  });
});
