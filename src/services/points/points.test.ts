import { API } from '../../api/API';
import type { GameInfo, Notice, UserAction } from '../../api/records';
import { dayOf } from '../../platform/dates';
import { services } from '../../runtime/services';
import { namesOf, serve, settle } from '../../store/actions/testing';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { resetStore } from '../../store/testing';
import { ActionHandler } from './ActionHandler';

const WORKOUT = 1;
const ALL_DAY_MEALS = 10;

const updateMetric = jest.fn(async () => true);
services.metrics = { ...services.metrics, updateMetric };

let calls: ReturnType<typeof serve>;

function given(gameInfo: GameInfo = {}, startupdata = {}) {
  resetStore({ subsState: { gameInfo }, appState: { startupdata } });
  API.Init();
  calls = serve({});
}
beforeEach(() => {
  given();
  updateMetric.mockClear();
});

const doIt = (...ids: number[]) =>
  ids.flatMap((id) => ActionHandler.handleAction({ id, quantity: 1 }).map((result) => result.type));
const noticesOf = () => State.getNotificationsList().map(({ type, count }) => [type, count]);

it('values actions at the level before them, and tells level, badges and notices', () => {
  given({ points: 760, level_id: 5 });
  expect(doIt(WORKOUT)).toEqual(['NEW_LEVEL', 'NEW_BADGE']);
  expect(State.getGameInfo()).toMatchObject({ points: 783, level_id: 6, badges: [21], actions: { 1: 1 } });
  expect(updateMetric).toHaveBeenCalledWith('game_points', 23);
  expect(noticesOf()).toEqual([
    ['achievement', 1],
    ['levelup', 6],
  ]);
  expect(State.getNotificationsList()[1].details).toMatchObject({
    pointTextTitle: 'فاضلك ٦٢٨ نقطة للمستوى الجاي',
    items: { 1: 1 },
  });
  doIt(WORKOUT);
  expect(State.getGameInfo().points).toBe(783 + 30);
  expect(ActionHandler.getActionPoints(WORKOUT)).toBe(30);
  expect(ActionHandler.getActionPoints(WORKOUT, true)).toBe(23);
});

it('rounds once, after the factor of the level and the quantity', () => {
  given({ points: 2000, level_id: 7 });
  const [streak] = ActionHandler.handle([{ id: 5, quantity: 2 }]);
  expect(streak).toEqual({ type: 'NEW_WORKOUT_STREAK', points: 109 });
  expect(State.getUserPoints()).toBe(2218);
});

it('grants the badges of streaks for workouts and meals together', () => {
  doIt(5);
  doIt(6);
  expect(State.getUserBadges()).toEqual([1, 2]);
  expect(State.getNotificationsList()[0]).toMatchObject({
    type: 'achievement',
    details: {
      nextBadgeTitle: 'Fast & furious',
      items: [3, 4, 5, 6].map((id) => expect.objectContaining({ id })),
    },
  });
});

it('counts what happens once only once, and grants what the service forgot', async () => {
  const FIRST_CUP = 7;
  doIt(FIRST_CUP, FIRST_CUP);
  expect(State.getGameInfo()).toMatchObject({
    points: 0,
    actions: { 7: 1 },
    actions_per_day: { [dayOf()]: { 7: 1 } },
  });
  await settle();
  expect(namesOf(calls)).toHaveLength(2);
  expect(updateMetric).not.toHaveBeenCalled();

  given({ actions: { 1: 3 }, badges: [] });
  expect(doIt(9)).toContain('NEW_BADGE');
  expect(State.getUserBadges()).toEqual(expect.arrayContaining([21, 22]));
});

it('reports a day with a workout and all meals once', async () => {
  doIt(ALL_DAY_MEALS, WORKOUT, WORKOUT);
  await settle();
  const sent = calls.map(({ body }) => (body as { actions: UserAction[] }).actions[0].id);
  expect(sent.filter((id) => id === 11)).toHaveLength(1);
  expect(State.getGameInfo().actions_per_day).toEqual({ [dayOf()]: { 1: 2, 10: 1, 11: 1 } });
  expect(State.getUserActionCount(11)).toBe(0);
});

it('goes on with tables that lack rows, at the highest level and without the service', async () => {
  serve({ 'POST /useraction/log_actions': 'no answer' });
  updateMetric.mockResolvedValueOnce(false);
  given({ points: 10_000_000, level_id: 15 });
  expect(doIt(WORKOUT, 99)).toEqual(['NEW_BADGE']);
  expect(ActionHandler.getNewLevelPoints()).toBe(0);
  expect(ActionHandler.getActionPoints(99)).toBe(0);

  given({ points: 50 }, { levels: [{ id: 2, title: 'Two', min: 51, max: 60 }], badges: [] });
  doIt(WORKOUT);
  const [notice]: Notice[] = State.getNotificationsList();
  expect(notice).toMatchObject({ type: 'levelup', details: { levelText: 'Two', pointTextTitle: '' } });

  const unpainted = {
    id: 1,
    action_id: 1,
    quantity: 1,
    title_male: 'M',
    title_female: 'F',
    category: 'Water',
  };
  given({}, { badges: [unpainted] });
  doIt(WORKOUT);
  expect(State.getNotificationsList()[0]).toMatchObject({ type: 'achievement', count: 1, icon: '' });
  await settle();
});

it('counts on from numbers that the service sends as texts, and from its empty lists', () => {
  const record = {
    points: '760',
    level_id: '5',
    badges: { 1: '21' },
    actions: { 1: '1' },
    actions_per_day: [],
  };
  given();
  root.dispatch({ type: 'SetSubs', data: { set_game_info: true, gameinfo: record as never } });
  expect(ActionHandler.getNewLevelPoints()).toBe(783 - 760);
  expect(doIt(WORKOUT)).toEqual(['NEW_LEVEL']);
  expect(JSON.parse(JSON.stringify(State.getGameInfo()))).toMatchObject({
    points: 783,
    level_id: 6,
    actions: { 1: 2 },
    actions_per_day: { [dayOf()]: { 1: 1 } },
  });
});
