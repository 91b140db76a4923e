import { resetStore } from '../../../store/testing';
import { daysText, durationText, heatOf, sumMetricRecords } from './summary';

const [STANDARD_ARABIC, EGYPTIAN, ENGLISH] = [1, 2, 3] as const;

test.each([
  [[], ENGLISH, 'None'],
  [[{ value: 45 }], ENGLISH, '45 min'],
  [[{ value: 20 }, { value: '40' }], ENGLISH, '1 h'],
  [[{ value: 335 }], ENGLISH, '5 h 35 min'],
  [[{ value: 335 }], EGYPTIAN, '٥ ساعات و٣٥ دقيقة'],
  [[{ value: 125 }], EGYPTIAN, 'ساعتين و٥ دقايق'],
  [[{ value: 122 }], STANDARD_ARABIC, 'ساعتان ودقيقتان'],
  // A sum that lacks a day would be wrong.
  [[{ value: 90 }, {}], ENGLISH, '--'],
])('%j in language %i: %s', (records, selectedLanguage, text) => {
  resetStore({ appState: { selectedLanguage } });
  expect(durationText(sumMetricRecords(records))).toBe(text);
});

test.each([
  [undefined, '--'],
  [0, 'مفيش'],
  [2, 'يومين'],
  [12, '١٢ يوم'],
])('%s days of training: %s', (days, text) => {
  resetStore({ appState: { selectedLanguage: EGYPTIAN } });
  expect(daysText(days)).toBe(text);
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
