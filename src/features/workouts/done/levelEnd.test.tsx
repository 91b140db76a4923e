import { screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { runtime } from '../../../runtime/values';
import { fakeTime } from '../../../store/actions/testing';
import { doneDay } from '../../../store/testing';
import type { ScreenNavigation } from '../../../widgets/screen';
import { openOnline, press, wait } from '../../../widgets/screen/testing';
import { noteLevelEnd, takeLevelEnd } from './levelEnd';
import { useDayDone } from './useDayDone';

function Day({ navigation }: { navigation: ScreenNavigation }) {
  const { celebration, onFollowBtnPress } = useDayDone(navigation);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(onFollowBtnPress, []);
  return celebration;
}

beforeEach(() => {
  fakeTime();
  runtime.endingDay = doneDay({ reportedOn: '2026-03-04' });
});
afterEach(() => jest.useRealTimers());

const training = (days: number[]) => ({
  subsState: {
    subs: [{ id: 5, program_id: 1, workout: { schedule: days.map((day) => ({ id: day, day, week: 4 })) } }],
  },
});

it.each<[number, number, string | undefined, number[]?]>([
  [7, 4, 'Level 1'],
  [5, 4, 'Level 1', [1, 3, 5]],
  [3, 4, undefined, [1, 3, 5]],
  [7, 12, 'Level 3'],
  [6, 4, undefined],
  [7, 3, undefined],
  [7, 0, undefined],
])('day %p of week %p ends %p', async (day, week, level, days = []) => {
  const { stack, shown } = await openOnline(Day, {
    others: ['UserProgress'],
    state: { appState: { selectedLanguage: 3 }, ...training(days) },
  });
  noteLevelEnd({ day, week, sub_id: 5 });
  await press('Close', 1000);
  expect(screen.queryByText('Close')).toBeNull();
  expect(stack()).toEqual(level ? ['Tabbed', 'UserProgress'] : ['Tabbed']);
  if (level) expect(shown()[1]).toMatchObject({ level, sub_id: 5 });
  expect(takeLevelEnd()).toBeUndefined();
  await wait();
});
