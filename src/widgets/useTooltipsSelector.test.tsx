/*
 * Counts how often a component that reads the tour flags is drawn, with a flag that comes from the
 * profile and others that come from dispatched actions.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setIsUserShowDemoVideo, setIsWorkoutTooltipsFinished } from '../store/globalActions';
import { resetStore } from '../store/testing';
import { useTooltipsSelector } from './useTooltipsSelector';

test('draws its many users anew for a tour, and for no other flag', () => {
  const store = resetStore({ appState: { user: { id: 1, info: { isNutritionTooltipHidden: true } } } });
  let drawn = 0;
  const read = () => {
    drawn++;
    return useTooltipsSelector();
  };
  const { result } = renderHook(read, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  expect(result.current).toMatchObject({ isNutritionTooltipHidden: true, isWorkoutTooltipsFinished: false });
  // The selector builds a new object here too, but `shallowEqual` finds the same four values in
  // it, so `drawn` stays at 1.
  act(() => void store.dispatch(setIsUserShowDemoVideo(true)));
  expect(drawn).toBe(1);
  act(() => void store.dispatch(setIsWorkoutTooltipsFinished(true)));
  expect([drawn, result.current.isWorkoutTooltipsFinished]).toEqual([2, true]);
});
