/*
 * Checks the badge page, the badge card and the points card by rendering them with a prepared
 * store. Each test opens a screen with chosen game data and, where needed, its own tables, then
 * compares the props of the rendered badges or the visible texts. Tests that pass no tables rely
 * on the built-in ones, so changes to those tables can change the expected numbers here.
 */
import { act, screen } from '@testing-library/react-native';
import type { GameInfo, StartupData } from '../../../api/records';
import '../../../services/points/ActionHandler';
import { State } from '../../../store/state';
import { contrastOn, READABLE } from '../../../ui/testing';
import { Achievement } from '../../../widgets/rewards';
import { openScreen } from '../../../widgets/screen/testing';
import { UserPoints } from '../UserPoints';
import { Achievements } from './Achievements';
import { AchievementsCard } from './AchievementsCard';

/**
 * Wraps the card so that it can be opened like a screen, without navigation props.
 */
const CARD = () => <AchievementsCard onPress={() => undefined} />;

/**
 * The user is female in every test, which is why the expected pictures end in _f and the titles
 * are the female ones. Leaving out the game data stands for a new user.
 */
const open = (Tested: typeof CARD | typeof Achievements, gameInfo?: GameInfo, startupdata?: StartupData) =>
  openScreen(Tested, {
    state: {
      appState: { selectedLanguage: 3, user: { id: 1, info: { gender: 'female' } }, startupdata },
      subsState: { gameInfo },
    },
  });
/**
 * Reads what was handed to each badge component, in render order, so the tests don't depend on how
 * a badge is drawn.
 */
const tiles = () => screen.UNSAFE_queryAllByType(Achievement).map(({ props }) => props.achievement);
const icons = () => tiles().map(({ icon }) => icon);

test('a new user sees every badge grey, by category, in her own words', () => {
  open(Achievements);
  const groups = ['Workouts', 'Meals', 'Water', 'Streaks'];
  expect(screen.getAllByText(/^(Workouts|Meals|Water|Streaks)$/).map(({ props }) => props.children)).toEqual(
    groups,
  );
  // Also shows that each badge of the built-in table falls into a known category, as long as the
  // table holds this many.
  expect(tiles()).toHaveLength(45);
  expect(tiles().some(({ active }) => active)).toBe(false);
  expect(tiles()[0]).toMatchObject({ text: 'New Fighter', icon: 'badges/21_f_disabled.png' });
  expect(contrastOn('white', screen.getByText('New Fighter'))).toBeGreaterThan(READABLE);
});

test('leaves out categories that it does not know, and those without badges', () => {
  const badge = {
    title_male: 'M',
    title_female: 'T',
    icon_male: 'a.b/2.png',
    icon_female: 'a.b/1.png',
    action_id: [1],
    quantity: 1,
  };
  // The two rows differ only in id and in the case of the category, so the case alone decides
  // which one is shown.
  const badges = [
    { ...badge, id: 1, category: 'Water' },
    { ...badge, id: 2, category: 'water' },
  ];
  // The earned id 99 has no row in this table and must not add a badge.
  open(Achievements, { badges: [1, 99] }, { badges });
  expect(tiles()).toEqual([{ id: 1, text: 'T', icon: 'a.b/1.png', active: true }]);
  expect(screen.queryByText('Workouts')).toBeNull();
});

test('the card begins with what was earned, in that order, and follows it', () => {
  const { store } = open(CARD, { badges: [22, 99, 3] });
  // Two earned badges leave four of the six places. Badge 3 is skipped here because it already
  // stands among the earned ones.
  const grey = [1, 2, 4, 5].map((id) => `badges/${id}_f_disabled.png`);
  expect(icons()).toEqual(['badges/22_f.png', 'badges/3_f.png', ...grey]);
  // Eight earned badges are more than the card holds, so only the first six remain and no grey one
  // is left.
  const badges = [8, 7, 6, 5, 4, 3, 2, 1];
  act(() => void store.dispatch({ type: 'SET_GAME_INFO', gameInfo: { badges } }));
  expect(icons()).toEqual([8, 7, 6, 5, 4, 3].map((id) => `badges/${id}_f.png`));
});

test.each([
  [undefined, undefined, ['Level One', 'You have 0 points', '51 more points to the next level'], 0],
  [
    { points: 120, level_id: 3 },
    undefined,
    ['Level Three', 'You have 120 points', '85 more points to the next level'],
    59,
  ],
  // There is no level after the highest one.
  [{ points: 142501, level_id: 15 }, undefined, ['Level Fifteen', 'You have 142,501 points'], 1],
  [{ points: 70, level_id: 2 }, { levels: [] }, ['Level', 'You have 70 points'], 0],
])('with %j and the tables %j the points card says %j', (gameInfo, startupdata, texts, share) => {
  // The cast is needed because the memoised card has a different type from the two components that
  // the helper accepts.
  open(UserPoints as never, gameInfo, startupdata);
  expect(State.getUserPoints()).toBe(gameInfo?.points ?? 0);
  // The pattern finds the title and both lines about points, so an unexpected line about the next
  // level would fail the comparison too.
  expect(screen.getAllByText(/Level|points/).map(({ props }) => props.children)).toEqual(texts);
  expect(screen.getByRole('progressbar').props['aria-valuenow']).toBe(share);
});

// The empty table wins over the earned badge 21: without a row there is nothing to draw.
test('a table without badges has no card, and a way back from their page', () => {
  open(CARD, { badges: [21] }, { badges: [] });
  expect(screen.queryByText('Badges')).toBeNull();
  open(Achievements, { badges: [21] }, { badges: [] });
  // Needs no expect, since the query throws when there is no such button.
  screen.getByRole('button', { name: 'Back' });
});
