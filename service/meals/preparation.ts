/*
 * Holds the description and the cooking steps of the dishes, looked up by recipe id when
 * createRecipe builds what the app shows. The table is put together once, at load: the entries of
 * PLANT_PREPARATION are spread in first, then the ones written here follow. An id in both would
 * silently take the text from here, since the compiler doesn't report a repeat across a spread;
 * the two sets of ids don't overlap now. Steps shared by several dishes, such as BOIL_PASTA, are
 * imported constants, so a change to one reaches each dish that lists it.
 */
import type { Words } from '../words';
import { BOIL_PASTA, BOIL_RICE } from './cookedSteps';
import { PLANT_PREPARATION } from './plantPreparation';

/**
 * The texts of one dish; its name, minutes and ingredients are in the Recipe, and only the id
 * joins the two. A new recipe therefore needs an entry in one of the two tables as well, or
 * createRecipe fails on it, even when the dish is merely offered as an alternative.
 * plantPreparation.ts takes this type with `import type`, which leaves nothing at run time. A
 * normal import of a value from here would close a circle between the two modules, and the spread
 * below could then run before PLANT_PREPARATION is ready.
 */
export interface Preparation {
  /**
   * Sent as `desc`, in the one language that was asked for. The texts stand in a fixed order,
   * English first and then Arabic, with either one Arabic wording, as for 9001, or two, as for
   * 9002. Some descriptions name a time: 9004 says five minutes and 9031 says ten. The app also
   * gets `recipe.minutes` as a separate field, so a change to one of the two needs a look at the
   * other, or the user reads two different times for the same dish.
   */
  about: Words;
  /**
   * In the order of cooking, since createRecipe sends them as they stand. The amounts are left out
   * on purpose of the plate: portionOf sizes each one for the user's energy, and the measured
   * amounts go out in the list of ingredients, so a fixed number of grams here would contradict
   * it. Ratios hold for any size: chicken that loses a quarter goes from 200 grams raw to 150
   * cooked. The list is readonly because entries such as BOIL_RICE are the same object in several
   * dishes, and changing one in place would change them all.
   */
  steps: readonly Words[];
}

/** By the recipe's id. */
export const PREPARATION: Record<number, Preparation> = {
  ...PLANT_PREPARATION,
  9001: {
    about: ['A soft omelette with tomato and fresh greens.', 'أومليت طري بالطماطم والخضار الورقي.'],
    steps: [
      ['Beat the eggs with a pinch of salt.', 'نخفق البيض مع رشة ملح.'],
      [
        'Heat the oil in a non-stick pan over a medium heat and pour the eggs in.',
        'نسخّن الزيت في طاسة تيفال على نار متوسطة ونصب البيض.',
        'نسخّن الزيت في مقلاة غير لاصقة على نار متوسطة ونصبّ البيض.',
      ],
      [
        'When the edges are firm, fold the omelette and leave it for one more minute.',
        'لما الأطراف تمسك، نطوي الأومليت ونسيبه دقيقة كمان.',
        'عندما تتماسك الأطراف، نطوي الأومليت ونتركه دقيقة أخرى.',
      ],
      [
        'Serve it with sliced tomato, greens and warm bread.',
        'نقدّمه مع شرايح الطماطم والخضار وعيش سخن.',
        'نقدّمه مع شرائح الطماطم والخضار وخبز ساخن.',
      ],
    ],
  },
  9002: {
    about: ['Warm, creamy and quick.', 'دافي وكريمي وسريع.', 'دافئ وكريمي وسريع.'],
    steps: [
      [
        'Bring the milk to a simmer and stir the oats in.',
        'نسخّن اللبن ونقلّب فيه الشوفان.',
        'نسخّن الحليب ونقلّب فيه الشوفان.',
      ],
      ['Stir for three minutes, until it thickens.', 'نقلّب ٣ دقايق لحد ما يتقل.', 'نقلّب ٣ دقائق حتى يثخن.'],
      [
        'Slice the banana on top, with a little cinnamon.',
        'نقطّع الموز على الوش مع رشة قرفة.',
        'نقطّع الموز فوقه مع رشة قرفة.',
      ],
    ],
  },
  9004: {
    about: [
      'Cool, crisp and ready in five minutes.',
      'خفيف ومنعش وجاهز في ٥ دقايق.',
      'خفيف ومنعش وجاهز في ٥ دقائق.',
    ],
    steps: [
      [
        'Slice the cucumber and lay it on a plate.',
        'نقطّع الخيار حلقات ونرصّه في الطبق.',
        'نقطّع الخيار حلقات ونضعه في الطبق.',
      ],
      [
        'Put the cheese in the middle, with dried mint and the oil.',
        'نحط الجبنة في النص مع رشة نعناع ناشف والزيت.',
        'نضع الجبن في الوسط مع رشة نعناع مجفف والزيت.',
      ],
      ['Warm the bread.', 'نسخّن العيش.', 'نسخّن الخبز.'],
    ],
  },
  9011: {
    about: ['Something sweet before a workout.', 'حاجة حلوة قبل التمرين.', 'شيء حلو قبل التمرين.'],
    steps: [
      ['Take the stones out of the dates.', 'نشيل نوى التمر.', 'نزيل نوى التمر.'],
      ['Lay them on the yogurt.', 'نحط التمر على الزبادي.', 'نضع التمر على الزبادي.'],
    ],
  },
  9014: {
    about: [
      'Like a milkshake, without the sugar.',
      'زي الميلك شيك بس من غير سكر.',
      'كالميلك شيك، لكن بلا سكر.',
    ],
    steps: [
      [
        'Put the banana and the cold milk into a blender.',
        'نحط الموز واللبن الساقع في الخلاط.',
        'نضع الموز والحليب البارد في الخلاط.',
      ],
      [
        'Blend for one minute and drink it at once.',
        'نضربهم دقيقة ونشربه على طول.',
        'نخلطهما دقيقة ونشربه فورًا.',
      ],
    ],
  },
  9021: {
    about: [
      'Juicy chicken from the grill, with white rice and greens.',
      'فراخ مشوية طرية مع أرز أبيض وخضار.',
      'دجاج مشوي طري مع أرز أبيض وخضار.',
    ],
    steps: [
      [
        'Rub the chicken with the oil, lemon, garlic and paprika, and leave it for ten minutes.',
        'نتبّل الفراخ بالزيت وليمون وتوم وبابريكا ونسيبها ١٠ دقايق.',
        'نتبّل الدجاج بالزيت والليمون والثوم والبابريكا ونتركه ١٠ دقائق.',
      ],
      BOIL_RICE,
      [
        'Grill the chicken for six minutes on each side. It loses a quarter of its weight.',
        'نشوي الفراخ ٦ دقايق لكل ناحية. وزنها بينقص الربع.',
        'نشوي الدجاج ٦ دقائق لكل جانب. ينقص وزنه الربع.',
      ],
      [
        'Let it rest for two minutes, then serve it with the rice and the greens.',
        'نسيبها ترتاح دقيقتين ونقدّمها مع الأرز والخضار.',
        'نتركه يرتاح دقيقتين ونقدّمه مع الأرز والخضار.',
      ],
    ],
  },
  9022: {
    about: ['Lemon, herbs, a large salad and tahini.', 'ليمون وأعشاب وطبق سلطة كبير وطحينة.'],
    steps: [
      ['Heat the oven to 200 degrees.', 'نسخّن الفرن على ٢٠٠ درجة.'],
      [
        'Lay the fish on baking paper with lemon, cumin and the oil.',
        'نحط السمك على ورق زبدة مع ليمون وكمون والزيت.',
        'نضع السمك على ورق زبدة مع الليمون والكمون والزيت.',
      ],
      [
        'Bake it for 15 minutes. It loses a fifth of its weight.',
        'ندخّله الفرن ١٥ دقيقة. وزنه بينقص الخمس.',
        'نضعه في الفرن ١٥ دقيقة. ينقص وزنه الخمس.',
      ],
      [
        'Meanwhile cut the salad, and stir the tahini with lemon and water.',
        'في الوقت ده نقطّع السلطة، ونقلّب الطحينة مع ليمون ومية.',
        'في هذا الوقت نقطّع السلطة، ونقلّب الطحينة مع الليمون والماء.',
      ],
      ['Serve it all with the bread.', 'نقدّم الكل مع العيش.', 'نقدّم الكل مع الخبز.'],
    ],
  },
  9023: {
    about: [
      'Whole pasta in tomato sauce, with chicken.',
      'مكرونة قمح كامل بصلصة الطماطم والفراخ.',
      'معكرونة قمح كامل بصلصة الطماطم والدجاج.',
    ],
    steps: [
      BOIL_PASTA,
      [
        'Dice the chicken and fry it for five minutes in the oil. It loses a quarter of its weight.',
        'نقطّع الفراخ مكعبات ونحمّرها ٥ دقايق في الزيت. وزنها بينقص الربع.',
        'نقطّع الدجاج مكعبات ونحمّره ٥ دقائق في الزيت. ينقص وزنه الربع.',
      ],
      [
        'Grate the tomatoes over it and let them cook down for eight minutes.',
        'نبشر عليها الطماطم ونسيبها تتسبك ٨ دقايق.',
        'نبشر عليه الطماطم ونتركها ٨ دقائق حتى تتكاثف.',
      ],
      [
        'Stir the pasta in, with a little of its water.',
        'نقلّب معاها المكرونة وشوية من ميتها.',
        'نقلّب معها المعكرونة وقليلًا من مائها.',
      ],
    ],
  },
  9031: {
    about: ['Ten minutes, one bowl.', '١٠ دقايق وطبق واحد.', '١٠ دقائق وطبق واحد.'],
    steps: [
      ['Drain the tuna.', 'نصفّي التونة.'],
      ['Cut the tomato and tear the greens.', 'نقطّع الطماطم والخضار.'],
      [
        'Toss everything with lemon and the oil.',
        'نقلّب الكل مع ليمون والزيت.',
        'نقلّب الكل مع الليمون والزيت.',
      ],
      ['Eat it with the bread.', 'ناكلها مع العيش.', 'نأكلها مع الخبز.'],
    ],
  },
  9033: {
    about: ['Sunny side up, on a bed of greens.', 'بيض عيون على خضار طازة.', 'بيض عيون على خضار طازجة.'],
    steps: [
      [
        'Wash the greens and lay them on a plate.',
        'نغسل الخضار ونرصّه في الطبق.',
        'نغسل الخضار ونضعها في الطبق.',
      ],
      [
        'Fry the eggs in the oil over a low heat, for four minutes.',
        'نعمل البيض عيون في الزيت على نار هادية ٤ دقايق.',
        'نقلي البيض عيونًا في الزيت على نار هادئة ٤ دقائق.',
      ],
      [
        'Lay them on the greens, with pepper and the warm bread.',
        'نحطه على الخضار مع فلفل أسود وعيش سخن.',
        'نضعه على الخضار مع فلفل أسود وخبز ساخن.',
      ],
    ],
  },
  9034: {
    about: ['Light enough for late evenings.', 'خفيف وينفع بالليل متأخر.', 'خفيف ويناسب آخر الليل.'],
    steps: [
      ['Slice the cucumber.', 'نقطّع الخيار.'],
      [
        'Stir it into the yogurt with mint, garlic and a little salt.',
        'نقلّبه في الزبادي مع نعناع وتوم ورشة ملح.',
        'نقلّبه في الزبادي مع النعناع والثوم ورشة ملح.',
      ],
      [
        'Pour the oil over it and eat it with the bread.',
        'نزوّد الزيت على الوش وناكله مع العيش.',
        'نضيف الزيت فوقه ونأكله مع الخبز.',
      ],
    ],
  },
};
