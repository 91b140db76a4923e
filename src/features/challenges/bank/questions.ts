/*
 * Defines the bank's questions as two tables, one for men and one for women, in which a step is
 * found by its number. An answer names the step that follows it, a bubbles step has one successor
 * whatever is picked, and the ID step has none, so each way ends there. Marks tell what adds a
 * question to the count and what leads to a rejection. The tables are plain data: walking through
 * them and judging the answers is left to the caller.
 */
import type { Words } from './words';

interface Marks {
  /** The answer leads to an additional question. */
  increaseQuestions?: true;
  /** The partner rejects users with this answer. */
  rejection?: true;
}

/** An answer to a question that takes only one. */
export interface Answer extends Marks {
  title: Words;
  value: 'yes' | 'no';
  /**
   * A key in the same table of steps, not a place in the order that the user sees.
   */
  next_q_id: number;
}

/** One of several choices that can be picked together. The whole object is sent. */
export interface Option {
  /**
   * The Arabic name. It is sent as it stands and also serves to find the English one, so changing
   * it changes both.
   */
  name: string;
  rejection?: true;
}

interface Question {
  /** The name under which the answer is sent. */
  target_prop: string;
  message: Words;
}

export type Step =
  | { choices_type: 'text'; question: Question; choices: readonly Answer[] }
  | {
      choices_type: 'bubbles';
      /**
       * Rejection is left out on purpose of the type: in such a step it is marked on the single
       * options.
       */
      question: Question & Pick<Marks, 'increaseQuestions'>;
      choices: readonly Option[];
      next_q_id: number;
    }
  | { choices_type: 'ID'; question: Question };

/**
 * Without "as const" the value would have the type boolean, which doesn't fit the literal true in
 * Marks.
 */
const COUNTS = { increaseQuestions: true } as const;
const REJECTS = { rejection: true } as const;

/**
 * The marks are merged into the answer: yes(5, COUNTS, REJECTS) carries increaseQuestions and
 * rejection, while yes(5) would have neither key.
 */
const yes = (next_q_id: number, ...marks: Marks[]): Answer =>
  Object.assign({ title: ['نعم', 'Yes'] as const, value: 'yes' as const, next_q_id }, ...marks);
const no = (next_q_id: number, ...marks: Marks[]): Answer =>
  Object.assign({ title: ['لا', 'No'] as const, value: 'no' as const, next_q_id }, ...marks);

const ask = (target_prop: string, message: Words, ...choices: Answer[]): Step => ({
  choices_type: 'text',
  question: { target_prop, message },
  choices,
});

const askWhich = (
  target_prop: string,
  message: Words,
  choices: readonly Option[],
  next_q_id: number,
  marks?: typeof COUNTS,
): Step => ({ choices_type: 'bubbles', question: { target_prop, message, ...marks }, choices, next_q_id });

const askWho = (message: Words): Step => ({
  choices_type: 'ID',
  question: { target_prop: 'id_city_pref', message },
});

/** The partner rejects users with one of these, except for those marked with false. */
const OPERATIONS: readonly [arabic: string, english: string, rejects?: false][] = [
  ['جراحة بالمخ', 'Brain surgery'],
  ['جراحة بالصدر', 'Chest surgery'],
  ['جراحة بالقلب', 'Heart surgery'],
  ['جراحة بالجهاز الهضمي', 'Digestive-system surgery'],
  ['استئصال غضروف', 'Removal of a disc'],
  ['كسر استدعي تدخل جراحي وتثبيت', 'A fracture that was fixed in surgery'],
  ['حقن المفاصل', 'Joint injections', false],
  ['جراحات بالعمود الفقري', 'Spinal surgery'],
  ['استئصال اورام', 'Removal of a tumor'],
];
/**
 * As above, an entry without a third element rejects: heart disease does, high blood pressure
 * doesn't.
 */
const DISEASES: typeof OPERATIONS = [
  ['أمراض القلب', 'Heart disease'],
  ['أرتفاع ضغط الدم', 'High blood pressure', false],
  ['سكر بالدم', 'Diabetes', false],
  ['ارتفاع نسبة الدهون بالدم', 'High blood fats', false],
  ['خلل في الغدة الدرقية', 'Thyroid disorder', false],
  ['أي امراض مناعية', 'Any immune disease'],
  ['اي التهابات مزمنة بالمفاصل', 'Any chronic joint inflammation', false],
  ['انزلاقات غضروفية', 'Slipped discs', false],
  ['أمراض صدرية مزمنة', 'Chronic chest disease'],
  ['أورام خبيثة', 'Malignant tumors'],
  ['خلل بوظائف الكبد', 'Impaired liver function'],
  ['خلل بوظائف الكلي', 'Impaired kidney function'],
  ['أمراض الدم', 'Blood disease'],
];

/**
 * Compares with false because a missing third element is undefined and has to reject. 'Brain
 * surgery' gives a name with rejection: true, 'Joint injections' a name alone. The English name is
 * left out, since the whole object is sent.
 */
const optionsOf = (table: typeof OPERATIONS): Option[] =>
  table.map(([name, , rejects]) => ({ name, ...(rejects !== false && REJECTS) }));
/**
 * Built once and shared by both tables, so an option stays the same object and can be found by
 * identity in the user's picks.
 */
const operations = optionsOf(OPERATIONS);
const diseases = optionsOf(DISEASES);

/**
 * One map serves both tables, so an Arabic name that stood in both with different translations
 * would get the one from DISEASES.
 */
const ENGLISH = new Map([...OPERATIONS, ...DISEASES].map(([arabic, english]) => [arabic, english]));
export const wordsOf = ({ name }: Option): Words => [name, ENGLISH.get(name) ?? name];

/**
 * The English texts are shared by both tables; the Arabic ones are written out in each, as their
 * wording differs for men and women.
 */
const CHRONIC = 'Do you have any chronic disease?';
const WHICH_DISEASE = 'Do you have any of these diseases?';
const OPERATED = 'Have you had a major operation in the last 6 months?';
const CLOTS = 'Have you had blood clots in the last 6 months?';
const WHO = 'Enter your national ID number';
const WHICH_OPERATION = 'Which major operation was it?';
const CATHETER = 'Have you had a heart catheterization in the last 12 months?';

/**
 * Accepts any number as a key, so the compiler doesn't notice a next_q_id that leads to no step.
 */
type Steps = Readonly<Record<number, Step>>;

/**
 * The numbers don't give the order. With "no" throughout, the way is 1, 2, 6, 3, 4, which is the
 * count of 5; a "yes" at 1 puts 7 before 2, and a "yes" at 2 puts 5 before 6.
 */
const MEN: Steps = {
  1: ask('chronic_diseases_pref', ['هل تعاني من أي أمراض مزمنة؟', CHRONIC], yes(7, COUNTS), no(2)),
  2: ask(
    'surgery_pref',
    ['هل أجريت عملية جراحية كبرى خلال الـ٦ شهور السابقة؟', OPERATED],
    yes(5, COUNTS, REJECTS),
    no(6),
  ),
  3: ask('clots_pref', ['هل عانيت من جلطات خلال الـ٦ شهور السابقة؟', CLOTS], yes(4, REJECTS), no(4)),
  4: askWho(['قم بإدخال الرقم القومي', WHO]),
  5: askWhich(
    'surgery_choices_pref',
    ['ماهي العملية الجراحية الكبرى التي اجريتها؟', WHICH_OPERATION],
    operations,
    6,
    COUNTS,
  ),
  6: ask(
    'catheter_pref',
    ['هل أجريت قسطرة بالقلب خلال الـ١٢ شهر السابقين؟', CATHETER],
    yes(3, REJECTS),
    no(3),
  ),
  7: askWhich(
    'chronic_diseases_choices_pref',
    ['هل تعاني من أحد الأمراض التالية', WHICH_DISEASE],
    diseases,
    2,
  ),
};

/**
 * Differs from MEN in that 1 and 7 lead to 8 instead of 2. The shortest way is 1, 8, 2, 6, 3, 4,
 * taken with a "yes" at 8, hence the count of 6. There it is the "no" that carries COUNTS, because
 * it adds step 9.
 */
const WOMEN: Steps = {
  1: ask('chronic_diseases_pref', ['هل تعانين من أي أمراض مزمنة؟', CHRONIC], yes(7, COUNTS), no(8)),
  2: ask(
    'surgery_pref',
    ['هل أجريتي عملية جراحية كبرى خلال الـ٦ شهور السابقة؟', OPERATED],
    yes(5, COUNTS, REJECTS),
    no(6),
  ),
  3: ask('clots_pref', ['هل عانيتي من جلطات خلال الـ٦ شهورالسابقين؟', CLOTS], yes(4, REJECTS), no(4)),
  4: askWho(['قومي بإدخال الرقم القومي', WHO]),
  5: askWhich(
    'surgery_choices_pref',
    ['ماهي العملية الجراحية الكبرى التي اجريتيها؟', WHICH_OPERATION],
    operations,
    6,
    COUNTS,
  ),
  6: ask(
    'catheter_pref',
    ['هل أجريتي قسطرة بالقلب خلال الـ١٢ شهر السابقين؟', CATHETER],
    yes(3, REJECTS),
    no(3),
  ),
  7: askWhich(
    'chronic_diseases_choices_pref',
    ['هل تعانين من أحد الأمراض التالية', WHICH_DISEASE],
    diseases,
    8,
  ),
  8: ask('pregnant_pref', ['هل يوجد حمل؟', 'Are you pregnant?'], yes(2, REJECTS), no(9, COUNTS)),
  9: ask(
    'pregnancy_planning_pref',
    ['هل يوجد تخطيط للحمل خلال الـ٣ شهور القادمة؟', 'Do you plan a pregnancy in the next 3 months?'],
    yes(2, REJECTS),
    no(2),
  ),
};

/** `count` is the number of questions on the shortest way. */
export const questionsFor = (gender?: string): { steps: Steps; count: number } =>
  gender === 'male' ? { steps: MEN, count: 5 } : { steps: WOMEN, count: 6 };
