/*
 * Checks that an action runs once per key, and that only the kind "event" is recorded. The
 * repeated 'A' is answered with null. 'B' has an empty kind, so its action runs without an event:
 * two actions, one event.
 */
import { provide, quietServices } from '../../runtime/services';
import { FireActionsAndEventsBasedOnValue as fire } from './FireActionsAndEventsBasedOnValue';

it('acts and records once per key, and records only events', async () => {
  const event = jest.fn();
  const action = jest.fn();
  provide({ FacebookManager: { ...quietServices().FacebookManager, event } });
  await fire('A', 'event', { name: 'joinedfbgrp', params: { from: 'home' } }, action);
  expect(await fire('A', 'event', { name: 'joinedfbgrp' }, action)).toBeNull();
  await fire('B', '', { name: 'notjoinedfbgrp' }, action);
  expect(event.mock.calls).toEqual([['joinedfbgrp', { from: 'home' }]]);
  expect(action).toHaveBeenCalledTimes(2);
});
