/*
 * Tests the challenge blocks mostly through the pages that use them, by looking for the texts a
 * reader would see. A page is opened with a given state, and the tests then check which texts and
 * roles are there. The clock is faked around each test.
 */
import { screen } from '@testing-library/react-native';
import type { ChallengeInfo } from '../../../api/records';
import { fakeTime } from '../../../store/actions/testing';
import { openOnline, press } from '../../../widgets/screen/testing';
import { AboutChallenge } from '../about/AboutChallenge';
import { challenge } from '../cards/testing';
import { PrizesInformation } from '../prizes/PrizesInformation';
import { ChallengeTaskCard } from './ChallengeTaskCard';

/**
 * The language is fixed, because the tests find things by their text. `startupdata` varies for the
 * test that depends on the country.
 */
const state = (startupdata = {}) => ({ appState: { selectedLanguage: 3 as const, startupdata } });

beforeEach(() => fakeTime(new Date('2026-03-10T09:00:00')));
// Restores the real clock, so the fake one doesn't leak into the next test.
afterEach(() => jest.useRealTimers());

/**
 * Accepts several matches, as a text may occur more than once; 'Sleep' is listed twice below.
 */
const has = (text: string) => screen.queryAllByText(text).length > 0;

// From 20 to 25 April counts as 5 days, so the last day isn't added. The empty `faq` must not
// bring up the usual questions, whereas a challenge without any info must show them.
test.each<[string, ChallengeInfo | undefined, Record<string, boolean>]>([
  [
    'all that it has',
    {
      details: { period: { from: '2022-04-20', to: '2022-04-25' }, intro: 'Lose 3 kg' },
      preparing: { intro: 'Two things', list: [{ text: 'Sleep' }, { text: 'Sleep' }] },
      awards: [{ rank: 1, award_details: { title: 'A scale' } }],
      faq: [],
    },
    {
      '5 days': true,
      'It takes 5 days': true,
      'Lose 3 kg': true,
      'Two things': true,
      Sleep: true,
      'A scale': true,
      'Rank 1': true,
      'How much is a slice of bread in the meals?': false,
    },
  ],
  [
    'nothing but a name',
    undefined,
    { '0 days': true, Prizes: false, 'How much is a slice of bread in the meals?': true },
  ],
])('the page about a joined challenge shows %s', async (_, info, texts) => {
  await openOnline(AboutChallenge, {
    params: { challengeDetails: { ...challenge('Spring', 0, 0), info } },
    state: state(),
  });
  // Comparing whole records shows every wrong text in one failure.
  expect(Object.fromEntries(Object.keys(texts).map((text) => [text, has(text)]))).toEqual(texts);
  expect(has('You are in this challenge')).toBe(true);
  expect(has('Invite')).toBe(false);
});

test('a task can be pressed until it is done', async () => {
  const action = jest.fn();
  await openOnline(() => <ChallengeTaskCard text="Upload" action={action} />, { state: state() });
  await press('Upload');
  expect(action).toHaveBeenCalledTimes(1);
  // Removes the open card, so that its button can't be found in the second half.
  screen.unmount();
  await openOnline(() => <ChallengeTaskCard text="Upload" action={action} isFinished />, { state: state() });
  expect(screen.queryByRole('button', { name: 'Upload' })).toBeNull();
});

// The country code is matched by case: 'sa' gives the same prizes as no country.
test.each([
  ['SA', ['Phase one', 'Phase two', 'Phase three'], 'First place: 3,000 Saudi riyals'],
  ['sa', ['Phase two', 'Phase three'], 'First place: 10,000 Egyptian pounds'],
  [undefined, ['Phase two', 'Phase three'], 'First place: 10,000 Egyptian pounds'],
])('the prizes in %s', async (ipcountry, phases, first) => {
  await openOnline(PrizesInformation, { state: state({ ipcountry }) });
  // The anchored pattern picks out the phase headings, and the comparison also checks their order.
  expect(screen.getAllByText(/^Phase \w+$/).map(({ props }) => props.children)).toEqual(phases);
  expect(has(first)).toBe(true);
});
