/*
 * Puts together the texts that present the program, in one language per call. Both functions walk
 * through PHASES, so a phase added or reworded there shows in both results. They keep no state and
 * return new objects each time.
 */
import type { ProgramOverview } from '../../src/api/records';
import { type Language, say, type Words } from '../words';
import { PHASE_WEEKS, PHASES } from './phases';

const GOALS: readonly Words[] = [
  ['Lose fat', 'خسارة الدهون'],
  ['Build muscle', 'بناء العضلات'],
  ['Better stamina', 'لياقة أعلى'],
];

/**
 * Each key is a `mode` that groupsIn in groups.ts gives its groups; 'single' has no explanation
 * here. The texts repeat figures from there: the 20 and 10 seconds of 'tabata' are its amount
 * '00:20' and its rest of 10, so change them together.
 */
const SYSTEMS: readonly (readonly [string, Words])[] = [
  [
    'circuit',
    [
      'Exercises one after the other, rest at the end.',
      'تمارين متتالية والراحة في الآخر.',
      'تمارين متتالية، ثم راحة.',
    ],
  ],
  [
    'superset',
    [
      'Two exercises without a rest between them.',
      'تمرينين ورا بعض من غير راحة.',
      'تمرينان متتاليان بلا راحة.',
    ],
  ],
  [
    'tabata',
    [
      '20 seconds of work, 10 seconds of rest.',
      '٢٠ ثانية تمرين و١٠ ثواني راحة.',
      '٢٠ ثانية تمرين و١٠ ثوانٍ راحة.',
    ],
  ],
  ['amrap', ['As many rounds as you can.', 'أكبر عدد جولات ممكن.']],
  ['emom', ['One exercise every minute.', 'تمرين كل دقيقة.']],
];

/**
 * From the first weight to the best one, in order. createOverview shows all four, while
 * createJourney takes them by the index of the phase and so uses the first three. There must be at
 * least as many levels as phases, or `say` would get undefined.
 */
const LEVELS: readonly Words[] = [
  ['Learn the move without weight', 'الحركة الأول من غير وزن', 'الحركة أولًا دون وزن'],
  ['Start with a light weight', 'بداية بوزن خفيف'],
  ['Add weight every week', 'وزن أعلى كل أسبوع'],
  ['Hold your best weight', 'ثبات على أعلى وزن'],
];

/**
 * The phases follow each other without a gap, so `toWeek` comes from the index alone: with 4 weeks
 * each they end in weeks 4, 8 and 12.
 */
export function createOverview(language: Language): ProgramOverview {
  // Gathers its arguments into one Words value, so the texts below need neither brackets nor the
  // language.
  const text = (...words: Words) => say(words, language);
  return {
    goals: GOALS.map((goal) => say(goal, language)),
    goals_icons: ['fatlose', 'stamina', 'buildMuscle'],
    phases_number: PHASES.length,
    phases_number_description: text(
      'Each phase builds on the one before.',
      'كل مرحلة بتبني على اللي قبلها.',
      'كل مرحلة تبني على ما قبلها.',
    ),
    phases_duration: PHASE_WEEKS,
    phases_duration_description: text(
      'Long enough to see a change.',
      'وقت كافي علشان الفرق يبان.',
      'وقت كافٍ ليظهر الفرق.',
    ),
    phases: PHASES.map(({ title, description, achievement, emoji }, i) => ({
      title: say(title, language),
      description: say(description, language),
      toWeek: (i + 1) * PHASE_WEEKS,
      achievements: [{ text: say(achievement, language), emoji }],
    })),
    types: SYSTEMS.map(([type, description]) => ({ type, description: say(description, language) })),
    goal_progress_levels: LEVELS.map((level) => ({ description: say(level, language) })),
    goal_progress_description: text(
      'How your weights grow with you.',
      'إزاي أوزانك هتزيد بالراحة.',
      'كيف تزيد أوزانك تدريجيًا.',
    ),
    Faqs: [
      {
        question: text('What if I miss a day?', 'لو فاتني يوم أعمل إيه؟', 'ماذا أفعل إذا فاتني يوم؟'),
        answer: text('Go on where you stopped.', 'نكمّل من مكان ما وقفنا.', 'نكمل من حيث توقفنا.'),
      },
      {
        question: text('Do I need equipment?', 'لازم أدوات؟', 'هل أحتاج إلى أدوات؟'),
        answer: text(
          'Your own weight is enough to start.',
          'وزن جسمك كفاية في البداية.',
          'وزن جسمك يكفي في البداية.',
        ),
      },
    ],
  };
}

/**
 * The same phases as a journey, numbered from 1. `period` follows PHASE_WEEKS, with Arabic digits
 * in the Arabic text, but the twelve weeks in `desc` are written out: they hold for 3 phases of 4
 * weeks and need a change by hand if either number changes.
 */
export function createJourney(language: Language) {
  const text = (...words: Words) => say(words, language);
  return {
    tags: [text('Home', 'المنزل'), text('Fitness', 'لياقة')],
    desc: text(
      'Twelve weeks that take you to your goal.',
      'اتناشر أسبوع يوصلوك لهدفك.',
      'اثنا عشر أسبوعًا توصلك إلى هدفك.',
    ),
    metrics: [
      { title: text('Strength', 'قوة'), percent: 70 },
      { title: text('Stamina', 'تحمل'), percent: 85 },
      { title: text('Flexibility', 'مرونة'), percent: 50 },
    ],
    phases: PHASES.map(({ title, description, achievement }, i) => ({
      num: i + 1,
      title: say(title, language),
      period: text(`${PHASE_WEEKS} weeks`, `${PHASE_WEEKS.toLocaleString('ar-EG')} أسابيع`),
      plan: [say(description, language)],
      goals: [say(achievement, language)],
      fitness: [say(LEVELS[i], language)],
    })),
    next: text('The next level', 'المستوى التالي'),
  };
}
