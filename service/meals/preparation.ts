import type { Words } from '../words';
import { PLANT_PREPARATION } from './plantPreparation';

export interface Preparation {
  about: Words;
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
        'Heat a non-stick pan over a medium heat and pour the eggs in.',
        'نسخّن طاسة تيفال على نار متوسطة ونصب البيض.',
        'نسخّن مقلاة غير لاصقة على نار متوسطة ونصبّ البيض.',
      ],
      [
        'When the edges are firm, fold the omelette and leave it for one more minute.',
        'لما الأطراف تمسك، نطوي الأومليت ونسيبه دقيقة كمان.',
        'عندما تتماسك الأطراف، نطوي الأومليت ونتركه دقيقة أخرى.',
      ],
      [
        'Serve it with sliced tomato and greens.',
        'نقدّمه مع شرايح الطماطم والخضار.',
        'نقدّمه مع شرائح الطماطم والخضار.',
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
  9003: {
    about: [
      'The Egyptian breakfast, light on oil.',
      'فطار مصري أصيل بزيت قليل.',
      'فطور مصري أصيل بزيت قليل.',
    ],
    steps: [
      [
        'Warm the beans with two spoons of water, and crush a third of them.',
        'نسخّن الفول مع معلقتين مية ونهرس تلته.',
        'نسخّن الفول مع ملعقتي ماء ونهرس ثلثه.',
      ],
      [
        'Stir in cumin, lemon and a teaspoon of oil.',
        'نزوّد كمون وليمون ومعلقة زيت صغيرة.',
        'نضيف الكمون والليمون وملعقة زيت صغيرة.',
      ],
      [
        'Dice the tomato over it and eat it with the bread.',
        'نقطّع الطماطم على الوش وناكله مع العيش.',
        'نقطّع الطماطم فوقه ونأكله مع الخبز.',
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
        'Put the cheese in the middle, with dried mint.',
        'نحط الجبنة في النص مع رشة نعناع ناشف.',
        'نضع الجبن في الوسط مع رشة نعناع مجفف.',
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
  9012: { about: ['Wash it and off you go.', 'نغسلها وناخدها معانا.', 'نغسلها ونأخذها معنا.'], steps: [] },
  9013: {
    about: ['Crunchy, and hardly any calories.', 'مقرمشة وسعراتها قليلة جدًا.'],
    steps: [
      ['Peel the carrots and cut them into sticks.', 'نقشّر الجزر ونقطّعه صوابع.', 'نقشّر الجزر ونقطّعه أصابع.'],
      [
        'They stay crisp for two days in cold water.',
        'في مية ساقعة هيفضل مقرمش يومين.',
        'يبقى مقرمشًا يومين في ماء بارد.',
      ],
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
        'Rub the chicken with lemon, garlic and paprika, and leave it for ten minutes.',
        'نتبّل الفراخ بليمون وتوم وبابريكا ونسيبها ١٠ دقايق.',
        'نتبّل الدجاج بالليمون والثوم والبابريكا ونتركه ١٠ دقائق.',
      ],
      [
        'Put the rice on: one cup of rice to one and a half of water, 15 minutes over a low heat.',
        'نعمل الأرز: كوباية أرز لكوباية ونص مية، ١٥ دقيقة على نار هادية.',
        'نطهو الأرز: كوب أرز لكوب ونصف من الماء، ١٥ دقيقة على نار هادئة.',
      ],
      [
        'Grill the chicken for six minutes on each side.',
        'نشوي الفراخ ٦ دقايق لكل ناحية.',
        'نشوي الدجاج ٦ دقائق لكل جانب.',
      ],
      [
        'Let it rest for two minutes, then serve it with the rice and the greens.',
        'نسيبها ترتاح دقيقتين ونقدّمها مع الأرز والخضار.',
        'نتركه يرتاح دقيقتين ونقدّمه مع الأرز والخضار.',
      ],
    ],
  },
  9022: {
    about: ['Lemon, herbs and a large salad.', 'ليمون وأعشاب وطبق سلطة كبير.'],
    steps: [
      ['Heat the oven to 200 degrees.', 'نسخّن الفرن على ٢٠٠ درجة.'],
      [
        'Lay the fish on baking paper with lemon, cumin and a teaspoon of oil.',
        'نحط السمك على ورق زبدة مع ليمون وكمون ومعلقة زيت صغيرة.',
        'نضع السمك على ورق زبدة مع الليمون والكمون وملعقة زيت صغيرة.',
      ],
      ['Bake it for 15 minutes.', 'ندخّله الفرن ١٥ دقيقة.', 'نضعه في الفرن ١٥ دقيقة.'],
      ['Meanwhile cut the salad.', 'في الوقت ده نقطّع السلطة.', 'في هذا الوقت نقطّع السلطة.'],
    ],
  },
  9023: {
    about: [
      'Whole pasta in tomato sauce, with chicken.',
      'مكرونة قمح كامل بصلصة الطماطم والفراخ.',
      'معكرونة قمح كامل بصلصة الطماطم والدجاج.',
    ],
    steps: [
      [
        'Boil the pasta as its packet says, and keep half a cup of its water.',
        'نسلق المكرونة زي ما مكتوب على الكيس، ونشيل نص كوباية من ميتها.',
        'نسلق المعكرونة كما هو مكتوب على الكيس، ونحتفظ بنصف كوب من مائها.',
      ],
      [
        'Dice the chicken and fry it for five minutes in a teaspoon of oil.',
        'نقطّع الفراخ مكعبات ونحمّرها ٥ دقايق في معلقة زيت صغيرة.',
        'نقطّع الدجاج مكعبات ونحمّره ٥ دقائق في ملعقة زيت صغيرة.',
      ],
      [
        'Grate the tomatoes over it and let them cook down for eight minutes.',
        'نبشر عليها الطماطم ونسيبها تتسبك ٨ دقايق.',
        'نبشر عليه الطماطم ونتركها ٨ دقائق حتى تتكاثف.',
      ],
      [
        'Stir the pasta in, with some of its water.',
        'نقلّب معاها المكرونة وشوية من ميتها.',
        'نقلّب معها المعكرونة وقليلًا من مائها.',
      ],
    ],
  },
  9024: {
    about: [
      'Filling, and even better the next day.',
      'بيشبّع، وتاني يوم طعمه أحلى.',
      'مشبع، وطعمه في اليوم التالي ألذ.',
    ],
    steps: [
      ['Wash the lentils and slice the carrot.', 'نغسل العدس ونقطّع الجزر حلقات.'],
      [
        'Grate the tomato into a pot and let it boil for three minutes.',
        'نبشر الطماطم في حلة ونسيبها تغلي ٣ دقايق.',
        'نبشر الطماطم في قدر ونتركها تغلي ٣ دقائق.',
      ],
      [
        'Add the lentils, the carrot and two cups of water; 20 minutes with the lid on.',
        'نزوّد العدس والجزر وكوبايتين مية، ونغطّيهم ٢٠ دقيقة.',
        'نضيف العدس والجزر وكوبي ماء، ونغطيها ٢٠ دقيقة.',
      ],
      ['Season with cumin and serve it with the rice.', 'نتبّل بالكمون ونقدّمه مع الأرز.'],
    ],
  },
  9031: {
    about: ['Ten minutes, one bowl.', '١٠ دقايق وطبق واحد.', '١٠ دقائق وطبق واحد.'],
    steps: [
      ['Drain the tuna.', 'نصفّي التونة.'],
      ['Cut the tomato and tear the greens.', 'نقطّع الطماطم والخضار.'],
      [
        'Toss everything with lemon and a teaspoon of olive oil.',
        'نقلّب الكل مع ليمون ومعلقة زيت زيتون صغيرة.',
        'نقلّب الكل مع الليمون وملعقة زيت زيتون صغيرة.',
      ],
    ],
  },
  9032: {
    about: ['Smooth and warming.', 'ناعمة وتدفّي.', 'ناعمة ودافئة.'],
    steps: [
      [
        'Put the lentils and the sliced carrot into a pot with three cups of water.',
        'نحط العدس والجزر المقطع في حلة مع ٣ كوبايات مية.',
        'نضع العدس والجزر المقطع في قدر مع ٣ أكواب ماء.',
      ],
      ['Boil them for 20 minutes.', 'نغليهم ٢٠ دقيقة.', 'نغليها ٢٠ دقيقة.'],
      [
        'Blend the soup and season it with cumin and lemon.',
        'نضرب الشوربة في الخلاط ونتبّلها بكمون وليمون.',
        'نخلط الحساء في الخلاط ونتبّله بالكمون والليمون.',
      ],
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
        'Fry the eggs in a non-stick pan over a low heat, for four minutes.',
        'نعمل البيض عيون في طاسة تيفال على نار هادية ٤ دقايق.',
        'نقلي البيض عيونًا في مقلاة غير لاصقة على نار هادئة ٤ دقائق.',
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
    ],
  },
};
