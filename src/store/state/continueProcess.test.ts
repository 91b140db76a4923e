/*
 * Runs `continueProcess` on a fresh store with a fake screen and checks where it leads, what it
 * saves and whether the program is reset. `lead` sets up both from the given state, makes the call
 * and returns the three outcomes, so a case consists of a state and the expected result.
 */
import type { Program } from '../../api/records';
import { resetStore } from '../testing';
import type { AppState } from '../types';
import { continueProcess } from './continueProcess';

const omar = { id: 9, info: { name: 'Omar' } };
const program = { id: 203 };
/**
 * The 7 differs from the matched 203, so the saved value shows which id was taken.
 */
const asked = { weight: 80, selected_program: 7 };

async function lead(appState: Partial<AppState>, match?: Program, trainer?: typeof omar) {
  const store = resetStore({
    appState,
    subsState: trainer && { subs: [{ id: 1, program_id: 203, program: { trainer } }] },
  });
  // The fake match answers through the store, as `continueProcess` expects. Without `match` it
  // dispatches nothing, which stands for a failed request.
  const screen = {
    navigation: { navigate: jest.fn() },
    programMatch: jest.fn(async () => match && store.dispatch({ type: 'PremiumProgram', data: match })),
    updateUserInfo: jest.fn(),
  };
  await continueProcess(screen, 'MealsSystem', true);
  // Calls that were not made give undefined, which `toEqual` ignores, so expected results can
  // leave them out.
  return {
    went: screen.navigation.navigate.mock.calls[0],
    saved: screen.updateUserInfo.mock.calls[0],
    reset: store.actions.some(({ type }) => type === 'ResetProgram'),
  };
}

it('goes on with a program that is matched already', async () => {
  const { went } = await lead({ premiumProgram: program, user: { info: { weight: 80 } } });
  expect(went).toEqual(['MealsSystem', { program, goBack: true }]);
});

it('matches one, saves it and goes on', async () => {
  const { went, saved } = await lead({ user: { info: asked } }, program);
  expect(went).toEqual(['MealsSystem', { program, goBack: true }]);
  expect(saved).toEqual([{ selected_program: 203 }]);
});

it('starts anew when nothing fits, and stays when there was no answer', async () => {
  // An id of 0 is an answer that says nothing fits. No answer at all leaves the store without a
  // program.
  expect(await lead({ user: { info: asked } }, { id: 0 })).toEqual({ went: ['Wizard'], reset: true });
  expect(await lead({ user: { info: asked } })).toEqual({ reset: false });
});

it('leads to the favourite trainer, from either place, else to the quiz', async () => {
  // With neither weight nor selected program, both program branches are passed over.
  const user = { info: { fav_trainer: 9 } };
  expect((await lead({ user, trainers: [{ id: 8 }, omar] })).went).toEqual(['Chat', { profile: omar }]);
  expect((await lead({ user }, undefined, omar)).went).toEqual(['Chat', { profile: omar }]);
  expect(await lead({ user })).toEqual({ went: ['Wizard'], reset: true });
});
