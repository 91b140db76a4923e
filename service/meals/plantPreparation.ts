import type { Preparation } from './preparation';

/** Of the dishes without anything from animals that only some people get. By the recipe's id. */
export const PLANT_PREPARATION: Record<number, Preparation> = {
  9005: {
    about: ['Creamy, and filling until lunch.', 'كريمي وبيشبّع لحد الغدا.', 'كريمي ومشبع حتى الغداء.'],
    steps: [
      [
        'Blend the boiled chickpeas with lemon, garlic and a spoon of tahini.',
        'نضرب الحمص المسلوق في الخلاط مع ليمون وتوم ومعلقة طحينة.',
        'نخلط الحمص المسلوق مع الليمون والثوم وملعقة طحينة.',
      ],
      [
        'Spread it in a bowl, with a teaspoon of oil and a little cumin.',
        'نفرده في طبق مع معلقة زيت صغيرة ورشة كمون.',
        'نفرده في طبق مع ملعقة زيت صغيرة ورشة كمون.',
      ],
      ['Slice the cucumber and warm the bread.', 'نقطّع الخيار ونسخّن العيش.', 'نقطّع الخيار ونسخّن الخبز.'],
    ],
  },
  9006: {
    about: [
      'Crisp bread, juicy tomato, fresh herbs.',
      'عيش مقرمش وطماطم وأعشاب طازة.',
      'خبز مقرمش وطماطم وأعشاب طازجة.',
    ],
    steps: [
      ['Toast the bread in a dry pan.', 'نحمّص العيش في طاسة من غير زيت.', 'نحمّص الخبز في مقلاة دون زيت.'],
      [
        'Dice the tomato and mix it with garlic, thyme and a teaspoon of oil.',
        'نقطّع الطماطم مكعبات ونقلّبها مع توم وزعتر ومعلقة زيت صغيرة.',
        'نقطّع الطماطم مكعبات ونقلّبها مع الثوم والزعتر وملعقة زيت صغيرة.',
      ],
      [
        'Heap it on the bread, with the greens.',
        'نحطها على العيش مع الخضار الورقي.',
        'نضعها على الخبز مع الخضار الورقي.',
      ],
    ],
  },
  9015: { about: ['Quick energy before a workout.', 'طاقة سريعة قبل التمرين.'], steps: [] },
  9025: {
    about: [
      "Egypt's favorite dish, light on oil.",
      'أكلة المصريين المفضلة بزيت قليل.',
      'طبق المصريين المفضل بزيت قليل.',
    ],
    steps: [
      [
        'Boil the lentils for 15 minutes, then add the rice for another 15.',
        'نسلق العدس ١٥ دقيقة، وبعدها نزوّد الأرز ١٥ دقيقة كمان.',
        'نسلق العدس ١٥ دقيقة، ثم نضيف الأرز ١٥ دقيقة أخرى.',
      ],
      [
        'Boil the pasta as its packet says.',
        'نسلق المكرونة زي ما مكتوب على الكيس.',
        'نسلق المعكرونة كما هو مكتوب على الكيس.',
      ],
      [
        'Grate the tomatoes and let them cook down with garlic, vinegar and cumin.',
        'نبشر الطماطم ونسيبها تتسبك مع توم وخل وكمون.',
        'نبشر الطماطم ونتركها حتى تتكاثف مع الثوم والخل والكمون.',
      ],
      [
        'Serve it in layers, with the chickpeas and a little fried onion on top.',
        'نقدّمه طبقات، والحمص وشوية بصل محمّر على الوش.',
        'نقدّمه طبقات، وفوقها الحمص وقليل من البصل المحمّر.',
      ],
    ],
  },
  9026: {
    about: ['Simple, quick and full of tomato.', 'بسيطة وسريعة وكلها طماطم.', 'بسيطة وسريعة وغنية بالطماطم.'],
    steps: [
      [
        'Boil the pasta as its packet says.',
        'نسلق المكرونة زي ما مكتوب على الكيس.',
        'نسلق المعكرونة كما هو مكتوب على الكيس.',
      ],
      [
        'Grate the tomatoes and let them cook down for ten minutes with garlic and a teaspoon of oil.',
        'نبشر الطماطم ونسيبها تتسبك ١٠ دقايق مع توم ومعلقة زيت صغيرة.',
        'نبشر الطماطم ونتركها ١٠ دقائق حتى تتكاثف مع الثوم وملعقة زيت صغيرة.',
      ],
      [
        'Stir the pasta in, and put the greens on top.',
        'نقلّب معاها المكرونة ونحط الخضار الورقي على الوش.',
        'نقلّب معها المعكرونة ونضع الخضار الورقي فوقها.',
      ],
    ],
  },
  9035: {
    about: ['Fresh, crunchy and filling.', 'طازة ومقرمشة وبتشبّع.', 'طازجة ومقرمشة ومشبعة.'],
    steps: [
      ['Drain the boiled chickpeas.', 'نصفّي الحمص المسلوق.'],
      ['Cut the tomato, the cucumber and the greens.', 'نقطّع الطماطم والخيار والخضار.'],
      [
        'Toss everything with lemon, cumin and a teaspoon of olive oil.',
        'نقلّب الكل مع ليمون وكمون ومعلقة زيت زيتون صغيرة.',
        'نقلّب الكل مع الليمون والكمون وملعقة زيت زيتون صغيرة.',
      ],
    ],
  },
  9036: {
    about: ['Light and warming.', 'خفيفة وتدفّي.', 'خفيف ودافئ.'],
    steps: [
      [
        'Cut the tomatoes and the carrot, and boil them for 15 minutes with garlic and two cups of water.',
        'نقطّع الطماطم والجزر ونغليهم ١٥ دقيقة مع توم وكوبايتين مية.',
        'نقطّع الطماطم والجزر ونغليهما ١٥ دقيقة مع الثوم وكوبي ماء.',
      ],
      [
        'Blend the soup and season it with basil and pepper.',
        'نضرب الشوربة في الخلاط ونتبّلها بريحان وفلفل أسود.',
        'نخلط الحساء في الخلاط ونتبّله بالريحان والفلفل الأسود.',
      ],
      ['Serve it with warm bread.', 'نقدّمها مع عيش سخن.', 'نقدّمه مع خبز ساخن.'],
    ],
  },
};
