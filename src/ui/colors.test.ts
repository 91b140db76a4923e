import { opaqueColor } from './colors';

test.each([
  [10, '1A'],
  [40, '66'],
  [5, '0D'],
  [37, '59'],
  [90, 'E6'],
  [100, 'FF'],
  [0, '00'],
])('%i per cent is the alpha byte %s', (percent, alpha) => {
  expect(opaqueColor('#ff6904', percent)).toBe(`#ff6904${alpha}`);
});
