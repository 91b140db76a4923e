import type { PerformanceRecord } from '../../api/records';
import { resetStore } from '../../store/testing';
import { classifyRecordAndGetData, formatRecord, performanceText } from './performance';

beforeEach(() => {
  resetStore({ appState: { selectedLanguage: 3 } });
  jest.useFakeTimers({ now: new Date(2026, 5, 1) });
});
afterEach(() => jest.useRealTimers());

test.each<[PerformanceRecord | undefined, object, number]>([
  [{ set_type: 'weight', weight: 40, rep_count: 12 }, { value: 40, unit: 'kg' }, 40],
  [{ set_type: 'reps', rep_count: 12 }, { value: 12, unit: 'reps' }, 12],
  [{ set_type: 'time', rep_count: 45 }, { value: 45, unit: 'sec' }, 0.8],
  [{ set_type: 'time', rep_count: 60 }, { value: '1.0', unit: 'min' }, 1],
  [{ set_type: 'time', rep_count: 65 }, { value: '1.1', unit: 'min' }, 1.1],
  [{ set_type: 'distance', rep_count: 75 }, { value: '1.3', unit: 'min' }, 1.3],
  [{ set_type: 'distance', rep_count: 135 }, { value: '2.3', unit: 'min' }, 2.3],
  [{ set_type: 'none', rep_count: 90 }, {}, 1.5],
  [{ set_type: 'weight', weight: '42.5' as never }, { value: '42.5', unit: 'kg' }, 42.5],
  [undefined, {}, 0],
])('%j reads %j and is drawn as %d', (record, words, value) => {
  expect(formatRecord(record)).toEqual(words);
  expect(classifyRecordAndGetData(record ?? {}, false).value).toBe(value);
});

test.each<[PerformanceRecord | undefined, string]>([
  [{ set_type: 'weight', weight: 42.5 }, '٤٢.٥ كجم'],
  [{ set_type: 'weight', weight: 0 }, '٠ كجم'],
  [{ set_type: 'reps', rep_count: 5 }, '٥ عدات'],
  [{ set_type: 'reps', rep_count: 12 }, '١٢ عدة'],
  [{ set_type: 'time', rep_count: 45 }, '٤٥ ثانية'],
  [{ set_type: 'distance', rep_count: 120 }, 'دقيقتين'],
  [{ set_type: 'distance', rep_count: 135 }, '٢.٣ دقيقة'],
  [{ set_type: 'none', rep_count: 90 }, ''],
  [undefined, ''],
])('%j is told as %s', (record, text) => {
  resetStore({ appState: { selectedLanguage: 2 } });
  expect(performanceText(record)).toBe(text);
});

test.each([
  [1, '31 Dec'],
  [2, '01 Jan'],
  [32, '31 Jan'],
  [65, '05 Mar'],
])('day %i is labelled %s', (day, label) => {
  expect(classifyRecordAndGetData({ day }, false).label).toBe(label);
});
