/*
 * Walks a member through the questionnaire before the first meal plan, against a test service
 * whose request log and faults the tests control. `open` puts the member in the unanswered state
 * and empties the log, and `answerAll` brings the questionnaire to its last button. Between them
 * the tests compare what was sent to the service, what the store says about the member, and which
 * screen is shown. The clock is faked, so the waits decide whether the next press counts and
 * whether a reply has come.
 */
import { act, screen } from '@testing-library/react-native';
import type { UserInfo } from '../../../../api/records';
import { getNutrQuestions, loadSubs, updateUserInfo, updateUserInfoLocal } from '../../../../store/actions';
import { fakeTime } from '../../../../store/actions/testing';
import { root } from '../../../../store/root';
import { connectionChanged } from '../../../../store/slices/network';
import { State } from '../../../../store/state';
import { events, find, openOnline, press, service, wait } from '../../../../widgets/screen/testing';
import { MealsSystem } from './MealsSystem';
import { QuestionSystem } from './QuestionSystem';

const QUESTIONS = '/api/elementv2/nutScript';
const SAVE = '/api/user/info';
const PLAN = '/api/nut_program_clear';
const DONE = 'Prepare my meal plan';
/** Milliseconds after which a press no longer counts as the second half of a double tap. */
const DOUBLE_TAP = 450;

/** Opens the first question, or the choice between the kinds of plans, for a member who hasn't answered yet. */
async function open(route: 'QuestionSystem' | 'MealsSystem' = 'QuestionSystem', info: UserInfo = {}) {
  const opened = await openOnline(() => null, {
    routes: ['Tabbed', 'Day'],
    others: ['Landing'],
    screens: { QuestionSystem, MealsSystem },
    state: { appState: { ac: service.tokenOf('member'), selectedLanguage: 3, appLang: 'en' } },
  });
  await act(async () => void root.dispatch(loadSubs(true, false, 'home')));
  await wait(1000);
  await act(async () => void root.dispatch(getNutrQuestions()));
  const unasked = { use_new_nut_system: false, answer_nut_system: false, meal_program_type: undefined };
  await act(async () => void root.dispatch(updateUserInfo(unasked)));
  await wait();
  // `info` is spread last, so the answers that a test passes win over the cleared fields.
  await act(async () => void root.dispatch(updateUserInfoLocal({ user: { info: { ...unasked, ...info } } })));
  // Requests made by the setup must not count, because the tests compare whole lists and numbers
  // of requests.
  service.log.length = 0;
  opened.go(route);
  await wait(DOUBLE_TAP);
  return opened;
}

const saves = () => service.log.filter(({ path }) => path === SAVE).map(({ body }) => body);

/** Answers all questions, and presses "Next" after the last one. */
async function answerAll() {
  // Each round first leaves a question and then answers the one that follows, which works because
  // the first question opens with an answer.
  for (const answer of ['Vegan', 'Nuts', 'Every day']) {
    await press('Next', DOUBLE_TAP);
    await press(answer);
  }
  await press('Next', DOUBLE_TAP);
}

beforeEach(() => {
  fakeTime();
  service.reset();
});
afterEach(() => jest.useRealTimers());

it('saves the answers once, has the plan made from them, and leaves for the home', async () => {
  const { stack } = await open();
  expect(screen.getByText('1 of 7')).toBeTruthy();
  // The usual number of meals is chosen already.
  await answerAll();
  // The list began with seven questions. The total falls to four because a completed questionnaire
  // counts only up to the current question, at index 3.
  expect(screen.getByText('4 of 4')).toBeTruthy();
  expect(screen.queryByText('Next')).toBeNull();
  await press(DONE, 1000);
  // Comparing the whole list proves that there was a single save. `toEqual` ignores undefined
  // fields, so an unset `meal_program_type` doesn't disturb the match.
  expect(saves()).toEqual([
    {
      info: {
        use_new_nut_system: true,
        answer_nut_system: true,
        meals_count_pref: '4',
        meals_style_pref: 'vegan',
        meals_filter_pref: 'tree_nut_free',
        meals_change_pref: '0',
        meals_cuisine_pref: '',
      },
    },
  ]);
  expect(service.log.map(({ path }) => path)).toContain(PLAN);
  expect(events).toContainEqual(['do_nutrition_clear', { from: 'qs_nutrigoalchange' }]);
  expect([State.getNutrQuestionsAnsweredState(), State.getRedDotState()]).toEqual([true, true]);
  expect(stack()).toEqual(['Tabbed']);
});

it('passes over no question by a double tap, and prepares nothing', async () => {
  await open('QuestionSystem', { meals_style_pref: 'vegetarian', meals_filter_pref: 'tree_nut_free' });
  await press('Next', 200);
  // This press comes too soon after the one before and is swallowed. Otherwise the vegetarian
  // question would be gone by now.
  await press('Next', 200);
  // The answers from the first chat are already chosen.
  expect(find('Vegetarian')).toBeChecked();
  await press('Next', 200);
  // Answers ignore such an early press too, so a second tap on "Next" can't choose a food on the
  // page that has just appeared.
  await press('Oats', 200);
  expect(find('Nuts')).toBeChecked();
  expect(find('Oats')).not.toBeChecked();
  await press('Oats');
  await press('Next', DOUBLE_TAP);
  await press('Every day');
  await press('Next');
  // The last button also ignores a press that follows "Next" too closely, so even 500 ms later no
  // save has gone out.
  await press(DONE, 500);
  expect(saves()).toEqual([]);
  await press(DONE, 500);
  expect(saves()).toMatchObject([
    { info: { meals_style_pref: 'vegetarian', meals_filter_pref: 'tree_nut_free|oats' } },
  ]);
});

it('keeps the answers after a refused save, and goes on asking who has no plan', async () => {
  const { shown } = await open();
  await answerAll();
  service.fault({ path: SAVE, status: 500, times: 1 });
  await press(DONE, 500);
  expect(shown()[0]).toBe('QuestionSystem');
  expect(State.getNutrQuestionsAnsweredState()).toBe(false);
  // The chosen "Vegan" must not show up in the profile, since the service refused it.
  expect(State.getUserInfo().meals_style_pref).toBe('all');
  await press('OK', 500);

  // Offline, the button's handler returns before it sends anything, so the count stays at the one
  // refused save.
  act(() => void root.dispatch(connectionChanged(false)));
  await press(DONE, 500);
  expect(saves()).toHaveLength(1);
  act(() => void root.dispatch(connectionChanged(true)));
  await press(DONE, 1000);
  expect(saves()).toHaveLength(2);
  // The second save repeats the first, which shows that the answers outlived both the failure and
  // the time offline.
  expect(saves()[1]).toMatchObject(saves()[0] as object);
  expect(shown()[0]).toBe('Tabbed');
});

it('tells when the new plan did not come, and asks for it again', async () => {
  const { shown } = await open();
  await answerAll();
  service.fault({ path: PLAN, status: 500, times: 1 });
  await press(DONE, 1000);
  // The plan is loaded without being awaited, so its failure doesn't hold the member on the
  // questionnaire.
  expect(shown()[0]).toBe('Tabbed');
  const asked = () => service.log.filter(({ path }) => path === PLAN).length;
  expect([asked(), Boolean(screen.queryByText(/your new meals haven't come/))]).toEqual([1, true]);
  await press('Try again', 1000);
  expect([asked(), Boolean(screen.queryByText(/your new meals haven't come/))]).toEqual([2, false]);
});

it('counts nobody as having answered before the service has the answers', async () => {
  const { shown } = await open();
  await answerAll();
  // The delay is longer than the test waits, which keeps the save pending until `end` is called
  // and lets the state in between be checked.
  const end = service.fault({ path: SAVE, delay: 20_000 });
  await press(DONE, 1000);
  // This is what a restart would find now.
  expect([State.getNutrQuestionsAnsweredState(), shown()[0]]).toEqual([false, 'QuestionSystem']);
  end();
  await wait(1000);
  expect([State.getNutrQuestionsAnsweredState(), shown()[0]]).toEqual([true, 'Tabbed']);
});

it('asks the service for missing questions once, and again when told to', async () => {
  // Starts on the choice of plans, so that the store can be emptied before the questionnaire
  // mounts and reads it.
  const { go } = await open('MealsSystem');
  act(() => void root.dispatch({ type: 'GET_NUTR_QUESTIONS', nutr_questions: [] }));
  service.fault({ path: QUESTIONS, drop: true, times: 1 });
  go('QuestionSystem');
  await wait(100);
  expect(service.log.filter(({ path }) => path === QUESTIONS)).toHaveLength(1);
  expect(find('Back')).toBeTruthy();
  // A successful reply with an empty list is another case than a dropped request, and it must
  // leave a way to try again as well.
  service.fault({ path: QUESTIONS, status: 200, body: [], times: 1 });
  await press('Try again', 100);
  expect(screen.getByText(/wrong on our side/)).toBeTruthy();
  await press('Try again', 100);
  expect(screen.getByText('How many meals a day suit you?')).toBeTruthy();
});

it('asks for the ingredients of a fixed plan, and leads back to the choice of plans', async () => {
  service.settings.fixed_meals = true;
  const { shown } = await open('MealsSystem');
  await press('Fixed plan', DOUBLE_TAP);
  expect(shown()).toEqual(['QuestionSystem', { mealProgram: 'fixed' }]);
  expect(screen.getByText('Choose the ingredients of your breakfast')).toBeTruthy();
  // The route has no `goBack` param, so the hook asks `ApplyingFixedNutFlow` and picks the choice
  // of plans over the landing screen.
  await press('Back');
  expect(shown()[0]).toBe('MealsSystem');
  expect(State.getUserInfo().meal_program_type).toBe('fixed');
  // The kind that is already chosen can be pressed again.
  await press('Fixed plan', DOUBLE_TAP);
  expect(shown()[0]).toBe('QuestionSystem');
  await press('Back');
  await press('Diverse plan', 100);
  expect(screen.getByText('How many meals a day suit you?')).toBeTruthy();
});
