/*
 * Matches answers to a program, switches the signed-in user to another one, and serves the profile
 * either at once or through an order that is polled. Matching works on the request body alone,
 * while a change is first written to the account and then described from what is stored there. The
 * two order routes share a map kept for the world: one adds an order, the other looks it up and
 * counts its polls.
 */
import type { UserInfo } from '../../src/api/records';
import { PROGRAMS, updateInfo } from '../accounts/account';
import { bodyOf, keeper, languageOf, type Routes, refuse } from '../app';
import { beginProgram, isProgramOver, replan } from './position';
import { createProgram, matchProgram } from './program';
import { createProfile, createWorkoutRecord } from './subscription';
import { createTrainers } from './trainers';

/** Asynchronous loads of the program, by order id, with the number of times that their result was asked for. */
const ordersOf = keeper('orders', (_: object) => new Map<string, { token: string; polls: number }>());

/** The match, and every way to load the program. */
export const programRoutes: Routes = (app, context) => {
  const { signedIn } = context;

  app.post('/api/program/match', (c) => {
    // Without a payload the defaults decide: first goal, not the gym and 4 days, so (4 + 3) % 7
    // adds 0 and the id is `PROGRAMS.normal` itself.
    const { payload = {} } = bodyOf<{ payload: UserInfo }>(c);
    return c.json(createProgram(matchProgram(payload), payload, languageOf(c)));
  });

  app.post('/api/program/trainers', (c) => c.json(createTrainers(languageOf(c))));

  app.post('/api/sub/match_and_change', signedIn, (c) => {
    const { account } = c.var;
    const { program, user } = account;
    // Both values must be read before `replan` and the new id, or a switch into or out of the
    // intro week would go unnoticed.
    const before = program.programId;
    const wasOver = isProgramOver(account);
    replan(account, () => updateInfo(account, bodyOf<{ info: UserInfo }>(c).info ?? {}));
    program.programId = user.info.orient_status === 'new' ? PROGRAMS.orientation : matchProgram(user.info);
    // The intro week begins or ends, or the program was finished.
    if (wasOver || [before, program.programId].includes(PROGRAMS.orientation)) beginProgram(account);
    return c.json(createProgram(program.programId, user.info, languageOf(c)));
  });

  app.get('/api/get_profile', signedIn, (c) =>
    c.json({ data: { Profile: createProfile(c.var.account, languageOf(c)) } }),
  );

  app.get('/api/workout_program', signedIn, (c) => c.json(createWorkoutRecord(c.var.account, languageOf(c))));

  app.get('/async/api/operation/get_profile', signedIn, (c) => {
    const orders = ordersOf(context.world);
    // Numbers come from the size, so orders must stay in the map: after a deletion, a new order
    // could overwrite an existing one.
    const orderId = `o${orders.size + 1}`;
    orders.set(orderId, { token: c.var.account.token, polls: 0 });
    return c.json({ orderId }, 202);
  });

  app.get('/async/api/fetchResult', signedIn, (c) => {
    const order = ordersOf(context.world).get(c.req.query('orderId') ?? '');
    // An unknown id and an order of another account get the same answer.
    if (order?.token !== c.var.account.token) return c.json({ status: 'notfound' });
    order.polls += 1;
    // The second poll and later ones get the profile, built from the account as it is at that
    // moment.
    if (order.polls === 1) return c.json({ status: 'inprogress' });
    return c.json({
      status: 'done',
      result: { data: { Profile: createProfile(c.var.account, languageOf(c)) } },
    });
  });

  app.get('/api/sub/profile', signedIn, (c) => {
    const [sub] = createProfile(c.var.account, languageOf(c)).subs ?? [];
    return sub ? c.json(sub) : refuse(c, 404, 'not_found');
  });
};
