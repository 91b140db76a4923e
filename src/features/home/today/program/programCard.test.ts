/*
 * Checks which card getProgramCard derives from the store, and where prepareProgram leads after a
 * match. The table cases fill the store through given and compare only the fields they name. The
 * second group replaces fetch with the test service and the navigation with a mock reset, so a
 * call of reset means that the chat was opened.
 */
import { createService } from '../../../../../service';
import type { UserInfo } from '../../../../api/records';
import { dayOf } from '../../../../platform/dates';
import { replaceFetch } from '../../../../platform/http';
import { runtime } from '../../../../runtime/values';
import { root } from '../../../../store/root';
import { resetStore } from '../../../../store/testing';
import type { StoredSlices } from '../../../../store/types';
import { prepareProgram } from './prepareProgram';
import { getProgramCard, type ProgramCard } from './programCard';

/**
 * The two pictures differ by gender, and more is spread last so that a case can add to the entry
 * or override its fields.
 */
const workout = (day: number, more: object = {}) => ({
  id: day,
  day,
  week: 1,
  title: `Day ${day}`,
  element: { image: `m${day}.png`, image_female: `f${day}.png` },
  ...more,
});
const meals = [1, 2, 3, 4, 5, 6, 7].map((day) => ({ id: day, day, week: 1 }));

interface Given {
  info?: UserInfo;
  type?: string;
  lastFollowDate?: string;
  schedule?: object[];
  /** Leaves out the meal plan. */
  isEmpty?: boolean;
}

/**
 * By default this is a premium user who has answered the questionnaire. info is spread last, so a
 * case can even set finish_wizard to undefined, which getProgramCard then reads as false.
 */
function given({ info, type = 'premium', lastFollowDate, schedule, isEmpty }: Given): void {
  // The program stands at day 2 of week 1 with only day 1 tracked. Hence the plain case shows "Day
  // 2", while a lastFollowDate of today shows "Day 1" as done. With a schedule that stops at day
  // 2, a rest day, the program counts as over.
  const sub = {
    id: 1,
    program: { id: 5, type: 1 },
    range: { follow: { day: 2, week: 1 } },
    workout: { schedule: schedule ?? [workout(1), workout(2, { is_rest: true }), workout(3)] },
    nutration: { schedule: isEmpty ? [] : meals },
    user_info: { track: [{ w: 1, d: 1 }] },
  };
  resetStore({
    appState: {
      user: { id: 1, type, info: { gender: 'female', finish_wizard: true, ...info } },
      lastFollowDate,
    },
    subsState: { subs: [sub] },
  } as unknown as StoredSlices);
}

// Each row has a name, the state, the expected fields and, if it isn't the feed, the place. The
// unfinished workout questionnaire needs both places: it guards the card in "home" but not in
// "feed".
test.each<[string, Given, Partial<ProgramCard> | undefined, string?]>([
  ['the day', {}, { kind: 'workout', title: 'Day 2', isRest: true, isDone: false, isGuarded: false }],
  ['the day just done', { lastFollowDate: dayOf() }, { title: 'Day 1', isRest: false, isDone: true }],
  ['a declined rest', { lastFollowDate: 'DISSMIS_REST_CASE' }, { isDone: true }],
  [
    'the end of the program',
    { schedule: [workout(1), workout(2, { is_rest: true })] },
    { title: undefined, isOver: true, isDone: false },
  ],
  ['a day of meals only', { schedule: [] }, { kind: 'meals', title: undefined }],
  ['nothing on a day without either', { schedule: [], isEmpty: true }, undefined],
  [
    'the prompt alone before the questionnaire',
    { schedule: [], isEmpty: true, info: { finish_wizard: undefined } },
    { isGuarded: true, kind: undefined },
  ],
  [
    'no prompt in the feed for the workouts alone',
    { info: { finishedWorkoutsWizard: false } },
    { isGuarded: false },
  ],
  ['it elsewhere', { info: { finishedWorkoutsWizard: false } }, { isGuarded: true }, 'home'],
  ['a free user the free picture', { type: 'free' }, { isFreeLook: true, hasDetails: false, isInset: false }],
])('shows %s', (_what, state, expected, place = 'feed') => {
  given(state);
  const card = getProgramCard(place, 3);
  // A card without an entry has no kind key, and toMatchObject doesn't accept a missing key for an
  // expected undefined. The spread adds the key, and a real kind overwrites it.
  if (expected) expect({ kind: undefined, ...card }).toMatchObject(expected);
  else expect(card).toBeUndefined();
});

describe('preparing the program', () => {
  const service = createService();
  const reset = jest.fn();

  beforeEach(() => {
    service.reset();
    reset.mockClear();
    replaceFetch(service.fetch);
    resetStore({ appState: { ac: service.tokenOf('free'), user: { id: 1, info: { gender: 'male' } } } });
    runtime.navigationRef = { reset } as never;
  });
  afterAll(() => {
    replaceFetch();
    runtime.navigationRef = undefined;
  });

  test('leads to the trainer once, however often it is pressed', async () => {
    // Both calls run up to their await before either match arrives. The first then holds press 1
    // while lastPress is already 2, so it returns without opening the chat.
    await Promise.all([prepareProgram(), prepareProgram()]);
    expect(reset).toHaveBeenCalledTimes(1);
    const [{ routes }] = reset.mock.calls[0];
    expect(routes).toMatchObject([{ name: 'Chat', params: { flow: 'all', profile: { info: {} } } }]);
  });

  test('a failure is told, and a later trainer leads nowhere', async () => {
    service.fault({ path: '/api/program/match', drop: true });
    await prepareProgram();
    expect(root.state.appState.global_message).toBeTruthy();
    // prepareProgram reads the trainer once, right after its own match. One that reaches the store
    // afterwards must not open the chat.
    root.dispatch({ type: 'Trainers', data: [{ id: 9, info: {} }] } as never);
    expect(reset).not.toHaveBeenCalled();
  });
});
