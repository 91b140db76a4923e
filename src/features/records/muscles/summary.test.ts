import { heatOf, hoursAndMinutes, sumMetricRecords } from './summary';

test.each([
  [[], '--', '--'],
  [[{ value: 45 }], '--', 45],
  [[{ value: 20 }, { value: '40' }], 1, '--'],
  [[{ value: 135 }], 2, 15],
  // A sum that lacks a day would be wrong.
  [[{ value: 90 }, {}], '--', '--'],
])('%j: %s hours, %s minutes', (records, hours, mins) => {
  expect(hoursAndMinutes(sumMetricRecords(records))).toEqual({ hours, mins });
});

test('the third level of the heat map takes the colour "high", the fourth "max"', () => {
  const heat = heatOf({
    min: '#1',
    low: '#2',
    high: '#3',
    max: '#4',
    map: [{ muscle_id: 3092, color: '#3' }],
  });
  expect(heat).toEqual({
    muscles: [{ muscle_id: 3092, color: '#3', colors: ['#3', '#3'] }],
    minMaxColors: { minColor: '#1', lowColor: '#2', highColor: '#3', maxColor: '#4' },
  });
  expect(heatOf({ min: '#1' })).toBeUndefined();
});
