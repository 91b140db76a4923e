/*
 * Runs the settings screen against a fake service and fake time, from opening it to the new plan
 * or the failure that follows a save. `open` prepares the store and goes to the screen, `change`
 * answers a question and saves, and the tests then compare the texts, the requests, the events and
 * the store. Faults are set after `open`, so they don't disturb the loading.
 */
import { act, screen } from '@testing-library/react-native';
import type { NutritionDay, UserInfo } from '../../../../api/records';
import { runtime } from '../../../../runtime/values';
import {
  getNutrQuestions,
  loadSubs,
  updateShadowNutration,
  updateUserInfoLocal,
} from '../../../../store/actions';
import { fakeTime } from '../../../../store/actions/testing';
import { root } from '../../../../store/root';
import { State } from '../../../../store/state';
import { events, find, openOnline, press, service, wait } from '../../../../widgets/screen/testing';
import { QuestionsListSystem } from './QuestionsListSystem';

const SAVE = '/api/user/info';
const SAVED = 'Your meal plan is up to date';
/**
 * A plan of one day is enough to tell one that was kept, equal to this, from one that was cleared,
 * which is empty.
 */
const REPEATED = [{ day: 2, week: 1 }] as NutritionDay[];

async function open(info: UserInfo = {}) {
  const opened = await openOnline(() => null, {
    routes: ['Tabbed', 'Day'],
    screens: { Settings: QuestionsListSystem },
    state: { appState: { ac: service.tokenOf('member'), selectedLanguage: 3, appLang: 'en' } },
  });
  await act(async () => void root.dispatch(loadSubs(true, false, 'home')));
  await wait(1000);
  await act(async () => void root.dispatch(getNutrQuestions()));
  // The user's info and the plan are put in after the loads, so that what the loads bring can't
  // replace them.
  await act(async () => void root.dispatch(updateUserInfoLocal({ user: { info } })));
  act(() => void root.dispatch(updateShadowNutration(REPEATED)));
  // Drops the requests made by the preparation, so the tests find only those that follow.
  service.log.length = 0;
  opened.go('Settings');
  await wait(100);
  return opened;
}

/**
 * `ms` is the wait after the last press, which decides how far the save has come when the test
 * looks.
 */
async function change(answer: string, when: string, ms = 1000) {
  await press('Meals a day', 100);
  await press(answer);
  await press('Save changes');
  await press(when, ms);
}
/**
 * Leaves out requests that have nothing to do with the answers or the plan.
 */
const asked = () => service.log.map(({ path }) => path).filter((path) => /info|nut_/.test(path));

beforeEach(() => {
  fakeTime();
  service.reset();
});
afterEach(() => jest.useRealTimers());

it('saves the new answers and leads to the new plan once it is here', async () => {
  const { shown, stack } = await open();
  // Holds the plan back for 60 seconds or until `end()`. The 3 seconds waited below let the
  // answers be saved while the plan is still on its way.
  const end = service.fault({ path: '/api/nut_program', delay: 60_000 });
  await change('Intermittent fasting', 'Change meals now', 3000);
  expect(service.log.find(({ path }) => path === SAVE)?.body).toEqual({
    info: expect.objectContaining({
      meals_count_pref: 'ramadan',
      weight_target: 'slow_loss',
      meal_program_type: 'diverse',
      use_new_nut_system: true,
    }),
  });
  // Saved answers alone are no success yet: the message has to wait for the plan.
  expect(screen.queryByText(SAVED)).toBeNull();
  end();
  await wait(100);
  expect(screen.getByText(SAVED)).toBeTruthy();
  expect(State.getShadowNutration()).toEqual([]);
  // Gives the success message time to finish, as the screen leaves only after it.
  await wait(2000);
  expect([stack(), shown()[1]]).toEqual([['Tabbed'], { goTo: 'Nutrations' }]);
  expect(runtime.comingFrom).toBe('NutSettings');
  expect(events).toContainEqual(['do_nutrition_clear', { from: 'ql_nutrigoalchange' }]);
});

const canSave = () => find('Save changes').props.accessibilityState?.disabled !== true;

it('takes back all of a refused save, and saves it again', async () => {
  const { back, go } = await open();
  // A copy, so that a change made to the store's own object would show in the comparison.
  const before = { ...State.getUserInfo() };
  service.fault({ path: SAVE, status: 500, times: 1 });
  await press('Goal of the meal plan', 100);
  await press('Muscle gain');
  await change('Three meals and two snacks', 'From next week');
  expect(screen.queryByText(SAVED)).toBeNull();
  expect(State.getShadowNutration()).toEqual(REPEATED);
  await press('OK', 500);
  // After the refusal the user's info is as before, but the draft still holds the new answers and
  // can be saved.
  expect([canSave(), State.getUserInfo()]).toEqual([true, before]);
  back();
  go('Settings');
  await wait(100);
  // Opened again, the screen starts from the unchanged info, so there is nothing to save.
  expect(canSave()).toBe(false);
});

it('tells that only the new plan is missing, and has the settings saved until it is here', async () => {
  const { back, go } = await open();
  // Fails twice, for the first save and for 'Try again', so the save further down gets through.
  service.fault({ path: '/api/nut_program_clear', status: 500, times: 2 });
  await change('Three meals and two snacks', 'Change meals now');
  expect(screen.getByText("Your choices are saved, but your new meals haven't come yet.")).toBeTruthy();
  await press('Try again', 1000);
  await press('Not now', 500);
  expect([screen.queryByText(SAVED), State.getShadowNutration()]).toEqual([null, REPEATED]);
  // The next start also loads the old plan.
  await act(async () => void root.dispatch(loadSubs(true, false, 'home')));
  back();
  go('Settings');
  await wait(1000);
  // No answer was touched since the screen was opened again. The plan that is still due is enough
  // to allow a save.
  expect(canSave()).toBe(true);
  await press('Save changes');
  await press('Change meals now', 3000);
  go('Settings');
  await wait(100);
  expect(canSave()).toBe(false);
});

it('has next week planned anew, and leaves this one', async () => {
  await open();
  await press('Meals a day', 100);
  await press('Three meals and two snacks');
  await press('Save changes');
  await press('From next week', 100);
  expect(screen.getByText(SAVED)).toBeTruthy();
  // Checks the order as well, and that no request to clear the present plan is among them.
  expect(asked()).toEqual([SAVE, '/api/nut_program_refresh', '/api/nut_program_nw']);
  expect(events).toContainEqual(['applynutritionnextweekNUT']);
  expect([State.getShadowNutration(), State.getShadowNutration(true)]).toEqual([REPEATED, []]);
});

it('asks for more before it has a fixed plan made', async () => {
  // Set before `open`, which loads what the service offers.
  service.settings.fixed_meals = true;
  await open();
  await press('Meal plan', 100);
  await press('Fixed plan', 500);
  await press('Save changes');
  // Without ingredients, the save button leads to this message and not to the choice of when to
  // apply.
  expect(screen.getByText('Choose the ingredients of each meal first')).toBeTruthy();
  await press('OK', 500);
  // The question about breakfast is unfolded already.
  for (const food of ['Oats', 'Light feta']) await press(food);
  // Folds breakfast again, as 'Oats' is also pressed for dinner and should be found there only.
  await press('Choose the ingredients of your breakfast', 100);
  for (const [meal, ...foods] of [
    ['lunch', 'Fish', 'Meat'],
    ['dinner', 'Yogurt', 'Oats'],
  ]) {
    await press(`Choose the ingredients of your ${meal}`, 500);
    for (const food of foods) await press(food);
    await press(`Choose the ingredients of your ${meal}`, 100);
  }
  await press('Save changes');
  await press('Change meals now', 500);
  expect(service.log.find(({ path }) => path === SAVE)?.body).toMatchObject({
    info: {
      meal_program_type: 'fixed',
      breakfast_ing: 'ing_oats|ing_light_cheese',
      launch_ing: 'ing_fish|ing_meat',
      dinner_ing: 'ing_yoghurt|ing_oats',
    },
  });
});
