/*
 * Checks that the two analytics services hear "Progress" instead of the name of a health page,
 * while the state keeps the real route.
 */
import { provide, services } from '../runtime/services';
import { State } from '../store/state';
import { resetStore } from '../store/testing';
import { onRouteChange } from './routeChange';

test.each([
  ['PerformanceWeight', 'Progress'],
  ['HealthScreen', 'Progress'],
  ['PrepareInBody', 'Progress'],
  ['Settings', 'Settings'],
])('other companies hear of %s as %s', (route, heard) => {
  resetStore();
  const names: string[] = [];
  const hear = (name: string) => void names.push(name);
  // Both fakes write into the same list, hence the two equal entries expected below.
  provide({
    screenAnalytics: { ...services.screenAnalytics, tagScreenName: hear },
    CustomerIOManager: { ...services.CustomerIOManager, setScreen: hear },
  });
  onRouteChange(route);
  expect([names, State.getCurrentScreen()]).toEqual([[heard, heard], route]);
});
