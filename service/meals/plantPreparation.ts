import { BOIL_PASTA, BOIL_RICE, WASH_LENTILS } from './cookedSteps';
import type { Preparation } from './preparation';

/** Of the dishes without anything from animals. By the recipe's id. */
export const PLANT_PREPARATION: Record<number, Preparation> = {
  9005: {
    about: ['Creamy, and filling until lunch.', 'كريمي وبيشبّع لحد الغدا.', 'كريمي ومشبع حتى الغداء.'],
    steps: [
      [
        'Blend the chickpeas with the tahini, lemon and garlic.',
        'نضرب الحمص في الخلاط مع الطحينة وليمون وتوم.',
        'نخلط الحمص مع الطحينة والليمون والثوم.',
      ],
      ['Spread it in a bowl, with a little cumin.', 'نفرده في طبق مع رشة كمون.'],
      ['Slice the cucumber and warm the bread.', 'نقطّع الخيار ونسخّن العيش.', 'نقطّع الخيار ونسخّن الخبز.'],
    ],
  },
  9006: {
    about: [
      'Crisp bread, creamy chickpeas and juicy tomato.',
      'عيش مقرمش وحمص كريمي وطماطم طازة.',
      'خبز مقرمش وحمص كريمي وطماطم طازجة.',
    ],
    steps: [
      ['Toast the bread in a dry pan.', 'نحمّص العيش في طاسة من غير زيت.', 'نحمّص الخبز في مقلاة دون زيت.'],
      [
        'Crush the chickpeas with garlic, thyme and the oil, and spread them on the bread.',
        'نهرس الحمص مع توم وزعتر والزيت، ونفرده على العيش.',
        'نهرس الحمص مع الثوم والزعتر والزيت، ونفرده على الخبز.',
      ],
      [
        'Dice the tomato and heap it on top, with the greens.',
        'نقطّع الطماطم مكعبات ونحطها على الوش مع الخضار الورقي.',
        'نقطّع الطماطم مكعبات ونضعها فوقه مع الخضار الورقي.',
      ],
    ],
  },
  9015: {
    about: [
      "The hot cup from the Nile's banks, with lemon and cumin.",
      'كوباية سخنة زي اللي على الكورنيش، بليمون وكمون.',
      'كوب ساخن كالذي على الكورنيش، بالليمون والكمون.',
    ],
    steps: [
      [
        'Grate the tomato into a pot, with garlic, cumin and a little chili.',
        'نبشر الطماطم في حلة مع توم وكمون وشوية شطة.',
        'نبشر الطماطم في قدر مع الثوم والكمون وقليل من الشطة.',
      ],
      [
        'Add the chickpeas, cover them with water, and boil them for ten minutes.',
        'نزوّد الحمص ونغمره بالمية، ونغليه ١٠ دقايق.',
        'نضيف الحمص ونغمره بالماء، ونغليه ١٠ دقائق.',
      ],
      ['Stir in the oil and plenty of lemon.', 'نزوّد الزيت وليمون كتير.', 'نضيف الزيت والكثير من الليمون.'],
    ],
  },
  9025: {
    about: [
      "Egypt's favorite dish, home-made.",
      'أكلة المصريين المفضلة، بيتي.',
      'طبق المصريين المفضل، من البيت.',
    ],
    steps: [
      WASH_LENTILS,
      [
        'Boil brown lentils for 15 minutes, then add the rice for another 15. Yellow ones go in with the rice. Rice, too, nearly triples.',
        'نسلق العدس بجبة ١٥ دقيقة، وبعدها نزوّد الأرز ١٥ دقيقة كمان. العدس الأصفر ينزل مع الأرز. الأرز كمان بيزيد لحد ٣ أضعاف تقريبًا.',
        'نسلق العدس البني ١٥ دقيقة، ثم نضيف الأرز ١٥ دقيقة أخرى. أما العدس الأصفر فنضيفه مع الأرز. والأرز أيضًا يصير نحو ٣ أضعاف.',
      ],
      BOIL_PASTA,
      [
        'Fry a sliced onion in the oil until it is crisp, and take it out.',
        'نحمّر بصلة شرايح في الزيت لحد ما تقرمش ونشيلها.',
        'نحمّر بصلة شرائح في الزيت حتى تقرمش ونرفعها.',
      ],
      [
        'Grate the tomatoes into the same oil and let them cook down with garlic, vinegar and cumin.',
        'نبشر الطماطم في نفس الزيت ونسيبها تتسبك مع توم وخل وكمون.',
        'نبشر الطماطم في الزيت نفسه ونتركها حتى تتكاثف مع الثوم والخل والكمون.',
      ],
      [
        'Serve it in layers, with the chickpeas and the onion on top.',
        'نقدّمه طبقات، والحمص والبصل على الوش.',
        'نقدّمه طبقات، وفوقها الحمص والبصل.',
      ],
    ],
  },
  9026: {
    about: [
      'Thick, hearty and full of tomato.',
      'صلصة تقيلة بتشبّع وكلها طماطم.',
      'صلصة كثيفة مشبعة وغنية بالطماطم.',
    ],
    steps: [
      WASH_LENTILS,
      [
        'Grate the tomatoes and let them cook down for ten minutes with garlic and the oil.',
        'نبشر الطماطم ونسيبها تتسبك ١٠ دقايق مع توم والزيت.',
        'نبشر الطماطم ونتركها ١٠ دقائق حتى تتكاثف مع الثوم والزيت.',
      ],
      [
        'Add the lentils, cover them with water, and cook them for 15 minutes, until the sauce is thick.',
        'نزوّد العدس ونغمره بالمية، ونسيبه ١٥ دقيقة لحد ما الصلصة تتقل.',
        'نضيف العدس ونغمره بالماء، ونتركه ١٥ دقيقة حتى تثخن الصلصة.',
      ],
      BOIL_PASTA,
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
      ['Cut the tomato, the cucumber and the greens.', 'نقطّع الطماطم والخيار والخضار.'],
      [
        'Toss them with the chickpeas, lemon, cumin and the oil.',
        'نقلّبهم مع الحمص وليمون وكمون والزيت.',
        'نقلّبها مع الحمص والليمون والكمون والزيت.',
      ],
      ['Eat it with the bread.', 'ناكلها مع العيش.', 'نأكلها مع الخبز.'],
    ],
  },
  9036: {
    about: ['Thick and warming.', 'تقيلة وتدفّي.', 'كثيف ومدفئ.'],
    steps: [
      WASH_LENTILS,
      [
        'Boil them with the tomatoes and the carrot, cut up, garlic and plenty of water, for 20 minutes.',
        'نغليه ٢٠ دقيقة مع الطماطم والجزر المقطعين وتوم ومية كتير.',
        'نغليه ٢٠ دقيقة مع الطماطم والجزر المقطعين والثوم وماء وفير.',
      ],
      [
        'Blend the soup with the oil, basil and pepper.',
        'نضرب الشوربة في الخلاط مع الزيت وريحان وفلفل أسود.',
        'نخلط الحساء مع الزيت والريحان والفلفل الأسود.',
      ],
      ['Serve it with warm bread.', 'نقدّمها مع عيش سخن.', 'نقدّمه مع خبز ساخن.'],
    ],
  },
  9003: {
    about: ['The Egyptian breakfast.', 'فطار مصري أصيل.', 'فطور مصري أصيل.'],
    steps: [
      [
        'Warm the beans with a little water, and crush some of them.',
        'نسخّن الفول مع شوية مية ونهرس جزء منه.',
        'نسخّن الفول مع قليل من الماء ونهرس جزءًا منه.',
      ],
      ['Stir in cumin, lemon and the oil.', 'نزوّد كمون وليمون والزيت.', 'نضيف الكمون والليمون والزيت.'],
      [
        'Dice the tomato over it and eat it with the bread.',
        'نقطّع الطماطم على الوش وناكله مع العيش.',
        'نقطّع الطماطم فوقه ونأكله مع الخبز.',
      ],
    ],
  },
  9012: {
    about: ['Crisp, sweet and creamy.', 'مقرمش ومسكّر وكريمي.', 'مقرمش وحلو وكريمي.'],
    steps: [
      [
        'Stir the tahini with a spoon of water and a little cinnamon, until it is creamy.',
        'نقلّب الطحينة مع معلقة مية ورشة قرفة لحد ما تبقى كريمي.',
        'نقلّب الطحينة مع ملعقة ماء ورشة قرفة حتى تصير كريمية.',
      ],
      ['Slice the apple and dip it in.', 'نقطّع التفاح ونغمّسه فيها.', 'نقطّع التفاح ونغمسه فيها.'],
    ],
  },
  9013: {
    about: ['Crunchy, with a creamy dip.', 'مقرمش، ومعاه غموس كريمي.', 'مقرمش، مع غموس كريمي.'],
    steps: [
      ['Peel the carrots and cut them into sticks.', 'نقشّر الجزر ونقطّعه صوابع.', 'نقشّر الجزر ونقطّعه أصابع.'],
      [
        'Blend the chickpeas with the oil, lemon, cumin and a little water.',
        'نضرب الحمص في الخلاط مع الزيت وليمون وكمون وشوية مية.',
        'نخلط الحمص مع الزيت والليمون والكمون وقليل من الماء.',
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
      WASH_LENTILS,
      [
        'Slice the carrot. Heat the oil in a pot, grate the tomato into it and let it boil for three minutes.',
        'نقطّع الجزر حلقات. نسخّن الزيت في حلة، ونبشر فيه الطماطم ونسيبها تغلي ٣ دقايق.',
        'نقطّع الجزر حلقات. نسخّن الزيت في قدر، ونبشر فيه الطماطم ونتركها تغلي ٣ دقائق.',
      ],
      [
        'Add the lentils and the carrot, cover them with water, and cook them for 20 minutes with the lid on.',
        'نزوّد العدس والجزر، ونغمرهم بالمية، ونسيبهم متغطيين ٢٠ دقيقة.',
        'نضيف العدس والجزر ونغمرهما بالماء، ونتركهما مغطيين ٢٠ دقيقة.',
      ],
      BOIL_RICE,
      ['Season the stew with cumin and serve it with the rice.', 'نتبّل الطاجن بالكمون ونقدّمه مع الأرز.'],
    ],
  },
  9032: {
    about: ['Smooth and warming.', 'ناعمة وتدفّي.', 'ناعمة ودافئة.'],
    steps: [
      WASH_LENTILS,
      [
        'Boil them with the sliced carrot in plenty of water, for 20 minutes.',
        'نغليه مع الجزر المقطع في مية كتير ٢٠ دقيقة.',
        'نغليه مع الجزر المقطع في ماء وفير ٢٠ دقيقة.',
      ],
      [
        'Blend the soup with the oil, cumin and lemon.',
        'نضرب الشوربة في الخلاط مع الزيت وكمون وليمون.',
        'نخلط الحساء مع الزيت والكمون والليمون.',
      ],
      ['Serve it with warm bread.', 'نقدّمها مع عيش سخن.', 'نقدّمه مع خبز ساخن.'],
    ],
  },
};
