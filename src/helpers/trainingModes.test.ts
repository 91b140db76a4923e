/*
 * Checks the length labels of exercise groups in Arabic and English, the change that `blockLabel`
 * makes to its group, and the lookup of modes by name.
 */
import type { ExerciseGroup } from '../api/records';
import { resetStore } from '../store/testing';
import { blockLabel, modeOf } from './trainingModes';

beforeEach(() => void resetStore());

test.each<[ExerciseGroup, string, string]>([
  [{ mode: 'superset', sets: 2, rep: 9 }, 'جولتين', '2 rounds'],
  [{ mode: 'superset', sets: 3 }, '٣ جولات', '3 rounds'],
  [{ mode: 'circuit', sets: 9, rep: 0 }, '', ''],
  [{ rep: 1 }, 'جولة واحدة', '1 round'],
  [{ mode: 'circuit' }, '', ''],
  [{ mode: 'tabata', rep: 5 }, '٨ جولات', '8 rounds'],
  [{ mode: 'emom', duration: '12:30' }, '١٢ دقيقة', '12 min'],
  [{ mode: 'amrap', duration: 10 }, '١٠ دقايق', '10 min'],
])('how long %j goes on', (group, arabic, english) => {
  // A copy for each call, because `blockLabel` may overwrite the duration: the English call, too,
  // has to start from "12:30" and not from 12.
  expect(blockLabel({ ...group })).toBe(arabic);
  resetStore({ appState: { selectedLanguage: 3 } });
  expect(blockLabel({ ...group })).toBe(english);
});

test('a clock text becomes minutes in the group itself', () => {
  const group: ExerciseGroup = { mode: 'emom', duration: '12:30' };
  blockLabel(group);
  expect(group.duration).toBe(12);
});

test('only the seven modes have a row', () => {
  // Both names lead to the same object, not just to equal ones.
  expect(modeOf('random')).toBe(modeOf('single'));
  // `toString` exists on every plain object, so it shows that inherited names don't count as
  // modes.
  expect([modeOf('toString'), modeOf('pyramid'), modeOf()]).toEqual([undefined, undefined, undefined]);
});
