import type {
  ExerciseElement,
  ExerciseGroup,
  ExerciseItem,
  PlanSection,
  TrainingMode,
} from '../../src/api/records';
import { SECTION_IDS } from '../../src/api/records';
import { type Language, say, type Words } from '../words';
import { EXERCISES, type Exercise, type LogType } from './exercises';

export interface WorkoutWishes {
  /** "gym", "home" or "anywhere", which means without any equipment but a mat. */
  place: string;
  muscle: boolean;
  language: Language;
}

/** The trainer who has his own videos of the exercises. */
const FILMED_TRAINER = 9;

const AMOUNTS: Record<LogType, string> = {
  none: '00:30',
  weight: '12 reps',
  reps: '15 reps',
  Time: '00:45',
  distance: '1 km',
};

const STEPS: Words = [
  '##Stand tall\n..Keep your back straight\n##Move slowly\n..Breathe out on the effort',
  '##الضهر مفرود\n..والكتف لورا\n##الحركة بالراحة\n..والنفس يطلع مع المجهود',
  '##الظهر مستقيم\n..والكتفان إلى الخلف\n##الحركة ببطء\n..والزفير مع المجهود',
];

export const describeExercise = (
  { id, name, log, muscles, tools }: Exercise,
  language: Language,
): ExerciseElement => ({
  id,
  name: say(name, language),
  desc: '',
  note: say(STEPS, language),
  pmg: muscles.slice(0, 1),
  smg: muscles.slice(1),
  tools,
  image: `e/${id}.jpg`,
  image_female: `e/${id}f.jpg`,
  video: `e/${id}.mp4`,
  video_female: `e/${id}f.mp4`,
  video_male_v: `e/${id}_v.mp4`,
  video_female_v: `e/${id}f_v.mp4`,
  media: {
    trainers: [{ trainer_id: FILMED_TRAINER, video: `e/${id}t9.mp4`, video_female: `e/${id}t9f.mp4` }],
  },
  weights: log === 'weight',
  log_type: log,
  replaces: [],
});

export const group = (
  mode: TrainingMode,
  items: ExerciseItem[],
  more: Partial<ExerciseGroup> = {},
): ExerciseGroup => ({
  mode,
  rep: 1,
  sets: 0,
  option: 0,
  addon: null,
  duration: '',
  rest: '',
  items,
  ...more,
});

export const section = (id: number, name: string, items: ExerciseGroup[]): PlanSection => ({
  element: { id, name },
  guideline: '',
  notes: '',
  items,
});

const AT_HAND = ['No Equipment', 'Yoga mat'];

function suits({ gym, tools }: Exercise, place: string): boolean {
  if (place === 'anywhere') return tools.every((tool) => AT_HAND.includes(tool));
  return place === 'gym' || !gym;
}

/**
 * Builds the exercises of one day, always the same ones for the same `number`. Each call takes the next exercises of a
 * kind, so that they don't repeat within the day.
 */
export function workoutBuilder(number: number, { place, muscle, language }: WorkoutWishes) {
  const suitable = EXERCISES.filter((one) => suits(one, place));
  const taken: Partial<Record<LogType, number>> = {};

  function exercise(wished: LogType, rest = ''): ExerciseItem {
    // If no suitable exercise is of the wanted kind, one that is counted in repetitions replaces it.
    const log = suitable.some((one) => one.log === wished) ? wished : 'reps';
    const kind = suitable.filter((one) => one.log === log);
    const position = number * 2 + (taken[log] ?? 0);
    taken[log] = (taken[log] ?? 0) + 1;
    const at = (offset: number) => describeExercise(kind[(position + offset) % kind.length], language);
    const element = at(0);
    if (log !== 'none') element.replaces = [at(kind.length - 1), at(kind.length - 2)];
    const gran = muscle && log === 'weight' ? '8 reps' : AMOUNTS[log];
    return { element, gran, rest, type: 'normal', notes: null };
  }

  const emom = () =>
    group('emom', [exercise('reps'), exercise('reps'), exercise('reps')], { duration: '12:00' });

  const day = (warmUp: ExerciseGroup, main: ExerciseGroup[], coolDown: ExerciseGroup): PlanSection[] => [
    section(SECTION_IDS.warmUp, 'تسخين', [warmUp]),
    section(SECTION_IDS.main, 'التمرين الرئيسي', main),
    section(SECTION_IDS.coolDown, 'بعد التمرين', [coolDown]),
  ];

  /** A whole workout with groups of every kind. */
  const sections = (first: ExerciseGroup[] = []): PlanSection[] =>
    day(
      group('circuit', [exercise('none'), exercise('none')], { rep: 2 }),
      [
        ...first,
        group('superset', [exercise('weight', '00:30'), exercise('reps')], {
          rep: 3,
          sets: 3,
          rest: '01:00',
        }),
        group('single', [exercise('Time', '00:30')], { rep: 2 }),
        group('tabata', [exercise('reps'), exercise('reps')], { rep: 8, duration: '04:00', rest: '01:00' }),
        group('amrap', [exercise('reps'), exercise('weight')], { duration: '06:00', rest: '01:00' }),
        group('single', [exercise('distance')]),
      ],
      group('single', [exercise('none')]),
    );

  /** A workout of stretches only, with this number of rounds. */
  const stretches = (rounds: number): PlanSection[] =>
    day(
      group('single', [exercise('none'), exercise('none')]),
      [group('circuit', [exercise('none'), exercise('none'), exercise('none')], { rep: rounds })],
      group('single', [exercise('none')]),
    );

  /** Two steps of 20 seconds: the app promises new members that their first workout takes 40. */
  const demo = (): PlanSection[] => {
    const steps = [exercise('none'), exercise('Time')].map((step) => ({ ...step, gran: '00:20' }));
    return [section(SECTION_IDS.main, 'التمرين الرئيسي', [group('single', steps)])];
  };

  return { sections, emom, stretches, demo };
}
