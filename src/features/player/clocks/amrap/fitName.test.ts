import { fitName } from './fitName';

const sizeOf = (name: string, width: number, height: number) => fitName(name, width, height).fontSize;

test('a name is as large as its room allows, and never too small to be read', () => {
  expect(sizeOf('Crunch', 200, 80)).toBe(32);
  // Two lines of 29 are 78 high, two of 30 are 81.
  expect(sizeOf('Goblet squat', 200, 80)).toBe(29);
  // One line has room for 18 letters of 19.
  expect(sizeOf('Mountain climbers', 200, 40)).toBe(20);
  // No word is broken while smaller letters help.
  expect(sizeOf('Superextensions', 200, 200)).toBe(22);
  expect(sizeOf('Single-leg Romanian deadlift with dumbbells', 200, 40)).toBe(18);
});
