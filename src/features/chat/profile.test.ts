/*
 * Checks how answers become profile fields, first kind by kind through `extractBasicInfo`, then as
 * a whole through `resultOf`. `questionnaire` builds a script and its answers from pairs of model
 * and value, so that each answer points at its own step.
 */
import type { UserInfo } from '../../api/records';
import type { AnswerValue, ChatAnswer } from './inputs/types';
import { CHAT_MODELS as ASKS } from './models';
import { extractBasicInfo, resultOf } from './profile';

type Given = [model: number, value: AnswerValue];

const questionnaire = (...given: Given[]) => ({
  script: given.map(([model]) => ({ model })),
  answers: given.map(([mode_id, value], pointer): ChatAnswer => {
    // The position in the list serves as `pointer`, because the script above is made from the same
    // list in the same order.
    return { value, value_text: '', suffix: '', pointer, mode_id };
  }),
});

const infoOf = (...given: Given[]): UserInfo => {
  const { script, answers } = questionnaire(...given);
  return extractBasicInfo(script, answers);
};

const oats = { title_Ar: 'شوفان', title_En: 'oats', value: 'ing_oats', summary: 'شوفان' };

// In the "both" row the text names two lengths, and long wins because `lengthOf` looks for it
// first. In "the later level" both questions write `level`, so the 50 replaces the 100.
test.each<[string, Given[], UserInfo]>([
  ['medium, in capitals', [[ASKS.TrainingTarget, 'Medium length']], { duration: 'medium' }],
  ['both', [[ASKS.TrainingTarget, 'medium or long']], { duration: 'long' }],
  ['neither', [[ASKS.TrainingTarget, 'سريعة']], { training_target: 'تمارين من 25-40 دقيقة' }],
  ['Arabic', [[ASKS.TrainingTarget, 'متوسطة']], { training_target: 'تمارين من 41-60 دقيقة' }],
  ['normal', [[ASKS.TrainingMode, 'Normal']], { modes: ['low_intensity'] }],
  ['high', [[ASKS.TrainingMode, 'شدة عالية']], { modes: ['high_intensity'] }],
  ['nearly the highest level', [[ASKS.Level, 99]], { level: 3 }],
  [
    'the later level',
    [
      [ASKS.Level, 100],
      [ASKS.NutritionLevel, 50],
    ],
    { level: 2 },
  ],
  ['days alone', [[ASKS.WorkoutDays, 3]], { days: 3, weekDays: [1, 2, 3] }],
  [
    'ingredients',
    [[ASKS.breakfastIngredients, [oats, { ...oats, value: 'yoghurt' }]]],
    { breakfast_ing: 'ing_oats|yoghurt' },
  ],
  // An unreadable answer is left out. The others are still written.
  [
    'a spoilt answer',
    [
      [ASKS.dinnerIngredients, 5],
      [ASKS.Height, 180],
    ],
    { height: 180 },
  ],
])('writes %s into the profile', (_name, given, info) => {
  // Compares only the fields named in the row. A length, for example, also writes
  // `training_target`.
  expect(infoOf(...given)).toMatchObject(info);
});

test('the training days of a week begin with today, the picked ones stay as picked', () => {
  // Month 0 is January, and 6 January 2024 is a Saturday, day 1 of the app's week, so the marks
  // need no shift.
  jest.useFakeTimers({ now: new Date(2024, 0, 6, 12) });
  const days: Given = [ASKS.WeekDays, [5, 1, 3]];
  expect(infoOf(days)).toEqual({ weekDaysNumbers: [5, 1, 3], weekDays: [1, 0, 1, 0, 1, 0, 0] });
  jest.setSystemTime(new Date(2024, 0, 7, 12));
  // On Sunday the list starts one day later: the mark for Saturday moves from the first place to
  // the last.
  expect(infoOf(days).weekDays).toEqual([0, 1, 0, 1, 0, 0, 1]);
});

test('the result is the whole profile, with marks for what the questionnaire was about', () => {
  const present: UserInfo = { name: 'Sara', height: 150, weight: 80, org_weight: 90, focus: 'nutrition' };
  const chat = { trainer: { id: 9 }, ...questionnaire([ASKS.Height, 165]) };
  const { info, trainer_id } = resultOf(chat, present);
  expect(trainer_id).toBe(9);
  // Only the height was answered. The weight wasn't, so both `weight` and `org_weight` keep their
  // present values.
  expect(info).toMatchObject({ name: 'Sara', height: 165, weight: 80, org_weight: 90 });
  expect(info).toMatchObject({ finishedWorkoutsWizard: false, answer_nut_system: true });
  expect(present.height).toBe(150);
  // A given `flow` outweighs the nutrition focus in the profile.
  expect(resultOf({ ...chat, flow: 'all' }, present).info.finishedWorkoutsWizard).toBe(true);
});
