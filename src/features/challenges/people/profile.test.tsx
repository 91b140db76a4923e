/*
 * Opens the profile page of another member against a fake service and a fixed clock, then reads
 * the rendered tree. `open` stores the reply in the shared `answer`, starts the app with a viewer
 * of the given gender, replaces fetch, goes to the page and pulls once. Since fetch reads `answer`
 * at each request, a test can change it later and pull again to get a different reply.
 */
import { screen } from '@testing-library/react-native';
import { replaceFetch } from '../../../platform/http';
import { fakeTime } from '../../../store/actions/testing';
import { Achievement } from '../../../widgets/rewards';
import { openOnline, pull, service } from '../../../widgets/screen/testing';
import { AnotherProfileScreen } from './AnotherProfileScreen';

// The fixed day makes the membership text predictable: from 1 March 2025 to 10 March 2026 is one
// year and nine days, shown as 1 year.
beforeEach(() => {
  service.reset();
  fakeTime(new Date('2026-03-10T12:00:00'));
});
afterEach(() => jest.useRealTimers());

/** The service's answer about the member. undefined: the service fails. */
let answer: object | undefined;
/**
 * Passing null for `params` opens the page without any. Leaving the argument out or passing
 * undefined would bring in the default member 204 instead.
 */
const open = async (
  record: object | undefined,
  gender = 'female',
  params: object | null = { userId: 204 },
) => {
  answer = record;
  const opened = await openOnline(() => null, {
    screens: { Profile: AnotherProfileScreen },
    state: { appState: { selectedLanguage: 3, ac: 'T', user: { id: 200, info: { gender } } } },
  });
  // Replaced only once `openOnline` has finished, so requests made while the app starts don't get
  // the member's record.
  replaceFetch(async () => (answer ? Response.json(answer) : new Response('', { status: 500 })));
  opened.go('Profile', params ?? undefined);
  await pull();
  return opened;
};
const pictures = () =>
  screen.UNSAFE_queryAllByType(Achievement).map(({ props }) => props.achievement.icon as string);
/**
 * Matches only texts made of digits alone, so "Member for 1 year" doesn't count. The children are
 * compared as they are, so the page has to render numbers and not strings.
 */
const figures = () => screen.queryAllByText(/^\d+$/).map(({ props }) => props.children);

/**
 * Badge ids come both as numbers and as strings. Level 3, three badges, and 2 + 1 for actions 5
 * and 6 each give 3, while the 40 of action 7 appears in none of the expected figures.
 */
const FULL = {
  name: 'Heba Mostafa Ali',
  createdAt: '2025-03-01T00:00:00.000Z',
  extra: { level_id: 3, badges: [1, '2', 999], actions: { 5: 2, 6: 1, 7: 40 } },
};

// The member's record is the same in both rows and only the viewer's gender differs, so the `_f`
// pictures can only come from the viewer.
test.each([
  ['female', ['badges/1_f.png', 'badges/2_f.png']],
  ['male', ['badges/1.png', 'badges/2.png']],
])('to a %s viewer the badges look like the viewer’s own', async (gender, icons) => {
  await open(FULL, gender);
  expect(screen.getByText('Heba Mostafa')).toBeTruthy();
  expect(screen.getByText('Member for 1 year')).toBeTruthy();
  expect(pictures()).toEqual(icons);
  // The unknown badge 999 is counted, although it has no picture.
  expect(figures()).toEqual([3, 3, 3]);
});

test('what the service leaves out is missing, and nothing else', async () => {
  await open({ name: 'Ali' });
  expect(screen.getByText('Ali')).toBeTruthy();
  expect(screen.queryByText(/Member for/)).toBeNull();
  expect([pictures(), figures()]).toEqual([[], [0, 0, 0]]);
});

// With `answer` undefined the second pull gets status 500. The name and both pictures from the
// first pull must survive it.
test('a reload that fails keeps what was there', async () => {
  await open(FULL);
  answer = undefined;
  await pull();
  expect([screen.queryByText('Heba Mostafa') !== null, pictures().length]).toEqual([true, 2]);
});

// The service would still answer with the full record here, so the zeros show that nothing of it
// reaches a page that was opened without a member.
test('a link that names nobody opens an empty page with a way back', async () => {
  await open(FULL, 'male', null);
  expect(figures()).toEqual([0, 0, 0]);
  expect(screen.queryByRole('header')).toBeNull();
  expect(screen.getByRole('button', { name: 'Back' })).toBeTruthy();
});
