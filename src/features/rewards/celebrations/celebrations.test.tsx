/*
 * Renders the celebration popups through `open` and checks what they show, share and close. `open`
 * picks the component from the notice's type and mounts it with a small store state, so a test
 * varies only the notice, the game info and the gender. The first test lets `ActionHandler`
 * produce the notice and the game info in the store; the others write the notice by hand. The
 * clock is faked before each test, and the `close` mock is shared by all of them.
 */
import { screen } from '@testing-library/react-native';
import type { GameInfo, Notice } from '../../../api/records';
import { ActionHandler } from '../../../services/points/ActionHandler';
import { fakeTime } from '../../../store/actions/testing';
import { State } from '../../../store/state';
import { resetStore } from '../../../store/testing';
import { RegularImage } from '../../../widgets/notices/RegularImage';
import { PointLabel } from '../../../widgets/rewards';
import { events, openOnline, press } from '../../../widgets/screen/testing';
import { AchievementCelebrationModal, NewLevelCelebration, StreakNutrition, StreakWorkout } from '.';

// Jest hoists these calls above the imports, so the celebrations load the mocks in place of the
// two platform modules.
jest.mock('../../../platform/capture');
jest.mock('../../../platform/sharePicture');

beforeEach(() => fakeTime(new Date('2026-03-10T12:00:00')));
// Puts the real timers back, so that the fake clock doesn't outlast its test.
afterEach(() => jest.useRealTimers());

/**
 * The keys are the values of `notice.type`: `open` looks the component up here, so a new kind of
 * celebration needs an entry before it can be tested.
 */
const CELEBRATIONS = {
  achievement: AchievementCelebrationModal,
  levelup: NewLevelCelebration,
  streakWorkout: StreakWorkout,
  streakNutrition: StreakNutrition,
};
/**
 * Serves as both closing callbacks in `open`, so a test sees that the popup closed, but not
 * through which of the two.
 */
const close = jest.fn();

/**
 * `info` gets the id 1 unless the notice has its own, because the notice is spread after it. The
 * gender defaults to male, which is why handwritten badges below have only `title_male` and
 * `icon_male`.
 */
const open = (notice: Partial<Notice>, gameInfo: GameInfo = {}, gender = 'male') => {
  const Celebration = CELEBRATIONS[notice.type as keyof typeof CELEBRATIONS];
  const info = { id: 1, ...notice };
  return openOnline(() => <Celebration info={info} onCloseCelebrationPopup={close} onPopupClose={close} />, {
    state: {
      appState: { selectedLanguage: 3, user: { id: 1, info: { gender } } },
      subsState: { gameInfo },
    },
  });
};
/**
 * The picture sources in the order of the tree: for a badge, the earned one comes first and the
 * next ones follow.
 */
const pictures = () => screen.UNSAFE_queryAllByType(RegularImage).map(({ props }) => props.source);

// The action runs against a freshly reset store, so its notice is the first in the list. The same
// game info is then passed to `open`, which mounts with its own state. 1 earned and 44 to go make
// 45 badges in all.
test('the first badge, as the engine tells of it, with the next four still to earn', async () => {
  resetStore({ appState: { user: { id: 1, info: { gender: 'female' } } } });
  ActionHandler.handleAction({ id: 1, quantity: 1 });
  const [notice] = State.getNotificationsList();
  await open(notice, State.getGameInfo(), 'female');
  screen.getByText('You earned 1 badge and have 44 to go');
  screen.getByText(String(notice.subTitle));
  screen.getByText(/^Next badge: ./);
  const [own, ...next] = pictures();
  expect(own).toBe(notice.icon);
  expect(next).toHaveLength(4);
  // The user is female, so the pictures of badges still to earn must be the female, disabled
  // variants.
  for (const picture of next) expect(picture).toMatch(/^badges\/\d+_f_disabled\.png$/);
});

// Pins the limit from both sides: 50 characters stay whole, while 51 are cut to the first 8 and
// three dots.
test('cuts the captions of next badges only when they are very long', async () => {
  const badge = (id: number, length: number) => ({
    id,
    title_male: 'x'.repeat(length),
    icon_male: 'a/1.png',
  });
  await open({ type: 'achievement', details: { items: [badge(1, 50), badge(2, 51)] } });
  screen.getByText('x'.repeat(50));
  screen.getByText('xxxxxxxx...');
  expect(screen.queryByText(/^Next badge/)).toBeNull();
});

test('values what led to a level at the level below the present one', async () => {
  const details = { levelText: 'Two', pointTextTitle: 'Earn 54 more', items: { 1: 3, 2: 2, 4: 1, 6: 2 } };
  // `level_id` is 4, so the actions must be valued at level 3. The title "Level Two" comes from
  // `levelText`, not from the level in the game info.
  await open({ type: 'levelup', count: 2, details }, { level_id: 4, points: 300 });
  for (const text of ['2', 'Level Two', 'Earn 54 more']) screen.getByText(text);
  // At level 3, each action earns 12 points.
  expect(screen.getAllByText(/^\d+ points$/).map(({ props }) => props.children)).toEqual([
    '24 points',
    '36 points',
    '36 points',
    '0 points',
  ]);
});

// Zero points and missing details must look the same: no label at all, rather than "+0 points".
test.each([
  ['streakWorkout', { pointText: 23 }, '+23 points'],
  ['streakNutrition', { pointText: 0 }, undefined],
  ['streakNutrition', undefined, undefined],
])('%s with %j shows %s', async (type, details, points) => {
  await open({ type, details });
  expect(screen.UNSAFE_queryAllByType(PointLabel).map(({ props }) => props.text)).toEqual(
    points ? [points] : [],
  );
});

// A notice may come without details, and the popup must still work. The shared type is the name
// expected by the analytics event, such as "Badge" for `achievement`.
test.each([
  ['achievement', 'Badge'],
  ['levelup', 'Level'],
  ['streakWorkout', 'Streak'],
])('%s without details can be shared and closed', async (type, shared) => {
  await open({ type });
  await press('Share with friends', 100);
  expect(events).toEqual([['shareprogress', { type: shared }]]);
  // Forgets earlier calls of the shared mock, so that the count below covers only the press on
  // "Close".
  close.mockClear();
  await press('Close');
  expect(close).toHaveBeenCalledTimes(1);
});
