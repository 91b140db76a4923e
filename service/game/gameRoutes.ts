import { bodyOf, type Routes } from '../app';
import { countActions, type UserAction } from './points';

export const gameRoutes: Routes = (app, { signedIn }) => {
  app.post('/api/useraction/log_actions', signedIn, (c) => {
    const { actions = [], calc_points: earnsPoints = true } = bodyOf<{
      actions: UserAction[];
      calc_points: boolean;
    }>(c);
    countActions(c.var.account.game, actions, earnsPoints);
    return c.json({ status: true });
  });
};
