/*
 * Runs the nutrition tab against a simulated service and a faked clock, and checks what the user
 * sees together with what the store holds. Each test starts with openTab, which loads the user's
 * program first and only then goes to the tab, so that a test can change the stored plan in
 * between. Days are numbered from Saturday as 1, which makes Wednesday, the default today, day 5.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import type { Fault } from '../../../../service/types';
import { runtime } from '../../../runtime/values';
import { loadSubs, updateUserInfoLocal } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { events, openOnline, press, sent, service, wait } from '../../../widgets/screen/testing';
import { finishMeal } from '../meals/finishMeal';
import { planDay } from '../plan/days';
import { Nutrition } from './Nutrition';

const others = ['QuestionSystem', 'Chat', 'QuestionsListSystem', 'MealDetails'];

/**
 * Months count from 0, so 2 is March. Noon keeps the waits of a test far from midnight.
 */
const WEDNESDAY = new Date(2026, 2, 4, 12);

interface Opened {
  now?: Date;
  member?: 'member' | 'lite';
  isTourDone?: boolean;
  /** Changes what the service has sent. */
  prepare?: () => void;
}

/** Opens the tab for a user whose program is stored on the phone. */
async function openTab({ now = WEDNESDAY, member = 'member', isTourDone = true, prepare }: Opened = {}) {
  // The clock is set before anything is loaded, so that the program and the screen agree on today.
  fakeTime();
  jest.setSystemTime(now);
  service.reset();
  const opened = await openOnline(Nutrition, {
    routes: ['Tabbed'],
    others,
    screens: { NutrationsScreen: Nutrition },
    state: {
      appState: { ac: service.tokenOf(member), selectedLanguage: 3, isNutritionTourDone: isTourDone },
    },
  });
  await act(async () => void root.dispatch(loadSubs(true, false, 'home')));
  await wait(2000);
  // Runs after the load, which could otherwise overwrite the changes, and before the tab is shown
  // for the first time.
  if (prepare) act(prepare);
  opened.go('Tested');
  await wait(500);
  return opened;
}

// Keeps one test's faked clock from reaching the next.
afterEach(() => jest.useRealTimers());

/** The names and dates of the strip's selected day and of today. */
const marked = (mark: { selected: true } | { hint: string }) =>
  screen
    .getAllByRole('tab', 'selected' in mark ? mark : undefined)
    .filter(({ props }) => 'selected' in mark || props.accessibilityHint === mark.hint)
    .map((tab) =>
      within(tab)
        .getAllByText(/./)
        .map(({ props }) => props.children)
        .join(' '),
    )
    .at(-1);
/**
 * The tab for the meals can be selected as well as a day, so marked takes the last match.
 */
const selectedDay = () => marked({ selected: true });
const today = () => marked({ hint: 'today' });
/**
 * Matches the start of the name, so "Mon" finds the day whatever follows it. It works for the tab
 * of the shopping list too.
 */
const choose = (day: string) => fireEvent.press(screen.getByRole('tab', { name: new RegExp(`^${day}`) }));

// Monday is 3 and Friday is 7. The active day in the store follows the copy on view, so going back
// has to restore 3 instead of keeping next week's 7.
it('each copy of the screen has a day of its own, which is the one that meals are finished on', async () => {
  await openTab();
  expect([selectedDay(), today()]).toEqual(['Wed 4', 'Wed 4']);
  choose('Mon');
  expect(State.getActiveDay()).toBe(3);
  await press("Next week's meals", 500);
  expect(selectedDay()).toBe('Sat 7');
  choose('Fri');
  expect(State.getActiveDay()).toBe(7);
  await press("This week's meals", 500);
  expect(selectedDay()).toBe('Mon 2');
  expect(State.getActiveDay()).toBe(3);
});

describe('at midnight', () => {
  // Two minutes before Monday, day 3, ends. The wait of three minutes then stops shortly after
  // midnight, on Tuesday, day 4.
  const beforeMidnight = new Date(2026, 2, 2, 23, 58);
  const passMidnight = () => wait(3 * 60_000);

  it('moves on to the new day, whose meals nobody has eaten; next week opens on Tuesday', async () => {
    await openTab({ now: beforeMidnight });
    expect(screen.queryByLabelText("Next week's meals")).toBeNull();
    // Looks up the active day at each call, so the check that was true for Monday's breakfast
    // reads Tuesday's after midnight.
    const isBreakfastEaten = () => State.isMealEaten(planDay(State.getActiveDay())?.sections?.[0].element.id);
    act(() => void finishMeal(planDay(3)!.sections![0]));
    expect(isBreakfastEaten()).toBe(true);
    await passMidnight();
    expect(screen.getByLabelText("Next week's meals")).toBeTruthy();
    expect([selectedDay(), today()]).toEqual(['Tue 3', 'Tue 3']);
    expect([State.getActiveDay(), isBreakfastEaten()]).toEqual([4, false]);
  });

  // The selection moves along at midnight if it was on today. Sunday, day 2, stays selected here
  // while the mark for today goes on to Tuesday.
  it('leaves another day on view', async () => {
    await openTab({ now: beforeMidnight });
    choose('Sun');
    await passMidnight();
    expect([selectedDay(), today()]).toEqual(['Sun 1', 'Tue 3']);
    expect(State.getActiveDay()).toBe(2);
  });
});

it('shows today when the app comes back, and asks nothing more about another day', async () => {
  // The spy has to be there before the tab opens, or it would miss the listeners that are added
  // then.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { go } = await openTab();
  const returnToApp = () =>
    act(async () => {
      // Plays leaving and coming back to each recorded listener, in that order.
      for (const state of ['background', 'active'] satisfies AppStateStatus[])
        for (const [type, listener] of listen.mock.calls) if (type === 'change') listener(state);
    });
  choose('Mon');
  await press('Repeat day', 500);
  expect(screen.getByText('On which days?')).toBeTruthy();
  await returnToApp();
  await wait(1000);
  expect(selectedDay()).toBe('Wed 4');
  expect(screen.queryByText('On which days?')).toBeNull();

  // The selected day stays while one of its recipes is open.
  choose('Mon');
  go('MealDetails');
  await returnToApp();
  expect(State.getActiveDay()).toBe(3);
  // The move to today is made up for once the tab is on view again: the active day goes from
  // Monday, 3, to Wednesday, 5.
  go('Tested');
  await wait(500);
  expect(State.getActiveDay()).toBe(5);
});

it('over the tabs opens the supplements in their tab', async () => {
  const { go, shown, stack } = await openTab();
  go('NutrationsScreen');
  await wait(500);
  await press("Next week's meals", 500);
  // Next week lies over this week as a second copy of the same route, so Back uncovers this week's
  // copy.
  expect(stack()?.slice(-2)).toEqual(['NutrationsScreen', 'NutrationsScreen']);
  await press('Back', 500);
  await press('Supplements', 500);
  // With initial set to false, the navigator keeps its own first screen below Supplement. The day
  // is today's number, 5.
  const page = { screen: 'Supplement', initial: false, params: { payload: { day: 5 } } };
  expect(shown()).toMatchObject(['Tabbed', { screen: 'Nutrations', params: page }]);
});

it('asks for the answers that the plan is made from at each visit of the meals', async () => {
  // With both fields false, a visit leads to the questions before the meals.
  const info = { use_new_nut_system: false, answer_nut_system: false };
  const prepare = () => void root.dispatch(updateUserInfoLocal({ user: { info } }));
  const { shown, go } = await openTab({ prepare });
  expect(shown()).toEqual(['QuestionSystem', expect.objectContaining({ goBack: false })]);
  // Sets the fields back, in case the service has sent others meanwhile.
  act(prepare);
  go('Tested');
  await wait(500);
  expect(shown()[0]).toBe('QuestionSystem');
});

it("asks how a meal from elsewhere was over today's meals, before it shows anybody around", async () => {
  const { go, back } = await openTab();
  choose('Mon');
  choose('Shopping list');
  go('Settings');
  // The meal is finished while Settings covers the tab, which was left on Monday and the shopping
  // list. Coming back has to change both, because the question appears over today's meals.
  act(() => {
    finishMeal(planDay(5)!.sections![0]);
    // Makes the welcome due as well, so that both want to appear at once and the question has to
    // come first.
    root.dispatch({ type: 'NUTRATION_TOUR_DONE', payload: false });
  });
  back();
  await wait(1000);
  expect(State.getActiveDay()).toBe(5);
  expect(screen.getByText('How did you like the meal?')).toBeTruthy();
  expect(screen.queryByText('Welcome to your meals')).toBeNull();
  await press('It was good', 1000);
  expect(screen.getByText('Welcome to your meals')).toBeTruthy();
});

it("doesn't ask about yesterday's meal", async () => {
  const { go } = await openTab();
  go('Tabbed');
  act(() => void finishMeal(planDay(5)!.sections![0]));
  // It becomes Thursday morning while the tab is out of sight, so the meal finished on Wednesday
  // is yesterday's by the time of the visit.
  jest.setSystemTime(new Date(2026, 2, 5, 8));
  go('Tested');
  await wait(1000);
  expect(screen.queryByText('How did you like the meal?')).toBeNull();
});

it('shows what there is of an incomplete plan', async () => {
  // React reports repeated keys through console.error. Several sections below share the id 55 and
  // each dish has the id 7, so keys made from these ids alone would fail the test.
  const reported = jest.spyOn(console, 'error');
  const line = (name: string, info?: object) => ({ items: [{ element: { id: 7, name, info } }] });
  // Figures come as text or as numbers. Energy of 412.3 shows as 413; the others are divided by
  // 1000 and rounded, so 950 gives 1 g, and 1500 and 2400 give 2 g.
  const figures = [{ Energy: '412.3', Carbs: '950', Protein: '1500', Fat: 2400 }];
  const sections = [
    null,
    { items: [line('Without a place', figures)] },
    { element: { id: '55' }, items: [line('First snack'), null, line('Its other half')] },
    { element: { id: 55 }, items: [line('Second snack')] },
    { element: { id: 55 }, items: [line('Third snack')] },
    { element: { id: 53 }, items: null },
  ];
  const prepare = () => Object.assign(planDay(5)!, { notes: null, sections });
  await openTab({ prepare });
  const dishes = screen.getAllByTestId('dish').map(({ props }) => props.children);
  const snacks = ['First snack', 'Its other half', 'Second snack', 'Third snack'];
  // The null entries and the section with null for its items add no dish. The sections with the id
  // 55, be it text or a number, keep their order.
  expect(dishes).toEqual(['Without a place', ...snacks]);
  for (const figure of ['413 kcal', '1 g', '2 g']) expect(screen.getAllByText(figure)).toBeTruthy();
  expect(reported).not.toHaveBeenCalled();
});

// Each row is a list of arguments: the first passes an empty array, the second passes null. Both
// have to end in the same message.
it.each([[[]], [null]])('a day with a note and the meals %j says that it has none', async (sections) => {
  const prepare = () => Object.assign(planDay(5)!, { notes: 'Eat out with friends', sections });
  const { shown } = await openTab({ prepare });
  expect(screen.getByText('Eat out with friends')).toBeTruthy();
  expect(screen.getByText('No meals here yet')).toBeTruthy();
  await press('Change settings');
  expect(shown()[0]).toBe('QuestionsListSystem');
});

// The stored list has one place for each day, Saturday first. A place holds the number of the day
// whose meals are repeated there, or null.
it('repeats a day on later ones in place of earlier repeats, and ends one repeat alone', async () => {
  await openTab();
  const repeatOn = async (...days: string[]) => {
    await press('Repeat day', 500);
    for (const day of days) fireEvent.press(screen.getByRole('checkbox', { name: new RegExp(`^${day}`) }));
    await press('Save', 500);
  };
  // Friday is ticked before Thursday, and the question names them in that order.
  await repeatOn('Fri', 'Thu');
  expect(screen.getByText('Have the meals of Wednesday on these days too?')).toBeTruthy();
  expect(screen.getByText('Friday - Thursday')).toBeTruthy();
  await press('No, leave them', 500);
  // Refusing leaves the stored list empty.
  expect(State.getShadowNutration()).toEqual([]);

  await repeatOn('Fri', 'Thu');
  await press('Yes, repeat them', 6000);
  // The sixth and seventh places, Thursday and Friday, point to Wednesday, 5.
  expect(State.getShadowNutration()).toEqual([null, null, null, null, null, 5, 5]);
  expect(runtime.updateMealTask).toBe(true);
  choose('Thu');
  await press('Stop repeating', 500);
  await press('Yes, stop repeating', 6000);
  // Thursday's place is cleared, and Friday still repeats Wednesday.
  expect(State.getShadowNutration()).toEqual([null, null, null, null, null, null, 5]);
  expect(screen.getByText('Repeat day')).toBeTruthy();

  choose('Fri');
  await press('Stop repeating', 500);
  await press('Yes, stop repeating', 6000);
  // Friday is the last day of the week, so it has no later day to be repeated on.
  fireEvent.press(screen.getByText('Repeat day'));
  await wait(500);
  expect(screen.getByText(/no day is left/)).toBeTruthy();
  await wait(3500);

  choose('Sat');
  await repeatOn('Sun');
  await press('Yes, repeat them', 6000);
  // Sunday, the second place, now repeats Saturday, 1.
  expect(State.getShadowNutration()).toEqual([null, 1, null, null, null, null, null]);
});

// One of these users has the older form of the shopping list, the other one the newer form.
it.each(['member', 'lite'] as const)(
  'what a %s prepares for next week counts from Saturday on',
  async (member) => {
    // Ten minutes before Friday ends, and the week with it.
    await openTab({ now: new Date(2026, 2, 6, 23, 50), member });
    const openList = async () => {
      fireEvent.press(screen.getByRole('tab', { name: 'Shopping list' }));
      await wait(500);
    };
    // Gives the positions of the ticked boxes among all boxes on view, which works for both forms
    // of the list.
    const bought = () => {
      const boxes = screen.getAllByRole('checkbox');
      return screen.queryAllByRole('checkbox', { checked: true }).map((box) => boxes.indexOf(box));
    };

    await press("Next week's meals", 500);
    await press('Repeat day', 500);
    // Next week opens with Saturday selected, so its Monday gets Saturday's meals.
    fireEvent.press(screen.getByRole('checkbox', { name: /^Mon/ }));
    await press('Save', 500);
    await press('Yes, repeat them', 6000);
    await openList();
    for (const at of [0, 2]) fireEvent.press(screen.getAllByRole('checkbox')[at]);
    expect(bought()).toEqual([0, 2]);
    await press('Back', 500);
    choose('Mon');
    // This week's Monday has no repeat, and below its list has no ticks: what was set for next
    // week doesn't show here yet.
    expect(screen.getByText('Repeat day')).toBeTruthy();
    await openList();
    expect(bought()).toEqual([]);
    // A tick in this week's list, at a place that next week's list leaves open, so the two can be
    // told apart later.
    fireEvent.press(screen.getAllByRole('checkbox')[1]);

    // The page stays open over midnight.
    await wait(10 * 60_000);
    await wait(2000);
    // The same page now shows the week that was next: its ticks 0 and 2 are there, and the old
    // week's tick at 1 is gone.
    expect(bought()).toEqual([0, 2]);
    fireEvent.press(screen.getByRole('tab', { name: 'My meals' }));
    await wait(500);
    // Monday stays selected over the change of week, but is now the Monday that the repeat was set
    // for.
    expect([selectedDay(), today()]).toEqual(['Mon 9', 'Sat 7']);
    expect(screen.getByText('Stop repeating')).toBeTruthy();
  },
);

it('shows new members around once, and everybody again who asks for it', async () => {
  await openTab({ isTourDone: false });
  await press('Show me around', 1000);
  const steps = ['Your meals', 'Your daily target', 'Change your plan', 'Repeat a day', 'Shopping list'];
  // These five steps go on with Next. The sixth is the last and ends with Done.
  for (const [at, title] of steps.entries()) {
    expect(screen.getByLabelText(title)).toBeTruthy();
    expect(screen.getByText(`${at + 1} of 6`)).toBeTruthy();
    await press('Next', 1000);
  }
  await press('Done', 1000);
  expect(State.getUserInfo().nut_tour_done).toBe(true);
  expect(sent()).toContain('/api/user/info');
  expect(events).toContainEqual(['nutritiononboarding', { type: 'paid' }]);
  expect(screen.queryByText('Welcome to your meals')).toBeNull();

  fireEvent.press(screen.getByRole('tab', { name: 'Shopping list' }));
  // The tour is started from the shopping list, so it has to change to the meals before its first
  // step can show.
  await press('Show me around', 2000);
  expect(screen.getByLabelText('Your meals')).toBeTruthy();
  expect(events).toContainEqual(['nutritiononboardingrewatch', { type: 'paid' }]);
});

it('without a plan leads to the settings', async () => {
  // Removes the plan from the stored sub before the tab opens, so the day has no meals and offers
  // the settings instead.
  const { shown } = await openTab({ prepare: () => delete State.getDefaultSub().nutration });
  await press('Change settings', 500);
  expect(shown()).toEqual(['QuestionsListSystem', { from: 'Nutrition' }]);
});

it.each<[answer: string, fault: Partial<Fault>, atFirst: string, atLast: string]>([
  ['is slow', { delay: 20_000 }, 'Loading', "The day's meals"],
  ['is lost', { drop: true }, "This part didn't load", "The day's meals"],
  ['is refused', { status: 500 }, "This part didn't load", "The day's meals"],
  ['has no meals', { body: {} }, 'No meals here yet', 'No meals here yet'],
])("next week's meals that aren't on the phone, when the answer %s", async (_, fault, atFirst, atLast) => {
  // The placeholders carry their text as a label, so texts and labels are both searched.
  const isThere = (text: string) =>
    [...screen.queryAllByText(text, { exact: false }), ...screen.queryAllByLabelText(text)].length > 0;
  await openTab({
    prepare: () => {
      // Takes next week's plan out of the store, so that opening the page has to ask for it. With
      // times at 1, the fault hits one request and a retry gets the usual answer.
      root.dispatch({ type: 'GET_NUTRITION_NEXT_WEEK', data: undefined });
      service.fault({ path: '/api/nut_program_nw', times: 1, ...fault });
    },
  });
  await press("Next week's meals", 1000);
  expect(isThere(atFirst)).toBe(true);
  fireEvent.press(screen.getByRole('tab', { name: 'Shopping list' }));
  await wait(500);
  // The row whose texts are the same got an answer without meals, so its list is empty. In the
  // other rows the list shows the same loading or failed state as the meals.
  expect(isThere('Your shopping list is empty')).toBe(atFirst === atLast);
  expect(isThere(atFirst)).toBe(atFirst !== atLast);

  // A lost or refused answer offers a retry. The slow one is delayed by 20 seconds, and this wait
  // lets it arrive.
  if (isThere('Try again')) await press('Try again', 1000);
  else await wait(20_000);
  expect(isThere('Your shopping list is empty')).toBe(atFirst === atLast);
  fireEvent.press(screen.getByRole('tab', { name: 'My meals' }));
  await wait(500);
  expect(isThere(atLast)).toBe(true);
});
