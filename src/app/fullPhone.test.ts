/*
 * Leaves a workout at its last question, starts the app again and checks that screen and service
 * count the workout once. The second run does the same while phone.stored.set throws.
 */
import type { ProfileAnswer } from '../api/records';
import { ask, isThere, killApp, newPhone, openPage, phone, press, startApp, wait } from './testing';

afterAll(killApp);

const isFull = () => {
  throw new Error('No space left');
};

it.each([false, true])(
  'a workout whose last question is left counts once (on a full phone: %s)',
  async (isPhoneFull) => {
    newPhone(new Date(2027, 0, 5, 18));
    await ask('PATCH /api/user/info', { info: { place: 'gym' } });
    await startApp();
    // Comes after startApp, so the start itself can still store and only what follows meets the
    // error.
    if (isPhoneFull) jest.spyOn(phone.stored, 'set').mockImplementation(isFull);
    for (const button of ["Let's train", /^Up next/]) await press(button);
    await press('Start workout', 6);
    await wait(20 * 60);
    for (const button of ['Leave the workout', 'I finished my workout']) await press(button);
    await openPage('Landing');
    await wait(30);
    if (isThere('Rate us in the store')) await press('Close');
    expect(isThere("Let's train")).toBe(false);

    // Storing works again before the new start, which must not offer or count the same workout a
    // second time.
    jest.restoreAllMocks();
    killApp();
    await startApp();
    await wait(30);
    expect(isThere("Let's train")).toBe(false);
    const { data } = await ask<{ data: { Profile: ProfileAnswer } }>('GET /api/get_profile');
    const { subs = [], gameinfo } = data.Profile;
    // The 20 * 60 seconds of waiting are the 1200 here and the 20 in the metrics below.
    expect(subs[0].user_info?.workout_time?.at(-1)).toEqual({ w: 3, d: 4, time: 1200 });
    expect(subs[0].user_info?.track?.filter(({ d, w }) => d === 4 && w === 3)).toHaveLength(1);
    expect(gameinfo?.points).toBe(132);
    const values = await ask<object>('POST /metric/getCurrentMetricsValues', {
      metrics: ['workout_time', 'workout_count', 'workout_days'],
    });
    expect(Object.values(values).map(({ value }) => value)).toEqual([20, 25, 1]);
  },
);
