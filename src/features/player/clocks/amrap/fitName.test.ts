import { fitName } from './fitName';

const sizeOf = (name: string, width: number, height: number) => fitName(name, width, height).fontSize;

test('a name is as large as its room allows, and never too small to be read', () => {
  expect(sizeOf('Crunch', 200, 80)).toBe(32);
  // Two lines in size 29 are 78 high, in size 30 they are 81.
  expect(sizeOf('Goblet squat', 200, 80)).toBe(29);
  // One line has room for 17 letters in size 20, but only for 16 in size 21.
  expect(sizeOf('Mountain climbers', 200, 40)).toBe(20);
  // The size is reduced until the longest word fits on a line.
  expect(sizeOf('Superextensions', 200, 200)).toBe(22);
  expect(sizeOf('Single-leg Romanian deadlift with dumbbells', 200, 40)).toBe(18);
});
