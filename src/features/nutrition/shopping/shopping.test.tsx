/*
 * Checks the shopping list from the plan's data up to the page. The first tests call
 * `shoppingListV1`, `shoppingListV2` and `merge` directly; the later ones render the list or its
 * page on a prepared store and press what a user would press. The fixtures are shared between
 * tests, so code that changed one in place would spoil the tests after it. The last test needs a
 * faked clock and the test service, because it counts the requests made when a week begins.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Share } from 'react-native';
import type { NutritionPlan } from '../../../api/records';
import { loadSubs } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { resetStore } from '../../../store/testing';
import { contrastOn, READABLE } from '../../../ui/testing';
import { openOnline, openScreen, service, wait } from '../../../widgets/screen/testing';
import { merge, shoppingListV1, shoppingListV2 } from './lists';
import { ShoppingList } from './ShoppingList';
import { ShoppingListScreen } from './ShoppingListScreen';

// English, because the tests look for English texts.
const appState = { selectedLanguage: 3 as const };
// `void` drops the return value, since Jest accepts nothing but a promise or undefined from a
// hook.
beforeEach(() => void resetStore({ appState }));

const EGGS = {
  name: 'Eggs',
  cat: 'Protein',
  total: 2,
  totalWeight: 400,
  replaces: {
    replaces: [
      { name: 'Tofu', weight: '75.5' },
      { name: 'Beans', weight: 'NaN' },
      { name: 'Nuts', weight: '1.3' },
    ],
  },
};
const SALT = { name: 'Salt', cat: 'Others', total: 1, totalWeight: 5 };
/**
 * The older form: lower-case keys, weights in grams. Dates weigh 0 and Salt stands under `Others`,
 * the two cases that must give no row.
 */
const WEEK = { protein: [EGGS], fruit: [{ name: 'Dates', cat: 'Fruit', totalWeight: 0 }], Others: [SALT] };
/**
 * The newer form: an amount with a unit, where the amount may be a string and `replaces` may be
 * null. The key `undefined` is real input here, and its rows have to appear under the title Other.
 */
const CART = {
  Protein: [
    { name: 'Eggs', amount: 12, unit: 'whole', replaces: [{ name: 'Tofu', amount: 151, unit: 'gm' }] },
  ],
  Fruit: [{ name: 'Dates', amount: 0, unit: 'gm' }],
  undefined: [{ name: 'Salt', amount: '5', unit: 'pinch', replaces: null }],
};

/**
 * Flattens each category to its title followed by "name amount", so that an expected list fits on
 * a line or two.
 */
const rowsOf = ({ categories }: ReturnType<typeof shoppingListV2>) =>
  categories.map(({ title, rows }) => [title, ...rows.map(({ name, amount }) => `${name} ${amount}`)]);

test('both forms of the list become categories, with the articles behind the first', () => {
  const older = shoppingListV1([0], { 1: WEEK });
  // Fruit keeps its title though its only item was dropped for weighing 0. In the newer form
  // below, the same case removes the title too.
  expect(rowsOf(older)).toEqual([['Protein', 'Eggs 400 g'], ['Fruit']]);
  // Alternatives are weights for one piece, multiplied by the item's total of 2: 75.5 becomes 151
  // g, and 1.3 gives 2.6, which is shown as 2.50. Beans are left out because their weight is not a
  // number.
  expect(older.categories[0].rows[0].alternatives).toEqual([
    { name: 'Tofu', amount: '151 g' },
    { name: 'Nuts', amount: '2.50 g' },
  ]);
  expect(older.articlesAt).toBe(1);
  expect(shoppingListV1([0], { 1: { Others: [SALT] } })).toEqual({ categories: [] });

  const newer = shoppingListV2(CART);
  expect(rowsOf(newer)).toEqual([
    ['Protein', 'Eggs 12 pcs'],
    ['Other', 'Salt 5 pinch'],
  ]);
  expect(newer.articlesAt).toBeUndefined();
  expect(shoppingListV2({ None: [], Protein: CART.Protein }).articlesAt).toBe(0);
  expect(shoppingListV2(undefined).categories).toEqual([]);
});

test('weeks are added up without a change of the plan', () => {
  // Weeks are passed counting from 0 while the plan's keys count from 1, so 0 and 1 read the keys
  // 1 and 2, and 4 finds no week at all. Eggs occur in both weeks and are summed to 800; the two
  // Salts of a single week stay separate rows. The null category has to come out as an empty list.
  const list = { 1: { protein: [EGGS, SALT, SALT] }, 2: { protein: [EGGS], fruit: [SALT], dairy: null } };
  const before = JSON.stringify(list);
  const { protein, fruit, dairy } = merge([0, 1, 4], list);
  expect(protein.map(({ name, hit, total, totalWeight }) => [name, hit, total, totalWeight])).toEqual([
    ['Eggs', 2, 4, 800],
    ['Salt', undefined, 1, 5],
    ['Salt', undefined, 1, 5],
  ]);
  expect([fruit.length, dairy.length]).toEqual([1, 0]);
  // Both weeks hold the very same EGGS object, so a sum written into it would show up here.
  expect(JSON.stringify(list)).toBe(before);
});

const open = (nutration: NutritionPlan, Tested: Parameters<typeof openScreen>[0] = ShoppingListScreen) =>
  openScreen(Tested, {
    state: { appState, subsState: { subs: [{ id: 7, program_id: 1, nutration }] } },
  });

test('each week keeps what was bought for it, and a changed item has to be bought again', () => {
  // Both lists get the same week on purpose: only `nextWeek` differs, so a tick that reached the
  // wrong cart would show in the other box.
  const { store } = open({ shopping_list: { 1: WEEK } }, ({ navigation }) => (
    <>
      <ShoppingList list={{ 1: WEEK }} navigation={navigation} />
      <ShoppingList nextWeek list={{ 1: WEEK }} navigation={navigation} />
    </>
  ));
  // A function, because the boxes have to be looked up again after each render.
  const boxes = () => screen.getAllByRole('checkbox', { name: 'Eggs' });
  const bought = () => [store.getState().appState.cartItems, store.getState().appState.cartItemsNextWeek];
  fireEvent.press(boxes()[0]);
  expect(bought()).toEqual([[EGGS], []]);
  expect(boxes()[0]).toBeChecked();
  expect(boxes()[1]).not.toBeChecked();
  // The action replaces the whole cart. Its Eggs now have a total of 3 while the list still has 2,
  // and since ticks compare the complete item, the box is clear again.
  act(() => void store.dispatch({ type: 'ADD_TO_CART', data: [{ ...EGGS, total: 3 }] }));
  expect(boxes()[0]).not.toBeChecked();
  fireEvent.press(boxes()[0]);
  // The second press takes back only the tick of the first; the entry with the total of 3 stays.
  fireEvent.press(boxes()[0]);
  expect(bought()).toEqual([[{ ...EGGS, total: 3 }], []]);
});

test.each([
  {},
  { shopping_list: { 1: { fruit: WEEK.fruit, Others: [SALT] } } },
  { cart: { Fruit: CART.Fruit } },
])('an empty list says so, and has nothing to share: %j', (plan) => {
  // Covers a plan without a list, an older list with nothing to show, and a newer one whose only
  // amount is 0.
  open(plan);
  expect(screen.getByRole('header', { name: 'Your shopping list is empty' })).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Share the shopping list' })).toBeNull();
  expect(screen.queryByText(/^This list covers|^Fruit$/)).toBeNull();
});

test('shares the list, and shows what can be bought instead', () => {
  // Sharing is made to fail, so the test also goes through the rejected promise.
  const share = jest.spyOn(Share, 'share').mockRejectedValue(new Error('refused'));
  open({ shopping_list: { 1: WEEK } });
  expect(contrastOn('white', screen.getByText('400 g'))).toBeGreaterThan(READABLE);
  fireEvent.press(screen.getByRole('button', { name: 'Share the shopping list' }));
  expect(share.mock.lastCall).toEqual([
    { message: 'Protein: \nEggs 400 g. \nFruit: \n' },
    { subject: 'Trivona Shopping List' },
  ]);
  expect(screen.queryByText('Tofu')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'You can swap it for Eggs' }));
  expect(screen.getByText('Tofu')).toBeVisible();
});

test('the list of a new week is loaded when it begins, also where the page stays open', async () => {
  // A Friday, one minute before the week ends. The waits below add up to more than 60 seconds and
  // so pass midnight into Saturday.
  fakeTime(new Date(2026, 2, 6, 23, 59));
  service.reset();
  await openOnline(ShoppingListScreen, {
    state: { appState: { ac: service.tokenOf('member'), ...appState } },
  });
  await act(async () => void root.dispatch(loadSubs()));
  await wait(1000);
  const loads = () => service.log.filter(({ path }) => path === '/api/get_profile').length;
  // Counted after the first load has settled, so that only the request caused by the new week
  // makes the difference of one.
  const before = loads();
  await wait(61_000);
  await wait(1000);
  expect(loads()).toBe(before + 1);
  expect(screen.getByText('This list covers the whole week, Saturday to Friday')).toBeVisible();
  jest.useRealTimers();
});
