/*
 * Describes the training modes by text keys and icons, finds a mode by its name, and words the
 * length of an exercise group. `modeOf` reads the table, while `blockLabel` compares the mode
 * names itself. A mode that is added to the table alone is therefore labelled by its `rep`, in
 * rounds. `blockLabel` can also change the group that it is given.
 */
import type { ExerciseGroup } from '../api/records';
import { counted, type Noun, type TextKey } from '../i18n';
import { minutesOf } from '../store/state/entries';
import type { IconKey } from '../ui/assets/SVG';

export interface WorkoutMode {
  /** The name as it is shown, the same in every language. */
  title: string;
  /**
   * Left out for `circuit` and `single`, so readers have to allow for undefined.
   */
  labelKey?: string;
  /**
   * Empty for `tabata` and `superset`, and left out for `circuit` and `single`: both mean that
   * there is no longer name.
   */
  fullName?: string;
  svg: IconKey;
  desc: TextKey;
  example: TextKey;
  exampleDesc: TextKey;
  /**
   * Three or four, depending on the mode.
   */
  steps: TextKey[];
}

/**
 * Stands outside the table because two names, `single` and `random`, share this one object.
 */
const single: WorkoutMode = {
  title: 'Sets X Reps',
  svg: 'BicepsIconSVG',
  desc: 'Workouts.newModes.single.desc',
  example: 'Workouts.newModes.single.example',
  exampleDesc: 'Workouts.newModes.single.example.desc',
  steps: [
    'Workouts.newModes.single.steps.0',
    'Workouts.newModes.single.steps.1',
    'Workouts.newModes.single.steps.2',
  ],
};

/** The ways to train a group of exercises, in the order in which they are explained. */
export const WORKOUT_MODES = {
  emom: {
    title: 'EMOM',
    labelKey: 'EMOM_LABEL',
    fullName: 'Every Minute On a Minute',
    svg: 'EmomSvg',
    desc: 'Workouts.newModes.emom.desc',
    example: 'Workouts.newModes.emom.example',
    exampleDesc: 'Workouts.newModes.emom.example.desc',
    steps: [
      'Workouts.newModes.emom.steps.0',
      'Workouts.newModes.emom.steps.1',
      'Workouts.newModes.emom.steps.2',
      'Workouts.newModes.emom.steps.3',
    ],
  },
  amrap: {
    title: 'AMRAP',
    labelKey: 'AMRAP_LABEL',
    fullName: 'As Many Reps As Possible',
    svg: 'AmrapSVG',
    desc: 'Workouts.newModes.amrap.desc',
    example: 'Workouts.newModes.amrap.example',
    exampleDesc: 'Workouts.newModes.amrap.example.desc',
    steps: [
      'Workouts.newModes.amrap.steps.0',
      'Workouts.newModes.amrap.steps.1',
      'Workouts.newModes.amrap.steps.2',
      'Workouts.newModes.amrap.steps.3',
    ],
  },
  tabata: {
    title: 'TABATA',
    labelKey: 'TABATA_LABEL',
    fullName: '',
    svg: 'TabataSVG',
    desc: 'Workouts.newModes.tabata.desc',
    example: 'Workouts.newModes.tabata.example',
    exampleDesc: 'Workouts.newModes.tabata.example.desc',
    steps: [
      'Workouts.newModes.tabata.steps.0',
      'Workouts.newModes.tabata.steps.1',
      'Workouts.newModes.tabata.steps.2',
    ],
  },
  superset: {
    title: 'SUPER-SET',
    labelKey: 'SUPER_LABEL',
    fullName: '',
    svg: 'SuperSetSVG',
    desc: 'Workouts.newModes.superset.desc',
    example: 'Workouts.newModes.superset.example',
    exampleDesc: 'Workouts.newModes.superset.example.desc',
    steps: [
      'Workouts.newModes.superset.steps.0',
      'Workouts.newModes.superset.steps.1',
      'Workouts.newModes.superset.steps.2',
    ],
  },
  circuit: {
    title: 'CIRCUIT',
    svg: 'CircuitSVG',
    desc: 'Workouts.newModes.circuit.desc',
    example: 'Workouts.newModes.circuit.example',
    exampleDesc: 'Workouts.newModes.circuit.example.desc',
    steps: [
      'Workouts.newModes.circuit.steps.0',
      'Workouts.newModes.circuit.steps.1',
      'Workouts.newModes.circuit.steps.2',
      'Workouts.newModes.circuit.steps.3',
    ],
  },
  single,
  random: single,
} as const satisfies Record<string, WorkoutMode>;

/**
 * Accepts any text from a plan. `Object.hasOwn` keeps out inherited names: a plain lookup of
 * "toString" would return a function instead of undefined.
 */
export const modeOf = (mode?: string): WorkoutMode | undefined =>
  mode !== undefined && Object.hasOwn(WORKOUT_MODES, mode)
    ? WORKOUT_MODES[mode as keyof typeof WORKOUT_MODES]
    : undefined;

/**
 * Fixed for this mode: a tabata group with `rep: 5` still reads "8 rounds".
 */
const TABATA_ROUNDS = 8;

/**
 * A missing count and 0 both give "", so no label says "0 rounds". Numbers that come as text are
 * converted first.
 */
const amount = (count: number | string | undefined, noun: Noun) =>
  count ? counted(Number(count), noun) : '';

/** The length of a group in rounds or minutes; "" if the plan doesn't say. */
export function blockLabel(group: ExerciseGroup): string {
  if (group.mode === 'tabata') return counted(TABATA_ROUNDS, 'round');
  if (group.mode === 'emom' || group.mode === 'amrap') {
    // Called for its effect on the group: it turns a clock text such as "12:30" into 12 in
    // `group.duration`. It has to run before the next line, which would otherwise convert the
    // clock text to NaN.
    minutesOf(group);
    return amount(group.duration, 'minute');
  }
  // Only supersets count their sets. The others, and groups without a mode, go by `rep`: a circuit
  // with 9 sets and `rep: 0` gives "".
  return amount(group.mode === 'superset' ? group.sets : group.rep, 'round');
}
