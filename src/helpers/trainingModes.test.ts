import type { ExerciseGroup } from '../api/records';
import { State } from '../store/state';
import { resetStore } from '../store/testing';
import { blockLabel, modeOf } from './trainingModes';
import { granText } from './workoutTexts';

beforeEach(() => void resetStore());

test.each<[ExerciseGroup, string, string]>([
  [{ mode: 'superset', sets: 2, rep: 9 }, '٢ جولة', '2 rounds'],
  [{ mode: 'superset', sets: 3 }, '٣ جولات', '3 rounds'],
  [{ mode: 'circuit', sets: 9, rep: 0 }, '٠ جولات', '0 rounds'],
  [{ rep: 1 }, '١ جولة', '1 round'],
  [{ mode: 'circuit' }, ' جولات', ' rounds'],
  [{ mode: 'tabata', rep: 5 }, '٨ جولات', '8 rounds'],
  [{ mode: 'emom', duration: '12:30' }, '١٢ دقيقة', '12 minutes'],
  [{ mode: 'amrap', duration: 10 }, '١٠ دقيقة', '10 minutes'],
])('how long %j goes on', (group, arabic, english) => {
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
  expect(modeOf('random')).toBe(modeOf('single'));
  expect([modeOf('toString'), modeOf('pyramid'), modeOf()]).toEqual([undefined, undefined, undefined]);
});

test.each([
  ['3x12', '3 x 12'],
  ['12', '12 عدات'],
  ['45sec', '0:45 ثواني'],
  ['1.5min', '1:30 دقيقة'],
  ['2min', '2:00 دقيقة'],
  ['MAX', 'MAX'],
  ['لحد التعب', ''],
])('the amount %s in a list', (gran, shown) => expect(granText(State.parseGran(gran))).toBe(shown));
