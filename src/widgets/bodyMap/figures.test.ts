/*
 * Checks the drawn data of the four figures against the rules that the body map relies on: which
 * muscles each side shows, how gradients pair with shapes, and where the body stands in its space.
 * The last test runs `muscleAt` on real outlines with touches on, beside and far from muscles.
 */
import * as figures from './figures';
import { boxOf, muscleAt, outlineOf } from './muscleAt';
import { BODY_MUSCLES, type BodyMuscle, MuscleId } from './muscles';
import type { BodyMapGradient, BodyMapPath } from './types';

/**
 * The second word of each name is the side that its shapes must carry in `position`.
 */
const SETS: [string, readonly BodyMapPath[], readonly BodyMapGradient[]][] = [
  ['male front', figures.maleFrontMuscles, figures.maleFrontMusclesColors],
  ['male back', figures.maleBackMuscles, figures.maleBackMusclesColors],
  ['female front', figures.femaleFrontMuscles, figures.femaleFrontMusclesColors],
  ['female back', figures.femaleBackMuscles, figures.femaleBackMusclesColors],
];

const FRONT: BodyMuscle[] = [
  'chest',
  'shoulders',
  'abs',
  'obliques',
  'adductors',
  'quadriceps',
  'biceps',
  'neck',
  'trapezius',
  'forearms',
];
const BACK: BodyMuscle[] = [
  'trapezius',
  'rotator_cuffs',
  'calves',
  'triceps',
  'glutes',
  'posterior_deltoid',
  'hamstrings',
  'back',
  'lowerBack',
];
/**
 * The figures differ on the back: the male one has forearms there, the female one has none.
 */
const MUSCLES: Record<string, BodyMuscle[]> = {
  'male front': FRONT,
  'male back': [...BACK, 'forearms'],
  'female front': FRONT,
  'female back': BACK,
};

const textsOf = (muscles: BodyMuscle[]) => muscles.map((muscle) => BODY_MUSCLES[muscle]).sort();

describe.each(SETS)('%s', (name, shapes, gradients) => {
  const [side] = name.split(' ').slice(1);
  const bodyParts = shapes.filter(({ id }) => id !== BODY_MUSCLES.head);

  test('shows the muscles of its side, each under its number, and one head', () => {
    const trained = shapes.filter(({ muscle_id }) => muscle_id !== null);
    expect([...new Set(trained.map(({ id }) => id))].sort()).toEqual(textsOf(MUSCLES[name]));
    // Leads from a muscle's text to its number. A text without a number, such as the head's, gives
    // undefined and so must have null as `muscle_id`.
    const numbers = new Map(
      Object.entries(MuscleId).map(([key, id]) => [BODY_MUSCLES[key as BodyMuscle], id]),
    );
    for (const shape of shapes) {
      expect(shape.muscle_id).toBe(numbers.get(shape.id) ?? null);
      expect(shape.position).toBe(side);
    }
    expect(shapes).toHaveLength(bodyParts.length + 1);
    const headAt = shapes.findIndex(({ id }) => id === BODY_MUSCLES.head);
    // Order matters, because SVG paints later shapes over earlier ones. On the male front two
    // shapes follow the head; on the other figures it comes first and lies beneath the rest.
    expect(headAt).toBe(name === 'male front' ? shapes.length - 3 : 0);
  });

  test('every shape but the head has a gradient of its own, straight down from its top', () => {
    // The gradients must follow the order of the shapes without the head, which lets the loop
    // below pair them by index.
    expect(gradients.map(({ id }) => id)).toEqual(bodyParts.map(({ fill }) => fill));
    bodyParts.forEach((shape, i) => {
      const [xs, ys] = [0, 1].map((axis) => outlineOf(shape).map((point) => point[axis]));
      // The ends are converted to numbers, so that they can be compared with the outline. Each may
      // be off by less than half a unit.
      const [x1, y1, x2, y2] = (['x1', 'y1', 'x2', 'y2'] as const).map((end) => Number(gradients[i][end]));
      expect(x1).toBe(x2);
      for (const [value, wanted] of [
        [x1, (Math.min(...xs) + Math.max(...xs)) / 2],
        [y1, Math.min(...ys)],
        [y2, Math.max(...ys)],
      ])
        expect(Math.abs(value - wanted)).toBeLessThan(0.5);
    });
  });

  test('stands upright in the middle of its space, the same on both sides', () => {
    const boxes = shapes.map(boxOf);
    const right = Math.max(...boxes.map(({ left, width }) => left + width));
    const bottom = Math.max(...boxes.map(({ top, height }) => top + height));
    // Equal margins make the left and right edges add up to the width: 20 and 247 give 267, for
    // instance.
    expect(Math.min(...boxes.map(({ left }) => left)) + right).toBeCloseTo(267, 0);
    expect(right).toBeLessThanOrEqual(267);
    expect(Math.min(...boxes.map(({ top }) => top))).toBeGreaterThanOrEqual(0);
    expect(bottom).toBeGreaterThan(480);
    expect(bottom).toBeLessThanOrEqual(500);
  });
});

// `url(#...)` finds a gradient by its name alone, so a shared one would mix up the colours.
test('no two gradients share a name, so that any figures can stand in one drawing', () => {
  const names = SETS.flatMap(([, , gradients]) => gradients.map(({ id }) => id));
  expect(new Set(names).size).toBe(names.length);
});

test.each([
  ['on the chest', 115, 125, 'Chest'],
  ['beside a forearm, in the air', 35, 195, 'Forearms'],
  ['on the throat, between the muscles of the neck', 133.5, 84, 'Neck'],
  ['on the face', 133.5, 35, undefined],
  ['on a shin', 95, 420, undefined],
  ['far from the body', 10, 20, undefined],
])('a thumb %s', (_, x, y, muscle) => {
  // The reach is that of a figure at scale 1. The face gives undefined because shapes without a
  // muscle are skipped, however close the touch is.
  expect(muscleAt(figures.maleFrontMuscles, x, y, 14)?.id).toBe(muscle);
});
