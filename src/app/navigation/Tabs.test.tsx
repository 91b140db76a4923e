import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { provide, quietServices } from '../../runtime/services';
import { store } from '../../store';
import { serve } from '../../store/actions/testing';
import { restored } from '../../store/createStore';
import { getDataFromLocalStorage } from '../../store/localStorage';
import { ThemeProvider, WindowHost } from '../../ui';
import { createStack } from './createStack';
import { navigationRef } from './navigationRef';
import { Tabs } from './Tabs';

jest.mock('../../features/home', () => ({ Landing: () => null }));
jest.mock('../../features/progress/tab/GoalTracking', () => ({ GoalTrackingPerUserSub: () => null }));
jest.mock('../../features/nutrition/supplements/Supplement', () => ({ Supplement: () => null }));
const mockNutrition = jest.fn(() => null);
jest.mock('../../features/nutrition/tab/Nutrition', () => ({ Nutrition: () => mockNutrition() }));

const events: string[] = [];
provide({ FacebookManager: { ...quietServices().FacebookManager, event: (name) => void events.push(name) } });

const Main = createStack({ Tabbed: Tabs, FAQ: () => null });

async function open(state: {
  id?: number;
  program?: boolean;
  finished?: boolean;
  challenges?: object[];
  leftTour?: boolean;
}) {
  events.length = 0;
  const info = { finish_wizard: state.finished };
  store.dispatch(
    restored({
      appState: { ac: 'T', user: { id: state.id ?? 9, info } },
      subsState: { subs: state.program ? [{ id: 1, program_id: 1 }] : [] },
      challengesState: { challenges: (state.challenges ?? []) as never },
      globalState: { isWorkoutTooltipsDismissed: state.leftTour === true },
    }),
  );
  render(
    <Provider store={store}>
      <ThemeProvider>
        <NavigationContainer ref={navigationRef} navigationInChildEnabled>
          <WindowHost>
            <Main />
          </WindowHost>
        </NavigationContainer>
      </ThemeProvider>
    </Provider>,
  );
  await act(async () => undefined);
}

const shown = () => navigationRef.getCurrentRoute()?.name;
const press = (label: string) => fireEvent.press(screen.getAllByText(label).at(-1)!);
const LABELS = ['التمرين', 'التغذية', 'التقدم', 'المزيد', 'تريفونا'];

it.each([
  ['without a program', {}, ['Landing', 'Landing', 'Landing', 'More', 'Landing']],
  [
    'with an unfinished questionnaire',
    { program: true },
    ['Landing', 'Landing', 'GoalTrackingPerUserSub', 'More', 'Landing'],
  ],
  [
    'with a program',
    { program: true, finished: true },
    ['Workouts', 'Nutrations', 'GoalTrackingPerUserSub', 'More', 'Landing'],
  ],
])('%s the tabs open what the user has, and each press is recorded', async (_who, state, opened) => {
  await open(state);
  // Tabs that don't open are dimmed, and announced as disabled.
  const dimmed = screen.queryAllByRole('tab', { disabled: true });
  expect(dimmed).toHaveLength(opened.filter((name, at) => at < 3 && name === 'Landing').length);
  const seen = LABELS.map((label) => {
    press(label);
    return shown();
  });
  expect(seen).toEqual(opened);
  expect(events).toEqual([
    'Clickworkoutmaintab',
    'Clicknutritionmaintab',
    'ClickGoalTrackingtab',
    'clickmoremaintab',
    'Clickmaintab',
  ]);
});

it('a tab that fails leaves the others, and can be tried again', async () => {
  const complain = jest.spyOn(console, 'error').mockReturnValue();
  const fail = () => {
    throw new Error('Something is missing');
  };
  await open({ program: true, finished: true });
  mockNutrition.mockImplementation(fail);
  press('التغذية');
  await act(async () => undefined);
  mockNutrition.mockReset();
  expect(complain).toHaveBeenCalled();
  complain.mockRestore();
  expect(screen.getByText('حصلت مشكلة')).toBeVisible();
  press('المزيد');
  expect(shown()).toBe('More');
  press('التغذية');
  press('جرب تاني');
  expect(screen.queryByText('حصلت مشكلة')).toBeNull();
});

it('opens the tab that a caller names, once, past the guard and unrecorded', async () => {
  await open({});
  act(() => navigationRef.navigate('FAQ'));
  act(() => navigationRef.navigate('Tabbed', { goTo: 'Nutrations' }));
  expect(shown()).toBe('Nutrations');
  expect(events).toEqual([]);

  press('المزيد');
  act(() => navigationRef.navigate('FAQ'));
  act(() => navigationRef.navigate('Tabbed'));
  expect(shown()).toBe('More');
  act(() => navigationRef.navigate('Tabbed', { goTo: 'Nutrations' }));
  expect(shown()).toBe('Nutrations');
});

it('a page of a tab that was never opened lies over the first one', async () => {
  await open({});
  const page = { screen: 'Supplement', initial: false } as const;
  act(() => navigationRef.navigate('Tabbed', { screen: 'Nutrations', params: page }));
  expect(shown()).toBe('Supplement');
  act(() => navigationRef.goBack());
  expect(shown()).toBe('Nutrations');

  // Navigating to the first page of the tab closes the pages above it.
  act(() => navigationRef.navigate('Supplement'));
  act(() => navigationRef.navigate('FAQ'));
  act(() => navigationRef.navigate('Nutrations', { screen: 'Nutrations' }));
  expect(shown()).toBe('Nutrations');
});

it('a dot points to More until a user with challenges has been there', async () => {
  await open({ id: 10, challenges: [{}] });
  await waitFor(() => expect(screen.getByTestId('moreDot')).toBeTruthy());
  press('المزيد');
  expect(screen.queryByTestId('moreDot')).toBeNull();
  expect(await getDataFromLocalStorage('seenMoreOrangeDot@10')).toBe(true);
  screen.unmount();
  await open({ id: 10, challenges: [{}] });
  expect(screen.queryByTestId('moreDot')).toBeNull();
});

it('whoever has left the tour of the workouts hears on the home tab, once, where it is', async () => {
  const calls = serve({});
  await open({ leftTour: true });
  const hint = () => screen.queryByText(/خطوة بخطوة من هنا/);
  expect(hint()).toBeTruthy();
  act(() => navigationRef.navigate('More'));
  await waitFor(() => expect(hint()).toBeNull());
  act(() => navigationRef.navigate('Landing'));
  fireEvent.press(await screen.findByText('تمام، فهمت'));
  await waitFor(() => expect(hint()).toBeNull());
  expect(store.getState().globalState.isWorkoutOnBoardingDismissedTooltipHidden).toBe(true);
  const info = { isWorkoutOnBoardingDismissedTooltipHidden: true };
  await waitFor(() => expect(calls.map(({ body }) => body)).toEqual([{ info }]));
});
