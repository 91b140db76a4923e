/*
 * Plays the member's day through the real screens: finishing, rating and swapping meals, against a
 * fake service and a fake clock. `openDay` loads the plan, opens either the day or the page of its
 * first meal, and returns what the tests look at. The tests then press buttons and compare the
 * store, the log of the service, the recorded events and two mocks for points and metrics. Time
 * moves only through `wait`, so each delay of a popup or a request has to be waited out.
 */
import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { type Fault, spoil } from '../../../api/faults';
import { METRIC_IDS } from '../../../api/metricIds';
import { MEAL_IDS, type MealSection } from '../../../api/records';
import { replaceFetch } from '../../../platform/http';
import type { ScreenProps } from '../../../runtime/routes';
import { provide, quietServices } from '../../../runtime/services';
import { runtime } from '../../../runtime/values';
import { loadSubs } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { connectionChanged } from '../../../store/slices/network';
import { State } from '../../../store/state';
import { resetStore } from '../../../store/testing';
import { events, find, openOnline, press, service, wait } from '../../../widgets/screen/testing';
import { shownDay } from '../plan/days';
import { energyUp, grams } from '../plan/figures';
import type { MealParams } from '../tab/routes';
import { MealDetails } from './details/MealDetails';
import { finishMeal } from './finishMeal';
import { dishesOf, recipeOf } from './meal';
import { NutritionList } from './NutritionList';
import { useAlternatives } from './useAlternatives';
import { useMealRating } from './useMealRating';

/**
 * Shared by all tests, so their calls are cleared before each one; the answers given here stay.
 */
const updateMetric = jest.fn(async () => true);
const handleAction = jest.fn(() => []);

/** Combines the parts of this folder as the nutrition tab does. */
function Day({ isNextWeek }: { isNextWeek?: boolean }) {
  const navigation = useNavigation();
  const alternatives = useAlternatives();
  const rating = useMealRating(() => undefined);
  // Without an entry for the day the list is left out, but both popups stay mounted.
  const entry = shownDay(State.getActiveDay('Nutration'), isNextWeek);
  return (
    <>
      {entry && (
        <NutritionList {...alternatives} entry={entry} isNextWeek={isNextWeek} navigation={navigation} />
      )}
      {rating.popup}
      {alternatives.popup}
    </>
  );
}
/**
 * A component of its own, because the host is passed to `openDay` as a component, without props.
 */
const NextWeek = () => <Day isNextWeek />;

/** In the app, navigating to the nutrition tab closes this page. Here both are in one stack, which needs `popTo`. */
function Details(props: ScreenProps<'MealDetails'>) {
  // Only the call that returns to the tab is replaced. Opening the page of an alternative still
  // puts a second page on the stack.
  const { navigation } = props;
  const navigate = (name: 'Nutrations' | 'MealDetails', params: MealParams) =>
    name === 'Nutrations' ? navigation.popTo(name) : navigation.navigate(name, params);
  return <MealDetails {...props} navigation={{ ...navigation, navigate } as typeof navigation} />;
}

/**
 * The section with the notes has no dish to finish, so it would spoil the counts. A day missing
 * from the plan gives an empty list.
 */
const todaysMeals = (): MealSection[] =>
  (shownDay(State.getToday('Nutration'))?.sections ?? []).filter(
    ({ element }) => element.id !== MEAL_IDS.notes,
  );
const nameOf = (meal: MealSection) => recipeOf(meal)?.name ?? '';
/**
 * The bodies of the ratings sent since `openDay` emptied the log.
 */
const ratings = () => service.log.filter(({ path }) => path === '/api/feedback').map(({ body }) => body);

/** Opens the sample member's day, or with `params` the page of its first meal. */
async function openDay(params?: (meal: MealSection) => Partial<MealParams>, Host = Day) {
  // The fake service and the member's token must be in place before `loadSubs` asks for the plan.
  service.reset();
  replaceFetch(service.fetch);
  resetStore({ appState: { ac: service.tokenOf('member'), selectedLanguage: 3 } });
  await act(async () => void root.dispatch(loadSubs(true, false, 'home')));
  await wait(2000);
  // Taken after loading, and handed to the opened screen below as its starting state.
  const { appState, subsState } = root.state;
  const meal = todaysMeals()[0];
  // Drops the requests of the loading, so that the log holds only what the screen causes.
  service.log.length = 0;
  // With `params` the details lie on top of the tab. `params` is a function because the first meal
  // is known only once the plan is loaded.
  const opened = await openOnline(params ? Details : Host, {
    routes: ['Nutrations', ...(params ? ['MealDetails'] : [])],
    params: params?.(meal),
    screens: { Nutrations: Host, MealDetails: Details },
    state: { appState, subsState },
  });
  // `finishMeal` reads the services at each call, so mocks that are put in after the opening still
  // count.
  const { ActionHandler, metrics } = quietServices();
  provide({ metrics: { ...metrics, updateMetric }, ActionHandler: { ...ActionHandler, handleAction } });
  return { ...opened, meal };
}

beforeEach(() => {
  jest.clearAllMocks();
  fakeTime();
});
afterEach(() => jest.useRealTimers());

test('each meal of a day is finished, rated and counted once, and the last one earns the bonus', async () => {
  const { shown } = await openDay();
  const meals = todaysMeals();
  // One round for each meal: open its page, finish it, return to the tab and answer the question.
  // Both buttons are pressed twice, to show that the second press changes nothing.
  for (const meal of meals) {
    fireEvent.press(screen.getByText(nameOf(meal)));
    await wait(500);
    const finish = find('Finish meal');
    fireEvent.press(finish);
    fireEvent.press(finish);
    await wait(1000);
    expect(shown()[0]).toBe('Nutrations');
    const good = find('It was good');
    fireEvent.press(good);
    fireEvent.press(good);
    await wait(1000);
  }
  // In the order of finishing, with the id of the plan's slot and not that of the recipe.
  expect(State.getAllMeals().map(({ id }) => id)).toEqual(meals.map(({ element }) => element.id));
  // Screen readers say the tick with the meal.
  for (const meal of meals) {
    const button = within(screen.getByRole('button', { name: new RegExp(nameOf(meal)) }));
    button.getByLabelText('Meal finished');
  }
  const { CALORIES_NUT, CARB, PROTIEN, NUT_FAT } = METRIC_IDS;
  expect(updateMetric).toHaveBeenCalledTimes(meals.length);
  const first = recipeOf(meals[0]);
  // The values must stand in the same order as the ids beside them.
  expect(updateMetric).toHaveBeenNthCalledWith(
    1,
    [CALORIES_NUT, CARB, PROTIEN, NUT_FAT],
    [energyUp(first), grams(first, 'Carbs'), grams(first, 'Protein'), grams(first, 'Fat')],
  );
  // The mock is declared without parameters, so its calls have to be cast before the action can be
  // read.
  const actions = (handleAction.mock.calls as unknown[][]).map(([action]) => (action as { id: number }).id);
  // The last meal handles the bonus, 10, before its own action, 2. A day of three meals gives [2,
  // 2, 10, 2].
  expect(actions).toEqual([...meals.slice(1).map(() => 2), 10, 2]);
  expect(ratings()).toHaveLength(meals.length);

  // Another day's meals, repeated today, may bring one more.
  const oneMore = { ...meals[0], element: { id: 36 } };
  // The new id isn't eaten yet, so the first call records it and the second is refused.
  act(() => expect([finishMeal(oneMore), finishMeal(oneMore)]).toEqual([true, false]));
  // Just one action more: a meal already marked as the last of the day keeps the bonus from being
  // given again.
  expect(handleAction).toHaveBeenCalledTimes(actions.length + 1);
  expect(events.filter(([name]) => name === 'finisheddailymeals')).toHaveLength(1);
  expect(events.filter(([name]) => name === 'finishmeal')).toHaveLength(2 * meals.length);
  // The home tab already shows the next meal, so the answer doesn't redraw it.
  expect(runtime.updateMealTask).toBeUndefined();
});

test('a meal finished from elsewhere is recorded and rewarded at once; the tab asks later, even after a restart', async () => {
  // No `onClickCheck` is passed, so the page calls `finishMeal` itself.
  const { meal, shown } = await openDay((meals) => ({
    id: meals.element.id,
    title: meals.element.name,
    meals,
  }));
  fireEvent.press(screen.getByText('Finish meal'));
  // Checked without waiting: the mark, the metrics and the points are all there right after the
  // press.
  expect(State.getAllMeals()).toEqual([expect.objectContaining({ id: meal.element.id, name: nameOf(meal) })]);
  expect(updateMetric).toHaveBeenCalledTimes(1);
  expect(handleAction.mock.calls).toEqual([[{ id: 2, quantity: 1 }]]);
  expect(shown()[0]).toBe('Nutrations');
  // Going through JSON keeps only what could be stored, as a restart would.
  const saved = JSON.parse(JSON.stringify(root.state.appState));
  screen.unmount();

  await openOnline(Day, { state: { appState: saved, subsState: root.state.subsState } });
  // The question comes with a delay, so it is absent at first and there half a second later.
  expect(screen.queryByText('How did you like the meal?')).toBeNull();
  await wait(500);
  expect(screen.getByText('How did you like the meal?')).toBeTruthy();
  // Closing the question counts as having liked the meal.
  act(() => (BackHandler as never as { mockPressBack(): void }).mockPressBack());
  await wait(500);
  expect(screen.queryByText('How did you like the meal?')).toBeNull();
  expect(ratings()).toEqual([expect.objectContaining({ feedback_value: '2' })]);
  // The meal no longer waits for a rating, and the answer earned no second reward.
  expect([State.getUnratedMeal(), handleAction.mock.calls.length]).toEqual([undefined, 1]);
});

test.each<[string, Fault | undefined, boolean]>([
  ['carried out', undefined, true],
  ['refused', 'refused', false],
  ['carried out while its answer gets lost', 'carried out, answer lost', true],
  ['answered with nothing', 'nothing', false],
])('an alternative takes the place of a meal by one request, which is %s', async (_, fault, isSwapped) => {
  const { shown, meal } = await openDay();
  await press(`Swap meal, ${meal.element.name}`, 500);
  const { element, replaces = [] } = dishesOf(meal)[0];
  // Only the energy: grams of nutrients could be mistaken for the weight of the portion.
  expect(screen.getAllByText(/^\d+ kcal$/).length).toBeGreaterThanOrEqual(replaces.length);
  await press(String(replaces[0].name), 500);
  // The press opened the page of the alternative in replacement mode, where finishing isn't
  // offered.
  expect(shown()).toEqual(['MealDetails', expect.objectContaining({ replacementMode: true })]);
  expect(screen.queryByText('Finish meal')).toBeNull();
  if (fault) spoil(service, '/api/sub/replace_element', fault);
  const swap = find('Swap to this meal');
  fireEvent.press(swap);
  // Ignored by `leaveOnce`; otherwise the log would hold two swaps.
  fireEvent.press(swap);
  await wait(1000);
  expect(shown()[0]).toBe('Nutrations');
  const swaps = service.log.filter(({ path }) => path === '/api/sub/replace_element');
  // The log names the swap only in the two cases where it was carried out.
  expect(swaps.map(({ body }) => body)).toEqual(isSwapped ? [{ from: element?.id, to: replaces[0].id }] : []);
  // With a lost answer the plan must still show the new dish, because the service did swap it.
  expect(nameOf(todaysMeals()[0])).toBe((isSwapped ? replaces[0] : element)?.name);
  // The user gets a message just when the old dish stays.
  expect(Boolean(root.state.appState.global_message)).toBe(!isSwapped);
});

test("only today's meals can be finished, also when midnight passes over an open recipe", async () => {
  // The same meal of today's plan, but opened as one of next week, which alone takes the button
  // away.
  await openDay((meals) => ({ id: meals.element.id, meals, isNextWeek: true }), NextWeek);
  expect(screen.queryByText('Finish meal')).toBeNull();
  screen.unmount();

  await openDay((meals) => ({ id: meals.element.id, meals }));
  expect(screen.getByText('Finish meal')).toBeTruthy();
  // A whole day passes with the page open. It keeps the day it was opened on, so the redraw finds
  // that this is no longer today.
  await wait(24 * 60 * 60 * 1000);
  expect(screen.queryByText('Finish meal')).toBeNull();
});

test("an eaten meal can't be swapped, whatever dish stands there now", async () => {
  const { meal } = await openDay((meals) => ({ id: meals.element.id, meals }));
  expect(screen.getByText('Swap meal')).toBeTruthy();
  // Eaten is decided by the id alone, so a different name under the same id still closes the meal
  // to swapping.
  act(() => State.markMeal({ id: meal.element.id, name: 'Another dish' }));
  expect(screen.getByText('Meal finished')).toBeTruthy();
  expect(screen.queryByText('Swap meal')).toBeNull();
});

test('a recipe shows what it has, though the service names no ingredients and no steps', async () => {
  // Null instead of a missing list, for both, so no tab is left to draw.
  const element = { name: 'Soup', recipe: { ing: null, steps: null } };
  await openDay(() => ({ meals: { items: [{ items: [{ element }] }] } }));
  expect(screen.getByRole('header', { name: 'Soup' })).toBeTruthy();
  expect(screen.queryAllByRole('tab')).toEqual([]);
});

test('without a connection nothing is finished or offered', async () => {
  const { store } = await openDay((meals) => ({ id: meals.element.id, meals }));
  // Goes offline only after the page has opened, so both buttons are still there to press.
  act(() => void store.dispatch(connectionChanged(false)));
  await press('Finish meal');
  await press('Swap meal');
  // Neither press got past the check of the connection: no meal is marked and no list of
  // alternatives opens.
  expect(State.getAllMeals()).toEqual([]);
  expect(screen.queryByText('Swap this meal')).toBeNull();
});
