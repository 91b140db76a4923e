/*
 * Turns fixed tables into trainer profiles in the language asked for. Each profile combines a
 * trainer's own texts and pictures with a contact question and a chat script that are the same for
 * all trainers. The result is built anew on each call, in the order of the table.
 */
import type { ScriptStep, TrainerProfile } from '../../src/api/records';
import { type Language, say, type Words } from '../words';

interface Trainer {
  /**
   * Also names the pictures, so 9 needs `trainers/9.jpg`, `9l.jpg` and `9h.jpg`, and is what a
   * user's `fav_trainer` is compared with.
   */
  id: number;
  alias: string;
  name: Words;
  /** Separated by ",", in Arabic, too. */
  tags: Words;
  about: Words;
}

/**
 * The order matters: `createProgram` falls back to the first trainer if the user has no favorite
 * or an unknown one.
 */
const TRAINERS: readonly Trainer[] = [
  {
    id: 9,
    alias: 'omar',
    name: ['Captain Omar', 'كابتن عمر'],
    tags: ['fitness,home', 'لياقة,بيت'],
    about: ['Home workouts that fit your day', 'تمارين منزلية تناسب يومك'],
  },
  {
    id: 10,
    alias: 'salma',
    name: ['Captain Salma', 'كابتن سلمى'],
    tags: ['fitness,women', 'لياقة,سيدات'],
    about: ['Strength and confidence for women', 'قوة وثقة للسيدات'],
  },
  {
    id: 11,
    alias: 'tarek',
    name: ['Captain Tarek', 'كابتن طارق'],
    tags: ['muscle,gym', 'عضلات,جيم', 'عضلات,نادٍ'],
    about: ['Muscle building in the gym', 'بناء العضلات في الجيم', 'بناء العضلات في النادي'],
  },
];

/**
 * The parts go by position, so a question with choices needs a summary before them.
 */
type Question = [model: number, message: Words, summary?: Words, choices?: Words[]];

/**
 * Steps are sent in this order, greeting first. `$name$` stays in the text as a placeholder, since
 * only the language is known here. The minutes offered for a workout's length are the same limits
 * that the tests hold generated workouts to, so both have to change together.
 */
const SCRIPT: readonly Question[] = [
  [0, ['Hello $name$, I am your coach.', 'أهلًا $name$، أنا الكوتش بتاعك.', 'أهلًا $name$، أنا مدربك.']],
  [5, ['When were you born?', 'تاريخ ميلادك إيه؟', 'ما تاريخ ميلادك؟'], ['Age', 'السن', 'العمر']],
  [1, ['How tall are you?', 'طولك كام؟', 'كم طولك؟'], ['Height', 'الطول']],
  [2, ['How much do you weigh?', 'وزنك كام؟', 'كم وزنك؟'], ['Weight', 'الوزن']],
  [
    20,
    ['What weight do you want to reach?', 'هدفك كام كيلو؟', 'ما وزنك المستهدف؟'],
    ['Goal weight', 'الوزن المستهدف'],
  ],
  [
    3,
    ['How much body fat do you have?', 'نسبة الدهون في جسمك كام؟', 'كم نسبة الدهون في جسمك؟'],
    ['Body fat', 'نسبة الدهون'],
  ],
  [
    21,
    ['What equipment do you have?', 'عندك أدوات إيه؟', 'ما الأدوات المتوفرة لديك؟'],
    ['Equipment', 'الأدوات'],
  ],
  [22, ['What is your level?', 'مستواك إيه في التمرين؟', 'ما مستواك في التدريب؟'], ['Level', 'المستوى']],
  [
    23,
    ['How many days a week?', 'كام يوم تمرين في الأسبوع؟', 'كم يوم تمرين في الأسبوع؟'],
    ['Days', 'الأيام'],
  ],
  [
    24,
    ['Which days suit you?', 'إيه الأيام اللي تناسبك؟', 'ما الأيام التي تناسبك؟'],
    ['Week days', 'أيام الأسبوع'],
  ],
  [
    14,
    ['How long should a workout be?', 'مدة التمرين المناسبة؟'],
    ['Length', 'المدة'],
    [
      ['Short: 25 to 40 minutes', 'قصيرة: من 25 لـ 40 دقيقة'],
      ['Medium: 41 to 60 minutes', 'متوسطة: من 41 لـ 60 دقيقة'],
      ['Long: 61 to 90 minutes', 'طويلة: من 61 لـ 90 دقيقة'],
    ],
  ],
  [
    33,
    ['How hard should it be?', 'شدة التمرين؟'],
    ['Intensity', 'الشدة'],
    [
      ['Low', 'خفيفة'],
      ['Normal', 'معتدلة'],
      ['High', 'عالية'],
    ],
  ],
  [0, ['Thank you, that is all I need.', 'شكرًا، كده عندي كل اللي محتاجه.', 'شكرًا، لدي الآن كل ما أحتاجه.']],
  [6, ['Ready to start?', 'يلا نبدأ؟', 'هل نبدأ؟']],
];

/**
 * Steps without a summary still get the field, while `choices` is missing as a key unless the
 * question has some.
 */
const createScript = (language: Language): ScriptStep[] =>
  SCRIPT.map(([model, message, summary = ['', ''], choices]) => ({
    model,
    message: say(message, language),
    summary: say(summary, language),
    ...(choices && { choices: choices.map((choice) => say(choice, language)) }),
  }));

/**
 * The language has to be applied to each text here, as the tables hold all forms side by side.
 * Pictures and the alias don't depend on it.
 */
export const createTrainers = (language: Language): TrainerProfile[] =>
  TRAINERS.map(({ id, alias, name, tags, about }) => ({
    id,
    tags: say(tags, language),
    faq: [
      {
        model: 1,
        question: say(['How do I reach you?', 'أتواصل معاك إزاي؟', 'كيف أتواصل معك؟'], language),
        answer: say(['Write to me in the chat.', 'برسالة في الشات.', 'برسالة في المحادثة.'], language),
      },
    ],
    info: {
      name: say(name, language),
      alias,
      profile_pic: `trainers/${id}.jpg`,
      listing_image: `trainers/${id}l.jpg`,
      head_image: `trainers/${id}h.jpg`,
      listing_desc: say(about, language),
    },
    trainer_script: createScript(language),
  }));
