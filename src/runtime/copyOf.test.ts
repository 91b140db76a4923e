import { copyOf } from './copyOf';

test('shares no record with the original, and has all of its values', () => {
  const made = { a: [1, { b: null as number | null }], c: { d: '' } };
  const copy = copyOf(made);
  expect(copy).toEqual(made);
  Object.assign(copy.a[1], { b: 2 });
  copy.c.d = 'x';
  expect(made).toEqual({ a: [1, { b: null }], c: { d: '' } });
});
