import { act, fireEvent, screen } from '@testing-library/react-native';
import type { SampleName } from '../../../../service/types';
import { runtime } from '../../../runtime/values';
import { loadSubs, nutrationTourDone, updateUserInfo } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { events, openOnline, press, service, wait } from '../../../widgets/screen/testing';
import { shownDay } from '../plan/days';
import { Nutrition } from './Nutrition';

const others = ['QuestionSystem', 'MealsSystem', 'QuestionsListSystem', 'MealDetails', 'Browser', 'Nutrations'];

/** A Wednesday: day 5. */
const WEDNESDAY = new Date(2026, 2, 4, 12);

async function openTab(sample: SampleName = 'member', params = {}, now = WEDNESDAY) {
  fakeTime();
  jest.setSystemTime(now);
  service.reset();
  const opened = await openOnline(Nutrition, {
    routes: ['Tabbed', 'Tested'],
    others,
    params,
    state: { appState: { ac: service.tokenOf(sample), selectedLanguage: 3, isNutritionTourDone: true } },
  });
  await act(async () => void root.dispatch(loadSubs(true, false, 'home')));
  await wait(1000);
  return opened;
}

afterEach(() => jest.useRealTimers());

const day = (name: string) => screen.getByRole('tab', { name: new RegExp(`^${name}`) });
const dishes = () => shownDay(State.getActiveDay())?.sections?.map(({ items }) => items?.[0].items?.[0].element?.name);

it('shows the week of today, and of the next one its own dates', async () => {
  await openTab();
  expect(day('Saturday 28')).toBeTruthy();
  expect(day('Wednesday 4, today').props['aria-selected']).toBe(true);
  fireEvent.press(day('Friday 6'));
  expect(State.getActiveDay()).toBe(7);
});
