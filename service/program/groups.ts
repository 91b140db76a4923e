import type { ExerciseElement, ExerciseGroup, ExerciseItem, PlanSection } from '../../src/api/records';
import { type Language, say, type Words } from '../words';
import type { Exercise } from './exercises';

/** The trainer who has his own videos of the exercises. */
const FILMED_TRAINER = 9;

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
  tools: [...tools],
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

/** "01:30" */
export const clock = (seconds: number): string =>
  [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');

export const section = (id: number, name: string, items: ExerciseGroup[]): PlanSection => ({
  element: { id, name },
  guideline: '',
  notes: '',
  items,
});

/** An exercise in its group. Rests are in seconds; the player knows no others than these. */
export interface Part {
  exercise: Exercise;
  amount: string;
  rest?: number;
  /** What may replace the exercise, each with its amount. */
  alternatives?: readonly { exercise: Exercise; amount: string }[];
}

const itemOf = ({ exercise, amount, rest, alternatives = [] }: Part, language: Language): ExerciseItem => ({
  element: {
    ...describeExercise(exercise, language),
    replaces: alternatives.map((other) => ({
      ...describeExercise(other.exercise, language),
      // Without an amount of its own, the alternative takes over that of the exercise.
      ...(other.amount !== amount && { gran: other.amount }),
    })),
  },
  gran: amount,
  rest: rest ? clock(rest) : '',
  type: 'normal',
  notes: null,
});

/** The rest after the last exercise of each round. */
const restingAtEnd = (parts: readonly Part[], rest: number): Part[] =>
  parts.map((part, i) => ({ ...part, rest: i === parts.length - 1 ? rest : undefined }));

/** The ways to train, each as the app explains it. In each round the player goes through all exercises of the group. */
export function groupsIn(language: Language) {
  const group = (parts: readonly Part[], more: Partial<ExerciseGroup>): ExerciseGroup => ({
    rep: 1,
    sets: 0,
    option: 0,
    addon: null,
    duration: '',
    rest: '',
    items: parts.map((part) => itemOf(part, language)),
    ...more,
  });
  return {
    /** Several sets of one exercise, with a rest after each. */
    sets: (part: Part, sets: number) => group([part], { mode: 'single', rep: sets }),
    /** One after the other, once. */
    once: (parts: readonly Part[]) => group(parts, { mode: 'single' }),
    superset: (parts: readonly Part[], sets: number, rest: number) =>
      group(restingAtEnd(parts, rest), { mode: 'superset', rep: sets, sets, rest: clock(rest) }),
    circuit: (parts: readonly Part[], rounds: number, rest: number) =>
      group(restingAtEnd(parts, rest), { mode: 'circuit', rep: rounds }),
    /** Eight rounds of half a minute. With a second exercise they would be sixteen. */
    tabata: (part: Part) =>
      group([{ ...part, amount: '00:20', rest: 10 }], { mode: 'tabata', rep: 8, duration: '04:00' }),
    /** What is left of each minute is the rest. */
    emom: (parts: readonly Part[], minutes: number) =>
      group(parts, { mode: 'emom', duration: clock(minutes * 60), rep: Math.floor(minutes / parts.length) }),
    amrap: (parts: readonly Part[], minutes: number, rest: number) =>
      group(restingAtEnd(parts, rest), { mode: 'amrap', duration: clock(minutes * 60) }),
  };
}
