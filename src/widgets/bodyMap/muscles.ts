import { translate } from '../../i18n';

/**
 * The muscles of the body map. The names are those of the service, and also used in records and routes. For users, see
 * `muscleText`.
 */
export const BODY_MUSCLES = {
  chest: 'Chest',
  shoulders: 'Shoulders',
  abs: 'Abs',
  obliques: 'Obliques',
  adductors: 'Adductors',
  quadriceps: 'Quadriceps',
  biceps: 'Biceps',
  neck: 'Neck',
  trapezius: 'Trapezius',
  rotator_cuffs: 'Rotator cuffs',
  calves: 'Calves',
  head: 'Head',
  triceps: 'Triceps',
  glutes: 'Glutes',
  posterior_deltoid: 'Posterior deltoid',
  hamstrings: 'Hamstrings',
  back: 'Back',
  lowerBack: 'Lower Back',
  forearms: 'Forearms',
  disabled: 'disabled',
} as const;

export type BodyMuscle = keyof typeof BODY_MUSCLES;

const keys = Object.keys(BODY_MUSCLES) as BodyMuscle[];

/** A muscle's name in the user's language. An unknown name is returned unchanged. */
export function muscleText(name: string): string {
  const muscle = keys.find((key) => BODY_MUSCLES[key].toLowerCase() === name.toLowerCase());
  return muscle && muscle !== 'disabled' ? translate(`muscle.${muscle}`) : name;
}

/** The service's ids. The head and the parts without a muscle have none. */
export const MuscleId = {
  neck: 3091,
  chest: 3092,
  shoulders: 3093,
  biceps: 3094,
  forearms: 3095,
  abs: 3096,
  calves: 3098,
  triceps: 3108,
  back: 3113,
  quadriceps: 4957,
  hamstrings: 4959,
  glutes: 4961,
  adductors: 4962,
  posterior_deltoid: 4963,
  obliques: 4965,
  rotator_cuffs: 4967,
  lowerBack: 4968,
  trapezius: 4971,
} as const satisfies Partial<Record<BodyMuscle, number>>;
