/*
 * Checks which message is chosen for the day and for a highlight, with its picture and words.
 * `given` fills the store, and the clock and the memory of drawn variants are set anew before each
 * test, because both decide the variant. Random draws are mocked where they matter. Expected
 * pictures are written out as numbers, while expected words are looked up by the same translation
 * keys as in the code.
 */
import type { GameInfo } from '../../../api/records';
import { Dict, dynamicKey, translate } from '../../../i18n';
import { date, dayOf } from '../../../platform/dates';
import { runtime } from '../../../runtime/values';
import { State } from '../../../store/state';
import { resetStore } from '../../../store/testing';
import { IMAGES } from '../../../ui/assets';
import { getGlobalSmartMessage, getHighlightSmartMessage } from '.';

/**
 * Resets the store to one user with one program of two workouts, who is on day 1. Only that day
 * can be a rest day. The memory of drawn variants lies in `runtime` and outlives this call.
 */
function given(gameInfo: GameInfo | undefined, { gender = 'male', isRest = false } = {}) {
  const workouts = [1, 2].map((day) => ({
    id: day,
    day,
    week: 1,
    is_rest: isRest && day === 1,
    sections: [],
  }));
  const workout = { schedule: workouts };
  const follow = { day: 1, week: 1 };
  const sub = { id: 7, program_id: 203, program: { type: 1 }, range: { follow }, workout };
  resetStore({ appState: { user: { info: { gender } } }, subsState: { subs: [sub], gameInfo } });
}

/** The record of `before` active days in a row up to yesterday, and of what was done today. */
const days = (before: number, today?: Record<string, number>) => ({
  ...Object.fromEntries(
    Array.from({ length: before }, (_, index) => [dayOf(date().subtract(index + 1, 'day')), { 1: 1 }]),
  ),
  ...(today && { [dayOf()]: today }),
});

/**
 * Looks the words up as the code does, so comparing with it proves the right key but not that the
 * key has words.
 */
const text = (key: string) => translate(dynamicKey(`smartmessages.${key}`), true);

beforeEach(() => {
  runtime.smartMessagesIndex = {};
  // Months count from 0, so this is 5 March, ten minutes before midnight. The rest day test moves
  // on to the next day from here.
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 23, 50) });
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe("the day's message", () => {
  const NOTHING = undefined;
  // Columns: points, active days before today, today's actions, key, and the pictures for men and
  // women. The variant is the number of recorded days, today included if it has a record, modulo
  // 14: 15 days give 1, 11 and today give 12, 13 and today give 0. Action 11 stands for the whole
  // day only with a count above 0. With 0 points the record of days plays no part.
  it.each([
    ['no points', 0, 3, { 1: 1 }, 'newnoactions.0', '84', '84'],
    ['nothing ever', 5, 0, NOTHING, 'todaynoactions.0', '20', '21'],
    ['something for the first time', 5, 0, { 1: 1 }, 'todaywithactions.1', '66', '66'],
    ['nothing today', 5, 15, NOTHING, 'todaynoactions.1', '22', '22'],
    ['something today', 5, 11, { 1: 1 }, 'todaywithactions.12', '30', '43'],
    ['everything today', 5, 14, { 11: 1 }, 'fulldayactions.1', '16', '16'],
    ['not everything', 5, 13, { 1: 1, 11: 0 }, 'todaywithactions.0', '79', '79'],
  ] as const)('after %s', (_name, points, before, today, key, ofMen, ofWomen) => {
    for (const [gender, icon] of Object.entries({ male: ofMen, female: ofWomen })) {
      given({ points, actions_per_day: days(before, today) }, { gender });
      expect(getGlobalSmartMessage()).toEqual({ icon, message: text(key) });
    }
    // Two empty texts would be equal above, so the words themselves are checked too.
    expect(text(key)).not.toBe('');
  });

  it('takes a missing record for nobody new', () => {
    given(undefined);
    expect(getGlobalSmartMessage().message).toBe(text('todaynoactions.0'));
  });

  it('speaks of the rest on a rest day, in the same words until midnight, but not to a newcomer', () => {
    // Of the two rest variants, 0.9 draws number 1 and 0 draws number 0.
    const draw = jest.spyOn(Math, 'random').mockReturnValue(0.9);
    given({ points: 5 }, { isRest: true });
    expect(getGlobalSmartMessage()).toEqual({ icon: '31', message: text('restday.1') });
    draw.mockReturnValue(0);
    // Even a day with everything done stays a rest day. A new draw would now give picture 74, so
    // 31 shows that the first one was remembered.
    given({ points: 10, actions_per_day: days(2, { 11: 1 }) }, { isRest: true });
    expect(getGlobalSmartMessage().icon).toBe('31');
    jest.setSystemTime(new Date(2026, 2, 6, 0, 1));
    expect(getGlobalSmartMessage().icon).toBe('74');
    // It is still a rest day, but 0 points are checked first.
    given({ points: 0 }, { isRest: true });
    expect(getGlobalSmartMessage().message).toBe(text('newnoactions.0'));
  });
});

test("from the day after the program's last workout, the day's message says that it is complete", () => {
  given({ points: 5, actions_per_day: days(2) }, { isRest: true });
  const [sub] = State.getSubs();
  // Marks the workout of day 2, the last in the schedule, as done. The completion message then
  // comes before that of the rest day.
  sub.user_info = { track: [{ d: 2, w: 1 }] };
  expect(getGlobalSmartMessage()).toEqual({
    icon: '7',
    message: translate('workout.program.finished.title', true),
  });
  // If the last workout was followed today, the program doesn't count as over yet. The two
  // recorded days then give variant 2.
  sub.workout = { ...sub.workout, lastFollowDate: dayOf() };
  expect(getGlobalSmartMessage().message).toBe(text('todaynoactions.2'));
});

test('a highlight is drawn once a day for each metric, result and kind of period', () => {
  given({ points: 5 });
  const draw = jest.spyOn(Dict, 'getRandomInt').mockReturnValue(2);
  expect(getHighlightSmartMessage('steps', false, 'negative')).toEqual({
    icon: '20',
    message: text('compare.negative.steps.2'),
  });
  // A new draw would now give picture 4. The next call still gets 20, since metric, kind of period
  // and result are the same.
  draw.mockReturnValue(1);
  expect(getHighlightSmartMessage('steps', false, 'negative').icon).toBe('20');
  expect(getHighlightSmartMessage('steps', true, 'negative').icon).toBe('4');
  // The defaults are no previous period and a positive result, which makes a third key for the
  // memory.
  expect(getHighlightSmartMessage('steps').icon).toBe('79');
  // Four calls but three draws, each among the five variants of its kind.
  expect(draw.mock.calls).toEqual([[5], [5], [5]]);
});

test('every variant has its words and a picture', () => {
  given({ points: 5 });
  const results = ['positive', 'negative', 'neutral', 'default'] as const;
  const metrics = ['steps', 'workouts', 'nutrition', 'water', 'weight', 'fat'] as const;
  // The bound passed to the mocked draw tells how many variants a kind has, so the test needs no
  // access to the picture lists.
  const draw = jest.spyOn(Dict, 'getRandomInt');
  let count = 0;
  for (const metric of metrics)
    for (const result of results) {
      draw.mockReturnValue(0);
      getHighlightSmartMessage(metric, false, result);
      const variants = draw.mock.lastCall?.[0] ?? 0;
      for (let variant = 0; variant < variants; variant += 1) {
        // Without emptying the memory, the variant drawn first would come back each time and the
        // others would go unchecked.
        runtime.smartMessagesIndex = {};
        draw.mockReturnValue(variant);
        const { icon, message } = getHighlightSmartMessage(metric, false, result);
        expect(message).not.toBe('');
        expect(IMAGES.smartMessages[Number(icon) as 1]).toBeDefined();
        count += 1;
      }
    }
  // 6 default, 31 positive, 27 negative and 26 neutral variants. The sum also fails if a draw is
  // skipped and the inner loop runs too few times.
  expect(count).toBe(90);
});
