/*
 * Takes a batch of reported actions and lets countActions change the signed-in user's game in
 * place, under the user's local day.
 */
import { localDay } from '../accounts/days';
import { bodyOf, type Routes } from '../app';
import { countActions, type UserAction } from './points';

export const gameRoutes: Routes = (app, { signedIn }) => {
  app.post('/api/useraction/log_actions', signedIn, (c) => {
    // A body without these fields means an empty list that earns points.
    const { actions = [], calc_points: earnsPoints = true } = bodyOf<{
      actions: UserAction[];
      calc_points: boolean;
    }>(c);
    const { game, user } = c.var.account;
    countActions(game, actions, earnsPoints, localDay(user.info));
    return c.json({ status: true });
  });
};
