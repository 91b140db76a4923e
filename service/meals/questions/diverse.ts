/*
 * Declares the questions for a varied meal plan, with their texts as Words; createQuestions later
 * turns them into records and keeps their order. That is the array's order, not that of q_id: the
 * way of eating (3) comes before the foods to leave out (2), because its answer decides which
 * foods are listed. Dish choices take their names from RECIPES while the module loads, so an id
 * without a recipe fails right then. The values matter beyond the questions: wishesOf reads the
 * stored answers, and allows compares foods exactly as written, capitals included.
 */
import type { NutritionChoice } from '../../../src/api/records';
import type { Diet } from '../../content/drawing/diets';
import type { Words } from '../../words';
import { RECIPES } from '../recipes';
import type { Choice, Question } from './types';

/**
 * The keys are the values of the two choices that dishes makes. Question 7 also names 'economic'
 * in its include_prop_dict, so a renamed key has to change there too. The words become the short
 * text of a choice: dishes(9003, 9001) gives 'economic' the title "Fava beans with bread" but the
 * summary "Everyday ingredients". That suits questions 4 and 5, which share one target_prop, so
 * the answer stands for a kind of meal and not for one dish. With `satisfies` the words are
 * checked while the compiler still knows the exact keys.
 */
const KINDS = {
  economic: ['Everyday ingredients', 'مكونات متوفرة'],
  exotic: ['Special ingredients', 'مكونات مميزة'],
} satisfies Record<string, Words>;

/**
 * The ways of eating without meat and fish, spelled as the values of question 3. Foods that only
 * vegans avoid, such as milk and eggs, name just 'vegan' instead, so that vegetarians can still
 * choose to leave them out. Question 4 uses the list to be left out for both ways, while question
 * 5 says it the other way round and includes only 'all'. Its users share this one array, so it
 * must not be changed in place.
 */
const PLANT_BASED = ['vegetarian', 'vegan'];

/**
 * The name has to be a Diet because it becomes part of a file name: with any string allowed, a
 * misspelt one would compile and lead to no picture.
 */
const sign = (name: Diet): NutritionChoice['icon'] => {
  // For 'vegan' and 'orange' the file is vegan_orange.svg, so a renamed diet needs renamed files.
  const address = (colour: string) => `assets/nut_script/${name}_${colour}.svg`;
  // Each key equals the colour in its file name. A further colour needs a file for every diet that
  // has a sign: all, vegetarian and vegan.
  return { orange: address('orange'), white: address('white'), gray: address('gray') };
};

/** `leftOutBy`: ways of eating that exclude this food anyway, so that the question doesn't list it. */
const food = (value: string, words: Words, leftOutBy?: string[]): Choice => ({
  value,
  words,
  ...(leftOutBy && { exclude_prop: 'meals_style_pref', exclude_prop_val: leftOutBy }),
});

/** Two dishes by their recipes' ids: one of everyday ingredients, one of more expensive ones. */
const dishes = (...ids: [economic: number, exotic: number]): Choice[] =>
  (['economic', 'exotic'] as const).map((value, i) => ({
    value,
    words: RECIPES.find(({ id }) => id === ids[i])!.name,
    short: KINDS[value],
    image: `m/${ids[i]}.jpg`,
  }));

/** The questions for a meal plan with many different recipes. */
export const diverseQuestions: readonly Question[] = [
  {
    q_id: 1,
    target_prop: 'meals_count_pref',
    message: [
      'How many meals a day suit you?',
      'اختار عدد الوجبات المناسب في اليوم',
      'كم وجبة تناسبك في اليوم؟',
    ],
    summary: ['Meals a day', 'عدد الوجبات'],
    choices: [
      { value: '5', words: ['Three meals and two snacks', '٣ وجبات و٢ سناك', '٣ وجبات ووجبتان خفيفتان'] },
      {
        value: '4',
        words: ['Three meals and a snack', '٣ وجبات وسناك', '٣ وجبات ووجبة خفيفة'],
        sub_title: ['Best', 'الأفضل'],
        default: true,
      },
      {
        value: '3',
        words: ['Three meals', '٣ وجبات'],
        desc: ['Breakfast, lunch and dinner', 'فطار وغدا وعشا', 'فطور وغداء وعشاء'],
      },
      {
        value: 'ramadan',
        words: ['Intermittent fasting', 'صيام متقطع'],
        desc: ['Two meals and a snack', 'وجبتين وسناك', 'وجبتان ووجبة خفيفة'],
      },
    ],
  },
  {
    q_id: 3,
    target_prop: 'meals_style_pref',
    message: ['How do you eat?', 'اختار طريقة أكلك', 'ما طريقة أكلك؟'],
    summary: ['Way of eating', 'طريقة الأكل'],
    choices: [
      { value: 'all', words: ['Everything', 'باكل كل حاجة', 'آكل كل شيء'], icon: sign('all') },
      {
        value: 'vegetarian',
        words: ['Vegetarian', 'نباتي'],
        desc: ['No meat and no fish', 'من غير لحوم وأسماك', 'دون لحوم وأسماك'],
        icon: sign('vegetarian'),
        reset_target_prop: 'meals_filter_pref',
      },
      {
        value: 'vegan',
        words: ['Vegan', 'نباتي صرف'],
        desc: ['Nothing from animals', 'من غير أي منتج حيواني', 'دون أي منتج حيواني'],
        icon: sign('vegan'),
        reset_target_prop: 'meals_filter_pref',
      },
    ],
  },
  {
    q_id: 2,
    target_prop: 'meals_filter_pref',
    message: [
      'Which foods should we leave out?',
      'اختار الأكل اللي نستبعده من نظامك',
      'ما الأطعمة التي نستبعدها من نظامك؟',
    ],
    subMessage: [
      'Leave it as it is if you eat everything',
      'لو كل الأكل مناسب، يلا نكمّل على طول',
      'إن كانت كلها مناسبة، فلنتابع',
    ],
    summary: ['Foods left out', 'الأكل المستبعد'],
    choices_type: 'bubbles_exclude',
    choices: [
      food('milk_free', ['Milk', 'لبن', 'حليب'], ['vegan']),
      food('fish_free', ['Fish', 'سمك'], PLANT_BASED),
      food('chicken_free', ['Chicken', 'فراخ', 'دجاج'], PLANT_BASED),
      food('egg_free', ['Eggs', 'بيض'], ['vegan']),
      food('red_meat_free', ['Meat', 'لحوم'], PLANT_BASED),
      food('tree_nut_free', ['Nuts', 'مكسرات']),
      food('cheese', ['Cheese', 'جبنة', 'جبن'], ['vegan']),
      food('oats', ['Oats', 'شوفان']),
      food('banana', ['Bananas', 'موز']),
      food('aubergine', ['Eggplant', 'باذنجان']),
      food('Falafel', ['Falafel', 'فلافل']),
      food('Black Beans', ['Fava beans', 'فول']),
    ],
  },
  {
    q_id: 4,
    target_prop: 'meals_class_pref',
    title: ['Which breakfast would you rather have?', 'إيه الفطار المفضل عندك؟', 'ما فطورك المفضل؟'],
    message: ['Breakfast', 'الفطار', 'الفطور'],
    summary: ['Kind of meals', 'نوع الوجبات'],
    choices_type: 'images',
    choices: dishes(9003, 9001),
    exclude_prop: 'meals_style_pref',
    exclude_prop_val: PLANT_BASED,
  },
  {
    q_id: 5,
    target_prop: 'meals_class_pref',
    title: ['And which lunch?', 'والغدا المفضل؟', 'وما غداؤك المفضل؟'],
    message: ['Lunch', 'الغدا', 'الغداء'],
    summary: ['Kind of meals', 'نوع الوجبات'],
    choices_type: 'images',
    hide_in_setting: true,
    choices: dishes(9023, 9022),
    include_prop_dict: { meals_style_pref: ['all'] },
  },
  {
    q_id: 6,
    target_prop: 'meals_change_pref',
    message: ['How often should your meals change?', 'وجباتك تتغير كل قد إيه؟', 'كم مرة تتغير وجباتك؟'],
    summary: ['Change of meals', 'تغيير الوجبات'],
    ui_type: 'row',
    choices: [
      { value: '0', words: ['Every day', 'كل يوم'] },
      {
        value: '3',
        words: ['They may repeat', 'ممكن تتكرر', 'يمكن أن تتكرر'],
      },
    ],
  },
  {
    q_id: 7,
    target_prop: 'meals_options_pref',
    message: ['Do you have time to cook?', 'عندك وقت للطبخ؟', 'هل لديك وقت للطبخ؟'],
    summary: ['Time to cook', 'وقت الطبخ'],
    choices: [
      { value: '', words: ['Yes, I cook', 'أيوه، بطبخ', 'نعم، أطبخ'] },
      {
        value: 'options_order_friendly',
        words: ['No time to cook', 'مفيش وقت', 'لا وقت لدي'],
        desc: ['Meals that are easy to order', 'وجبات سهل طلبها جاهزة', 'وجبات يسهل طلبها جاهزة'],
      },
    ],
    include_prop_dict: { meals_style_pref: ['all'], meals_class_pref: ['economic'] },
  },
  {
    q_id: 8,
    target_prop: 'meals_cuisine_pref',
    message: ['Which cuisine do you like?', 'مطبخك المفضل إيه؟', 'ما مطبخك المفضل؟'],
    summary: ['Cuisine', 'المطبخ'],
    hide_in_nutr: true,
    choices: [
      { value: '', words: ['Egyptian', 'مصري'] },
      { value: 'cuisine_saudi', words: ['Saudi', 'سعودي'] },
    ],
  },
];
