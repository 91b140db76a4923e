/*
 * Checks the energy targets of needOf against figures worked out by hand, then which target a
 * user's answers select, and last when a changed answer reaches the planned meals. The first two
 * tables call needOf alone and need no clock. The last test runs on one account whose state
 * carries over from step to step, so its updates and assertions depend on their order.
 */
import type { UserInfo } from '../../src/api/records';
import { createAccount, updateInfo } from '../accounts/account';
import { setTime } from '../testing';
import { needOf } from './need';
import { releaseThisWeek, wishesForThisWeek } from './wishes';

const woman: UserInfo = { gender: 'female', age: 30, height: 165, weight: 65 };
const man: UserInfo = { gender: 'male', age: 40, height: '180', weight: '100', fat: '30' };

// Worked out by hand. The targets are: keep the weight, gain, lose slowly, lose fast.
it.each<[string, UserInfo, number, number[]]>([
  ['a woman without workouts', woman, 1370, [1850, 2150, 1570, 1390]],
  [
    'with four medium ones a week',
    { ...woman, days: 4, level: 1, duration: 'medium' },
    1370,
    [1970, 2270, 1670, 1480],
  ],
  [
    'a man whose body fat is known, with three long ones',
    { ...man, days: 3, level: 2, duration: 'long' },
    1906,
    [2820, 3120, 2400, 2110],
  ],
  ['a small woman of 60', { ...woman, age: 60, height: 150, weight: 45 }, 927, [1250, 1550, 1200, 1200]],
  ['a small man of 75', { age: 75, height: 160, weight: 50 }, 1130, [1530, 1830, 1500, 1500]],
])('the need of %s', (_, info, resting, [estamina, gain, slow_loss, loss]) => {
  // The resting need and the four targets are compared here; the selected target and its calories
  // are left to the next table. For the small man, 1130 * 1.35 * 0.75 is about 1144, so the least
  // of 1500 shows instead.
  expect(needOf(info)).toMatchObject({ resting, byTarget: { estamina, gain, slow_loss, loss } });
});

it.each<[UserInfo, string]>([
  [{}, 'slow_loss'],
  [{ goal: ['Build Muscle'], weight_target: 'slow_loss' }, 'gain'],
  [{ goal: 'Build Muscle' }, 'gain'],
  [{ goal: ['Losing Fat'], weight_target: 'gain' }, 'slow_loss'],
  [{ goal: ['Build Muscle'], weight_target: 'loss', use_new_nut_system: true }, 'loss'],
  [{ goal: ['Losing Fat'], weight_target: 'gain', use_new_nut_system: true }, 'gain'],
])('the meals of %j are for "%s"', (answers, target) => {
  const { calories, byTarget, ...need } = needOf({ ...woman, ...answers });
  expect(need.target).toBe(target);
  expect(calories).toBe(byTarget[need.target]);
});

it('the first answers count at once, later ones from next week on or for new meals', () => {
  setTime('2026-04-04T09:00');
  const account = createAccount({ id: 1, identities: [], info: {} });
  const { info } = account.user;
  const planned = () => wishesForThisWeek(account).calories;
  const first = planned();
  updateInfo(account, { ...woman, goal: ['Build Muscle'] });
  expect([info.weight_target, info.calories_target, planned()]).toEqual(['gain', 2150, 2150]);
  expect(first).not.toBe(2150);

  // These workouts raise the need for gaining to 1970 + 300 = 2270, and that still counts within
  // the same week.
  updateInfo(account, { days: 4, level: 1, duration: 'medium', use_new_nut_system: true });
  expect(planned()).toBe(2270);
  updateInfo(account, { weight_target: 'loss' });
  expect([info.calories, planned()]).toMatchObject([{ bmr: 1370, calories_target: 1480 }, 2270]);
  releaseThisWeek(account);
  expect(planned()).toBe(1480);
  // After the release the week is held again, now at 1480, so the 1970 for keeping the weight
  // shows only from the next Saturday on.
  updateInfo(account, { weight_target: 'estamina' });
  expect(planned()).toBe(1480);
  setTime('2026-04-11T09:00');
  expect(planned()).toBe(1970);
  jest.useRealTimers();
});
