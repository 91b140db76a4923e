import { buttonWidth, restOf } from './rowDrag';

// Where the row rests, how far it is dragged, and where it comes to rest.
it.each([
  [0, 35, 0],
  [0, 36, 82],
  [0, 71, 82],
  [0, 72, 72],
  [0, 82, 82],
  [0, 83, 'deleted'],
  [82, 5, 'deleted'],
  [82, -1, 0],
  [75, 3, 78],
] as const)('a row at %i that is drawn by %i comes to rest at %s', (rest, way, target) => {
  expect(restOf(rest + way, way)).toBe(target);
});

it('the delete button grows from its own width on', () => {
  expect([buttonWidth(0, 60), buttonWidth(0, 90), buttonWidth(82, 20), buttonWidth(82, -20)]).toEqual([
    72, 90, 92, 72,
  ]);
});
