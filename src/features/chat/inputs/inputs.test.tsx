/*
 * Checks the chat's inputs from the outside: renders the one that `INPUTS` has for a question,
 * presses texts on the screen and compares what reaches `onAnswer`. `ask` resets the store and
 * renders, `press` acts on the latest render, and the function that `ask` returns reads the
 * answers at any later moment. Texts are looked up in Arabic, apart from foods, which appear with
 * their English titles.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { UserInfo } from '../../../api/records';
import { toggleFood } from '../../../helpers/foods';
import { resetStore } from '../../../store/testing';
import { getDefaultValue } from '../answers';
import { CHAT_MODELS } from '../models';
import { INPUTS } from '.';
import type { ChatAnswer, InputProps } from './types';

const SEND = 'متابعة';

interface Question extends Partial<InputProps> {
  info?: UserInfo;
  choices?: string[];
}

/** Renders the input of a question. Returns a function that lists the answers given so far. */
function ask(name: keyof typeof CHAT_MODELS, { info = {}, choices, ...props }: Question = {}) {
  // Comes before the render, so that the input finds this user in the store and nothing from an
  // earlier question.
  resetStore({ appState: { user: { info } } });
  const step = { model: CHAT_MODELS[name], choices };
  const Input = INPUTS[step.model]!;
  const onAnswer = jest.fn();
  const value = getDefaultValue(step, info);
  // `props` comes after the defaults, so a case can replace `answers` and `value`, but before
  // `step` and `onAnswer`, which stay those made here.
  render(<Input answers={[]} value={value} {...props} step={step} onAnswer={onAnswer} />);
  // Each call is a list with one argument. `flat` removes that one level, while lists inside an
  // answer's `value` stay whole.
  return () => onAnswer.mock.calls.flat();
}

/**
 * `getByText` throws unless exactly one element matches, so a missing or doubled text fails the
 * test here.
 */
const press = (...texts: string[]) => {
  for (const text of texts) fireEvent.press(screen.getByText(text));
};
const answered = (name: keyof typeof CHAT_MODELS, value: ChatAnswer['value']) =>
  [{ mode_id: CHAT_MODELS[name], value }] as ChatAnswer[];

// Each row has the question, its setup, the texts to press before the send button, and the one
// answer expected. In the `WeekDays` row three days are allowed and Saturday is 1: Sunday,
// Thursday and Saturday give 2, 6, 1, the second Sunday takes 2 away, Friday adds 7, and Tuesday
// is over the limit. That leaves [6, 1, 7], in the order of the presses. In the long
// `ExcludeItems` row the second press on the boiled eggs undoes the first.
test.each<[keyof typeof CHAT_MODELS, Question, string[], object]>([
  ['Height', {}, [], { value: 170, suffix: 'سم' }],
  ['Height', {}, ['١٧١'], { value: 171, suffix: 'سم' }],
  ['Pushups', {}, [], { value: 0, suffix: 'عدة' }],
  // A start value that isn't on the wheel isn't sent.
  ['weight_goal', { value: 180 }, [], { value: 30, suffix: 'كجم' }],
  ['Fat', { info: { gender: 'male' } }, [], { value: 27, suffix: '%' }],
  ['Fat', { value: 12 }, [], { value: 30, suffix: '%' }],
  ['WorkoutDays', {}, [], { value: 4 }],
  ['WorkoutDays', {}, ['٣'], { value: 3 }],
  [
    'WeekDays',
    { answers: answered('WorkoutDays', 3) },
    ['أحد', 'خميس', 'سبت', 'أحد', 'جمعة', 'تلات'],
    { value: [6, 1, 7] },
  ],
  ['FoodType', {}, [], { value: 'all', text: 'عادي' }],
  ['MealsRate', {}, ['تغيير كل يوم'], { value: '0', text: 'تغيير كل يوم' }],
  ['MealOptions', {}, ['لا'], { value: '', text: 'لا' }],
  // The empty text is an earlier "no", not a missing answer.
  ['MealOptions', { value: '' }, [], { value: '', text: 'لا' }],
  ['MealsCount', {}, [], { value: '4', text: '3 وجبات وسناك' }],
  ['ExcludeItems', {}, [], { value: '', text: 'لا يوجد تفضيلات' }],
  [
    'ExcludeItems',
    { value: 'fish_free', answers: answered('FoodType', 'vegan') },
    ['boiled eggs', 'kiwi', 'boiled eggs', 'apples'],
    { value: 'fish_free|kiwi|apple', text: 'fish، kiwi، apples' },
  ],
  ['mealProgramType', {}, ['نظام محدد'], { value: 'fixed', text: 'نظام محدد' }],
  ['Tools', {}, ['مشاية', 'دامبل'], { value: ['Treadmill', 'Dumbbells'] }],
])('%s, %j, after pressing %j: %j', (name, question, presses, given) => {
  const answers = ask(name, question);
  press(...presses, SEND);
  // The list has exactly one entry, so an answer sent too early or twice fails as well.
  expect(answers()).toEqual([given]);
});

test("a press on one of the script's answers is the answer; the middle length is the one to take", () => {
  const answers = ask('TrainingTarget', { choices: ['short', 'medium: 60', 'long'] });
  // Shown with Arabic digits, but sent as in the script.
  expect(screen.getAllByRole('button')[1]).toHaveTextContent('medium: ٦٠مرشح');
  press('medium: ٦٠');
  // There is no press on the send button in this test: the choice itself sends the answer.
  expect(answers()).toEqual([{ value: 'medium: 60', text: 'medium: 60' }]);
});

test('a day too many is not taken, and too few are not sent', () => {
  const answers = ask('WeekDays');
  // Four days are picked, one fewer than is accepted here, so the send button does nothing.
  press('سبت', 'أحد', 'اتنين', 'تلات', SEND);
  expect(answers()).toEqual([]);
  // Wednesday is the fifth day and completes the answer. Thursday would be the sixth and is
  // dropped.
  press('أربع', 'خميس', SEND);
  expect(answers()).toEqual([{ value: [1, 2, 3, 4, 5] }]);
});

test('who builds muscle at home needs weights', () => {
  const answers = ask('Tools', { info: { gender: 'female', goal: ['Build Muscle'], place: 'home' } });
  // `queryByText` gives null for a missing text, where `getByText` would throw.
  expect(screen.queryByText('وزن الجسم')).toBeNull();
  // A treadmill alone is not enough for this goal. The bar added below makes the same selection
  // valid.
  press('مشاية', SEND);
  expect(answers()).toEqual([]);
  press('بار', SEND);
  expect(answers()).toEqual([{ value: ['Treadmill', 'Bar'] }]);
  // "No equipment" from before the goal was changed can't be sent either.
  const later = ask('Tools', { info: { goal: ['Build Muscle'], place: 'home' }, value: ['No Equipment'] });
  press(SEND);
  expect(later()).toEqual([]);
});

test('"nothing" and foods exclude each other', () => {
  const foods = ['milk', 'nothing', 'fish', 'egg', 'fish'];
  // Step k toggles the first k foods, starting from an empty text, so the list shows the state
  // after each press: "nothing" replaces milk, fish replaces "nothing", egg is added behind "|",
  // and the second fish removes the first.
  const steps = foods.map((_, last) => foods.slice(0, last + 1).reduce(toggleFood, ''));
  expect(steps).toEqual(['milk', 'nothing', 'fish', 'fish|egg', 'egg']);
});

test('two cheeses make no breakfast', () => {
  const answers = ask('breakfastIngredients', { info: { gender: 'female' } });
  press('جبنة لايت');
  // The lookup is itself the check, since it throws if the hint is missing. The hint addresses a
  // woman, which is why the user above has a gender.
  screen.getByText('من فضلك اختاري عنصرين على الأقل أو أكثر');
  press('جبنة مطبوخة', SEND);
  screen.getByText('برجاء اختيار عنصر آخر لنظام صحي أكثر');
  expect(answers()).toEqual([]);
  // Oats are added and the second press on the light cheese removes it, so one cheese and one
  // other ingredient remain.
  press('شوفان', 'جبنة لايت', SEND);
  const [{ value, text }] = answers();
  expect(value.map((item: { value: string }) => item.value)).toEqual(['ing_cooked_cheese', 'ing_oats']);
  expect(text).toBe('جبنة مطبوخة | شوفان');
});

test('who eats no meat is offered three kinds of days, others a fasting one too', () => {
  ask('MealsCount', { answers: answered('FoodType', 'vegetarian') });
  expect(screen.getAllByRole('radio')).toHaveLength(3);
  // Renders a second time within the test. `screen` then refers to this latest render, so the
  // radios of the first one aren't counted.
  ask('MealsCount', { answers: answered('FoodType', 'all') });
  expect(screen.getAllByRole('radio')).toHaveLength(4);
});

test('a name needs a letter', () => {
  const answers = ask('Name');
  const field = screen.getByPlaceholderText('الإجابة هنا...');
  fireEvent.changeText(field, '  ');
  fireEvent(field, 'submitEditing');
  fireEvent.changeText(field, 'منى');
  fireEvent(field, 'submitEditing');
  // One answer in the list proves that submitting the blanks sent nothing.
  expect(answers()).toEqual([{ value: 'منى', text: 'منى' }]);
});

describe('the birth date', () => {
  // Ages depend on today's date, so the clock stands still at noon on 10 July 2026, local time.
  beforeEach(() => jest.useFakeTimers({ now: new Date('2026-07-10T12:00') }));
  afterEach(() => jest.useRealTimers());

  test('is no answer until the wheels are touched, or one was known', () => {
    const answers = ask('Age');
    press(SEND);
    expect(answers()).toEqual([]);
    press('٢٠١٢', SEND);
    // Only the year was touched, so day and month are where the wheels start, 31 December. That
    // birthday is still to come in 2026, hence 13 and not 14.
    expect(answers()).toEqual([{ value: 13, suffix: 'سنة', birthDate: '2012-12-31' }]);
    const known = ask('Age', { birthDate: '1995-07-11' });
    press(SEND);
    // The 31st birthday is tomorrow by the fixed clock, so the age is still 30.
    expect(known()).toEqual([{ value: 30, suffix: 'سنة', birthDate: '1995-07-11' }]);
  });

  test('a wheel that still rolls counts as it shows', () => {
    const answers = ask('Age', { value: 30, birthDate: '1995-07-11' });
    const years = screen.getByText('١٩٩٥').parent!;
    let wheel = years;
    // Climbs from the text to the element that handles scrolling, because the events below have to
    // be fired there.
    while (!wheel.props.onScrollBeginDrag) wheel = wheel.parent!;
    fireEvent(wheel, 'scrollBeginDrag');
    // 40 years below 1950 at 40 a row is 1600, and 7 more leaves the wheel between two rows. The
    // nearest row, 1990, counts. No event ends the drag, so the wheel is still rolling when the
    // answer is sent.
    fireEvent.scroll(wheel, { nativeEvent: { contentOffset: { y: (1990 - 1950) * 40 + 7 } } });
    press(SEND);
    expect(answers()).toEqual([{ value: 35, suffix: 'سنة', birthDate: '1990-07-11' }]);
  });
});
