/*
 * Tests the two program pages, one for members and one for free users, on a store filled per test.
 * A shared helper opens either page with a described user, and another reduces a list of texts to
 * those on the screen. Most checks compare that reduced list with the expected one, which proves
 * presence and absence at once. Tests that open a page twice unmount the first one in between.
 */
import { screen } from '@testing-library/react-native';
import type { Program, UserInfo } from '../../../api/records';
import { events, openOnline, press } from '../../../widgets/screen/testing';
import { NewFreeProgramDetails } from '../free/NewFreeProgramDetails';
import { NewProgramDetails } from './NewProgramDetails';

/**
 * Some values are untidy on purpose of the checks: the name and a goal carry spaces, and the tags
 * and goals have empty entries. The tests look for "Lean start", "Lose fat" and "Home, Fitness",
 * so the pages have to trim and skip.
 */
const PROGRAM: Program = {
  id: 1,
  name: 'Lean start ',
  journey: {
    tags: ['Home', '', null, 'Fitness'],
    desc: 'Twelve weeks',
    metrics: [{ title: 'Strength', percent: 70 }],
    phases: [{ num: 1, title: 'Begin', period: '4 weeks', plan: ['Learn the moves'] }],
    next: 'Level two',
  },
  overview: {
    goals: [' Lose fat ', ''],
    phases_number: 3,
    phases_number_description: 'One after the other',
    phases_duration: 2,
    phases_duration_description: 'Long enough',
    phases: [
      { title: 'First', description: 'a' },
      { title: 'Second', description: 'b' },
      { title: 'Third', description: 'c' },
    ],
    types: [{ type: 'emom', description: 'One every minute' }, { type: 'new' }],
    goal_progress_levels: ['one', 'two', 'three', 'four', 'five'].map((description) => ({ description })),
    goal_progress_description: 'How it grows',
    Faqs: [],
  },
};

interface Who {
  /**
   * Left out, it counts as true, since just an explicit false gives the status 0.
   */
  isMember?: boolean;
  /** The payment method. 13 stands for the lite membership. */
  payment?: number;
  /**
   * Left out, the store holds no subscriptions, as when a link opens the page early.
   */
  program?: Program;
  params?: object;
  info?: UserInfo;
}

// Timers are faked except for nextTick and setImmediate, on which asynchronous work can still go
// on.
beforeEach(() => void jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const open = (Page: typeof NewProgramDetails | typeof NewFreeProgramDetails, who: Who = {}) =>
  openOnline(Page, {
    params: who.params,
    others: ['Wizard'],
    state: {
      appState: { selectedLanguage: 3, user: { info: who.info ?? {} } },
      subsState: {
        currentSubInfo: { status: who.isMember === false ? 0 : 1, info: { payment_method_id: who.payment } },
        subs: who.program && [{ id: 7, program: who.program, range: { follow: { day: 1, week: 5 } } }],
      } as never,
    },
  });

/**
 * Keeps the order of the given texts, so results compare directly with a list. queryByText throws
 * when a text occurs more than once, so such texts need another query.
 */
const shownOf = (texts: string[]) => texts.filter((text) => screen.queryByText(text) !== null);

/**
 * The titles of the optional sections and of the stories, in one list from which the tests derive
 * what they expect.
 */
const SECTIONS = [
  'Program goals',
  'Overview',
  'Program phases',
  'Training styles',
  'Progress in weights',
  "Members' success stories",
  'Frequently asked questions',
];

describe('the program of a member', () => {
  test('shows every part of it', async () => {
    await open(NewProgramDetails, { program: PROGRAM });
    expect(shownOf(SECTIONS)).toEqual(SECTIONS);
    const texts = [
      'Your own program',
      'Lean start',
      'Home, Fitness',
      'Lose fat',
      'Training: 3 phases',
      'Each phase: 2 weeks',
      'Style: EMOM',
    ];
    expect(shownOf(texts)).toEqual(texts);
    // The text occurs twice on the page, so it can't go through shownOf.
    expect(screen.getAllByText('four')).toHaveLength(2);
  });

  test('shows half of the stages until the user asks for more', async () => {
    await open(NewProgramDetails, { program: PROGRAM });
    const stages = ['First', 'Second', 'Third'];
    // Half of three stages is rounded down to one.
    expect(shownOf(stages)).toEqual(['First']);
    await press('Show more');
    expect(shownOf(stages)).toEqual(stages);
    await press('Show less');
    expect(shownOf(stages)).toEqual(['First']);
  });

  test('shows a single stage at once', async () => {
    const phases = [{ title: 'Only', description: 'a' }];
    await open(NewProgramDetails, { program: { overview: { phases } } });
    // A single stage is not halved away, and there is no button as nothing more is left to show.
    expect(shownOf(['Only', 'Show more'])).toEqual(['Only']);
  });

  test.each([
    ['nothing known', undefined, ["Members' success stories"]],
    [
      'lists without entries, and no number of stages',
      { ...PROGRAM.overview, phases_number: 0, phases: [], types: [], goal_progress_levels: [] },
      SECTIONS.filter((title) => title !== 'Overview' && title !== 'Program phases'),
    ],
  ])('leaves out what is missing: %s', async (_, overview, expected) => {
    // The second row keeps empty lists for the training styles and the progress, whose sections
    // still appear; the overview and the phases go, the former for its 0 phases.
    await open(NewProgramDetails, { program: { overview } });
    expect(shownOf(SECTIONS)).toEqual(expected);
  });

  test('opens by a link before there is a program, and shows another program when given one', async () => {
    await open(NewProgramDetails);
    expect(shownOf(['Your own program', "Members' success stories"])).toHaveLength(2);
    // Clears the first page, so its texts can't satisfy the checks on the second.
    screen.unmount();
    await open(NewProgramDetails, {
      program: PROGRAM,
      params: { program: { overview: { goals: ['Run'] } } },
    });
    // The given program replaces the goals and the journey of the stored one, so "Lose fat" and
    // the tags vanish. The name still comes from the subscription.
    expect(shownOf(['Lean start', 'Run', 'Lose fat', 'Home, Fitness'])).toEqual(['Lean start', 'Run']);
  });

  test.each([
    [true, true],
    [false, false],
  ])('leaving it ends the first steps of a member only (%s)', async (isMember, expected) => {
    const { store } = await open(NewProgramDetails, { isMember, info: { boarding_list: [1, 2, 3, 5] } });
    // Going back unmounts the page, and its cleanup sets the welcome message for a member.
    await press('Back');
    expect(Boolean(store.getState().appState.welcomeMessage)).toBe(expected);
  });
});

// The same program is opened with two payment methods; the support section shows for the first and
// is gone for 13.
test('members write to the coaches from here, but for those of the lighter tier', async () => {
  await open(NewProgramDetails, { program: PROGRAM });
  expect(shownOf(['Need help?'])).toHaveLength(1);
  await press('Coach assistant');
  expect(events).toEqual([['CheckTrivonaAssistant', { type: 'workoutprogram' }]]);
  screen.unmount();
  await open(NewProgramDetails, { program: PROGRAM, payment: 13 });
  expect(shownOf(['Need help?'])).toEqual([]);
});

describe('the program of a free user', () => {
  test('shows what is open and how far the user is, and tells who opened it', async () => {
    const onFinishOnBoarding = jest.fn();
    const params = { title: 'My plan', active: true, onFinishOnBoarding };
    await open(NewFreeProgramDetails, { isMember: false, program: PROGRAM, params });
    const texts = [
      'My plan',
      'Welcome, champ',
      'Lean start',
      'What the program contains',
      'Strength',
      'Level two',
    ];
    expect(shownOf(texts)).toEqual(texts);
    // The callback must wait until the user leaves, so it is checked before and after going back.
    expect(onFinishOnBoarding).not.toHaveBeenCalled();
    await press('Back');
    expect(onFinishOnBoarding).toHaveBeenCalledTimes(1);
  });

  test('shows a member the journey instead, worded by goal and gender', async () => {
    await open(NewFreeProgramDetails, {
      program: PROGRAM,
      info: { weight_target: 'gain', gender: 'female', weight: 80.5 },
    });
    const own = ['Your program', 'Your weight now: 80.5 kg', 'Shape your body'];
    // The last three texts must be absent: the contents and the next level belong to the free
    // view, and the wording about big muscles gives way to another for a woman with the goal
    // "gain".
    expect(shownOf([...own, 'What the program contains', 'Level two', 'Build big muscles'])).toEqual(own);
  });

  test('opens by a link before there is a program', async () => {
    await open(NewFreeProgramDetails, { isMember: false });
    const texts = ['Your program', 'Welcome, champ', 'Coming up next'];
    expect(shownOf(texts)).toEqual(texts);
    // Opening the page without a program reports no event.
    expect(events).toEqual([]);
  });
});
