/*
 * Connects the HTTP routes of challenges to the functions that keep the memberships. Each route
 * requires `signedIn` and takes the account from `c.var.account`, so users can only change their
 * own membership. A refusal sets no HTTP status of its own; the client recognises it by `status:
 * false` in the body.
 */
import { updateInfo } from '../accounts/account';
import { type Call, languageOf, type Routes } from '../app';
import { CHALLENGES, createChallenges, join, leave, subscriptionsOf } from './challenges';
import { createLeaderBoard } from './leaderBoard';

/** How the routes of group challenges and the social API report an error. */
export const refuseSocial = (c: Call, error: string) => c.json({ status: false, errors: [error] });

/**
 * Has to come before `join`, which adds a row for whatever id it gets.
 */
const exists = (id: string) => CHALLENGES.some((challenge) => challenge.id === id);
const UNKNOWN = 'This challenge does not exist';

/** Group challenges: join, leave, compare. */
export const challengeRoutes: Routes = (app, { signedIn }) => {
  app.get('/api/scoreSchema', signedIn, (c) =>
    c.json({ pointsPerKg: 200, pointsPerWaterDay: 2, pointsPerWorkout: 5, pointsPerMeal: 1 }),
  );

  // `user_subscriptions` also holds rows that are pending or left, so a reader has to look at
  // their status.
  app.get('/api/challenge/active', signedIn, (c) =>
    c.json({
      status: true,
      user_subscriptions: subscriptionsOf(c.var.account),
      data: createChallenges(languageOf(c), c.var.account),
    }),
  );

  app.post('/api/challenge/subscribe/:id', signedIn, (c) => {
    const id = c.req.param('id');
    return exists(id) ? c.json({ status: true, item: join(c.var.account, id) }) : refuseSocial(c, UNKNOWN);
  });

  // Needs no `exists`: an unknown id has no row, so `leave` returns false. Leaving twice succeeds
  // both times, because the row remains.
  app.post('/api/challenge/unsubscribe/:id', signedIn, (c) =>
    leave(c.var.account, c.req.param('id'))
      ? c.json({ status: true })
      : refuseSocial(c, 'You are not in this challenge'),
  );

  app.get('/api/challenge/leaderBoard/:id', signedIn, (c) => {
    const id = c.req.param('id');
    return exists(id)
      ? c.json({ status: true, data: createLeaderBoard(id, c.var.account, languageOf(c)) })
      : refuseSocial(c, UNKNOWN);
  });

  // Records only the time and doesn't read the body. The answer repeats the stored changes, so
  // that the client can apply the same ones.
  app.post('/social/api/v1/inbody/base64', signedIn, (c) => {
    const changes = { last_updated_inbody: new Date().toISOString() };
    updateInfo(c.var.account, changes);
    return c.json({ status: true, user_info: changes });
  });

  app.post('/social/api/v1/user/addAnswers', signedIn, (c) => c.json({ status: true, user_info: {} }));
};
