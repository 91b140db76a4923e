/*
 * Picks the next screen by a fixed order of attempts: the program in the store, a new match, the
 * favourite trainer's chat, and the wizard last. The calling screen supplies navigation and the
 * requests, while the outcome of a match comes back through the store.
 */
import type { NavigationProp } from '@react-navigation/native';
import type { Program, TrainerProfile, UserInfo } from '../../api/records';
import type { Routes } from '../../runtime/routes';
import { sameId } from '../../runtime/sameId';
import { root } from '../root';
import { getAppState, getSubsState } from './access';
import { getUserInfo } from './user';

/**
 * `programMatch` must have stored its result as `premiumProgram` by the time its promise resolves,
 * because the returned value is not used.
 */
export interface LeadingScreen {
  navigation: Pick<NavigationProp<Routes>, 'navigate'>;
  programMatch(info: UserInfo): unknown;
  updateUserInfo(info: UserInfo): unknown;
}

/** Opens a nutrition flow that needs a matched program. Without one, it looks for one or lets the user choose. */
export async function continueProcess(
  screen: LeadingScreen,
  route: 'MealsSystem' | 'QuestionSystem',
  goBack = false,
): Promise<void> {
  const { navigation } = screen;
  const info = getUserInfo();
  const matched = getAppState().premiumProgram;
  const open = (program: Program) => navigation.navigate(route, { program, goBack });

  if (matched?.id && info.weight) return open(matched);
  // A stored program without an id, such as { id: 0 }, starts no second search and goes on to the
  // trainer or the wizard.
  if (!matched && info.selected_program && info.weight) {
    await screen.programMatch(info);
    // Read again, since `matched` still holds the value from before the request.
    const found = getAppState().premiumProgram;
    // The request has failed, and its error shows already.
    if (!found) return undefined;
    if (!found.id) return chooseAnew(navigation);
    // Not awaited, so the flow opens without waiting for the save.
    screen.updateUserInfo({ selected_program: found.id });
    return open(found);
  }
  const profile = favouriteTrainer(info.fav_trainer);
  return profile ? navigation.navigate('Chat', { profile }) : chooseAnew(navigation);
}

function chooseAnew(navigation: LeadingScreen['navigation']): void {
  // Reset first, so that the wizard opens on the state after it.
  root.dispatch({ type: 'ResetProgram' });
  navigation.navigate('Wizard');
}

function favouriteTrainer(id?: number): TrainerProfile | undefined {
  // The trainer of the first subscription comes last and may be undefined.
  const known = [...(getAppState().trainers ?? []), getSubsState().subs?.[0]?.program?.trainer];
  return known.find((trainer) => sameId(trainer?.id, id));
}
