/*
 * Declares the questions about the ingredients of breakfast, lunch and dinner for a plan that
 * repeats. They get the same hint and type fields from ask, and their choices from ingredient.
 * createQuestions puts them after the diverse questions, and only if the fixed plan is offered.
 */
import type { Words } from '../../words';
import type { Choice, Question } from './types';

/**
 * Both texts are Words, so the compiler wouldn't notice if they were swapped: the message goes
 * first, the shorter summary second.
 */
const ask = (
  q_id: number,
  target_prop: string,
  [message, summary]: [Words, Words],
  choices: readonly Choice[],
): Question => ({
  q_id,
  target_prop,
  message,
  summary,
  subMessage: [
    'What do you usually have at home?',
    'إيه اللي موجود عندك في البيت؟',
    'ما المتوفر لديك في البيت؟',
  ],
  choices,
  choices_type: 'bubbles_exclude',
  system_type: 'fixed',
});

/**
 * Callers leave out the prefix, which is added here: 'chicken' becomes 'ing_chicken'.
 */
const ingredient = (value: string, ...words: Words): Choice => ({ value: `ing_${value}`, words });

/**
 * Breakfast offers these eight as they are, dinner a copy with yogurt as the ninth. An ingredient
 * added here therefore appears at both meals.
 */
const MORNING_AND_EVENING: readonly Choice[] = [
  ingredient('boiled_egg', 'Boiled eggs', 'بيض مسلوق'),
  ingredient('scrambled_egg', 'Scrambled eggs', 'بيض مخفوق'),
  ingredient('oats', 'Oats', 'شوفان'),
  ingredient('black_beans', 'Fava beans', 'فول'),
  ingredient('cottage_cheese', 'Cottage cheese', 'جبنة قريش'),
  ingredient('light_cheese', 'Light feta', 'جبنة لايت'),
  ingredient('cooked_cheese', 'Cooked cheese', 'جبنة مطبوخة'),
  ingredient('smoked_turkey_slice', 'Smoked turkey', 'تركي مدخن'),
];

/** The questions for a simple meal plan that repeats, made of a few ingredients per meal. */
export const fixedQuestions: readonly Question[] = [
  ask(
    11,
    'breakfast_ing',
    [
      ['Choose the ingredients of your breakfast', 'اختار مكونات الفطار', 'مكونات الفطور'],
      ['Breakfast', 'الفطار', 'الفطور'],
    ],
    MORNING_AND_EVENING,
  ),
  ask(
    12,
    'launch_ing',
    [
      ['Choose the ingredients of your lunch', 'اختار مكونات الغدا', 'مكونات الغداء'],
      ['Lunch', 'الغدا', 'الغداء'],
    ],
    [
      ingredient('chicken', 'Chicken', 'فراخ'),
      ingredient('meat', 'Meat', 'لحمة'),
      ingredient('fish', 'Fish', 'سمك'),
      ingredient('canned_tuna', 'Tuna', 'تونة'),
      ingredient('meat_kofta', 'Kofta', 'كفتة'),
    ],
  ),
  ask(
    13,
    'dinner_ing',
    [
      ['Choose the ingredients of your dinner', 'اختار مكونات العشا', 'مكونات العشاء'],
      ['Dinner', 'العشا', 'العشاء'],
    ],
    [...MORNING_AND_EVENING, ingredient('yoghurt', 'Yogurt', 'زبادي')],
  ),
];
