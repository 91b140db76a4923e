import { createService } from '../../service';
import { replaceFetch } from '../platform/http';
import { keyValueStore } from '../platform/keyValueStore';
import { loadSubs, login } from './actions';
import { settle } from './actions/testing';
import {
  globalMigrationScript,
  resetOnBoardingTooltips,
  setIsDemoDayFinished,
  setIsWorkoutTooltipsFinished,
  setSuccessMessageInfo,
} from './globalActions';
import { getDataFromLocalStorage, removeDataFromLocalStorage, setDataToLocalStorage } from './localStorage';
import { GLOBAL_ACTION_TYPES } from './slices/globalState';
import { resetStore } from './testing';

const signedIn = (id: number) => resetStore({ appState: { user: { id } } });

test("a user's flags come back from their own copies, whoever used the phone meanwhile", async () => {
  const store = signedIn(1);
  expect(store.getState().globalState.isGameBallRedDotIconHidden).toBe(true);
  store.dispatch(setIsWorkoutTooltipsFinished(true));
  store.dispatch(setSuccessMessageInfo({ message: 'Done' }));
  expect(GLOBAL_ACTION_TYPES.IS_WORKOUT_TOOLTIPS_FINISHED).toBe('WORKOUT_TOOLTIPS_FINISHED');

  await globalMigrationScript(2, store.dispatch);
  expect(new Set(Object.values(store.getState().globalState))).toEqual(new Set([false]));

  await globalMigrationScript(1, store.dispatch);
  expect(store.getState().globalState).toMatchObject({
    isWorkoutTooltipsFinished: true,
    isDemoDayFinished: false,
    successMessageInfo: { message: 'Done' },
  });
});

test('whoever signs in next gets the own flags with the program, not those of the last user', async () => {
  const service = createService();
  replaceFetch(service.fetch);
  const store = resetStore();
  const enter = async (name: string) => {
    await store.dispatch(login(`${name}@example.com`, 'trivona1'));
    await store.dispatch(loadSubs());
    await settle();
    return store.getState().globalState.isDemoDayFinished;
  };
  await enter('sara');
  store.dispatch(setIsDemoDayFinished(true));
  store.dispatch({ type: 'Logout' });
  expect(await enter('free')).toBe(false);
  store.dispatch({ type: 'Logout' });
  expect(await enter('sara')).toBe(true);
  replaceFetch();
});

test('one unreadable copy changes no flag at all', async () => {
  const store = signedIn(3);
  store.dispatch(setIsDemoDayFinished(true));
  await keyValueStore.multiSet([
    ['isNutritionTooltipHidden@3', 'true'],
    ['isRamadanBannerSeen@3', 'tru'],
  ]);
  const before = store.getState().globalState;
  await globalMigrationScript(3, store.dispatch);
  expect(store.getState().globalState).toBe(before);
});

test('a replay of the tour resets its flags and their copies, no others', async () => {
  const store = signedIn(4);
  store.dispatch(setIsWorkoutTooltipsFinished(true));
  store.dispatch(setIsDemoDayFinished(true));
  store.dispatch(resetOnBoardingTooltips());
  expect(store.getState().globalState).toMatchObject({
    isWorkoutTooltipsFinished: false,
    isDemoDayFinished: true,
  });
  await globalMigrationScript(4, store.dispatch);
  expect(store.getState().globalState).toMatchObject({
    isWorkoutTooltipsFinished: false,
    isDemoDayFinished: true,
  });
});

test('single values: null clears, removing what is not there works, a failing store is told apart', async () => {
  await setDataToLocalStorage('k', { a: [1] });
  expect(await getDataFromLocalStorage('k')).toEqual({ a: [1] });
  await setDataToLocalStorage('k', null);
  expect([await getDataFromLocalStorage('k'), await getDataFromLocalStorage('never')]).toEqual([null, null]);
  await keyValueStore.set('k', 'no json');
  await expect(getDataFromLocalStorage('k')).rejects.toThrow();
  expect(await removeDataFromLocalStorage('never')).toBe(true);
  const remove = jest.spyOn(keyValueStore, 'remove').mockRejectedValueOnce(new Error('full'));
  expect(await removeDataFromLocalStorage('k')).toBe(false);
  remove.mockRestore();
});
