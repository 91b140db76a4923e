/*
 * Covers the pure helpers of `phases.ts` first, then the whole page as users in different
 * situations see it. The page tests go through `open`, which turns a few flags into route params
 * and store state, and then look for the texts on the screen. `shown` tells where the page has
 * navigated to.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ProgramOverview } from '../../../api/records';
import { openOnline } from '../../../widgets/screen/testing';
import { ProgramDetailsV2 } from './ProgramDetailsV2';
import { shortened, splitAtPercentage, statusOf } from './phases';

// In week 5 with phases of 4 weeks, the one up to week 8 runs because 5 > 8 - 4. In week 4 the
// first phase still runs, as it is over only once the week is greater than `toWeek`.
test('tells which phases are over', () => {
  expect([4, 8, 12].map((toWeek) => statusOf({ toWeek }, 4, 5))).toEqual(['success', 'active', 'locked']);
  expect([4, 8].map((toWeek) => statusOf({ toWeek }, 4, 4))).toEqual(['active', 'locked']);
});

// Exactly 20 characters stay whole, and the 21st brings the cut. The split stops at the first
// match, so "3%" stays in the last part, and a number without a percent sign doesn't count.
test('cuts what is longer than 20 signs, and finds the first percentage', () => {
  expect([shortened('x'.repeat(20)), shortened('x'.repeat(21))]).toEqual([
    'x'.repeat(20),
    `${'x'.repeat(20)}...`,
  ]);
  expect(splitAtPercentage('Lose 5.5% fat, gain 3%')).toEqual(['Lose ', '5.5%', ' fat, gain 3%']);
  expect(splitAtPercentage('100 steps')).toEqual(['100 steps', '', '']);
  expect(splitAtPercentage(undefined)).toEqual(['', '', '']);
});

/**
 * Holds the edge cases on purpose: `toString` is a goal without a text of its own but a name that
 * every plain object inherits, the second phase is short and has no achievements, and the list of
 * questions is empty but present.
 */
const OVERVIEW: ProgramOverview = {
  goals_icons: ['buildMuscle', 'toString', 'fatlose'],
  phases_duration: 1,
  phases: [
    {
      title: 'Start',
      toWeek: 1,
      description: 'You learn how every exercise works',
      achievements: [{ text: '5% less fat' }],
    },
    { title: 'End', toWeek: 2, description: 'Short' },
  ],
  Faqs: [],
};

interface Who {
  isMember?: boolean;
  overview?: ProgramOverview;
  fromTooltip?: boolean;
  isIntro?: boolean;
}

// `nextTick` and `setImmediate` stay real, so asynchronous work that waits for them can still
// finish while the other timers stand still.
beforeEach(() => void jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

/**
 * The followed and the matched program differ only in name, so the name on the page reveals which
 * one was read.
 */
function open({ isMember = true, overview, fromTooltip, isIntro }: Who) {
  const info = isIntro ? { type: 'orientation' } : {};
  const program = { id: 1, name: 'Lean start', info, overview };
  return openOnline(ProgramDetailsV2, {
    params: fromTooltip ? { fromTooltip } : undefined,
    state: {
      appState: {
        selectedLanguage: 3,
        premiumProgram: { ...program, name: 'Matched' },
        user: { info: { orient_status: 'new' } },
      },
      subsState: { currentSubInfo: { status: isMember ? 1 : 0 }, subs: [{ id: 7, program }] } as never,
    },
  });
}
/**
 * Matches the whole text of an element, and throws when several elements have that text.
 */
const has = (text: string) => screen.queryByText(text) !== null;

test('a member who comes from the first workout goes on to the workouts', async () => {
  const { shown } = await open({ overview: OVERVIEW, fromTooltip: true });
  expect(['Lean start', 'Build muscle', 'Burn fat', 'Frequently asked questions'].map(has)).toEqual([
    true,
    true,
    true,
    true,
  ]);
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: "Let's start" }));
  expect(shown()).toEqual(['Tabbed', { goTo: 'WorkoutsNavigator' }]);
});

// The first description is longer than 20 characters, so it starts cut to "You learn how every
// ..." with the space as its 20th character. `getByRole` fails on more than one match, so a single
// "Read more" also proves that the short phase has no button.
test('a phase opens and closes; a short one without a result has nothing to open', async () => {
  await open({ overview: OVERVIEW });
  expect(has("Let's start")).toBe(false);
  expect(screen.getAllByText('1 week')).toHaveLength(2);
  fireEvent.press(screen.getByRole('button', { name: 'Read more' }));
  expect(['You learn how every exercise works', 'By the end of this phase'].map(has)).toEqual([true, true]);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(has('You learn how every ...')).toBe(true);
});

// Coming from the tooltip isn't enough for the button: this user is no member. The sections that
// need the overview disappear, while the stories remain.
test('without details of the program the page still says why to begin', async () => {
  await open({ isMember: false, fromTooltip: true });
  expect(
    [
      'Matched',
      'Why it fits you',
      'Before and after',
      'What it does for you',
      'Program details',
      'Frequently asked questions',
      "Let's start",
    ].map(has),
  ).toEqual([true, true, true, false, false, false, false]);
});

// The same overview as for a member in a later week, so the phases are missing because of the
// orientation type and not for lack of data.
test('the intro week has no phases yet', async () => {
  await open({ overview: OVERVIEW, isIntro: true });
  expect(['Build muscle', 'Program details'].map(has)).toEqual([true, false]);
});
