/*
 * Checks what the meal actions send on: the feedback's request body with the points for a streak,
 * and the amount of water passed to the metrics.
 */
import { quietServices, services } from '../../runtime/services';
import { resetStore } from '../testing';
import { mealFeedback, progressLog } from './meals';
import { serve } from './testing';

beforeEach(() => void Object.assign(services, quietServices()));

// "happy" goes out as the value "2", and "123-2" is cut to the element id "123". A `meal_streak`
// of exactly 1 gives the points.
it('rewards a streak of meals, once', async () => {
  const points = jest.spyOn(services.ActionHandler, 'handleAction');
  const store = resetStore();
  const calls = serve({ 'POST /feedback': { body: { meal_streak: 1 } } });
  expect(await store.dispatch(mealFeedback('happy', { recipe_id: '123-2' }))).toBe(true);
  expect(calls[0].body).toMatchObject({ feedback_value: '2', element_id: '123' });
  expect(points.mock.calls).toEqual([[{ id: 6, quantity: 1 }]]);
});

// 3 cups make 3 × 0.25 = 0.75 litres.
it('counts water in quarters of a litre', () => {
  const update = jest.spyOn(services.metrics, 'updateMetric');
  const store = resetStore();
  store.dispatch(progressLog(3, true));
  store.dispatch(progressLog(-1));
  expect(update.mock.calls.map(([id, value]) => [id, value])).toEqual([
    ['water_liters', 0.75],
    ['water_liters', -0.25],
  ]);
});
