import { streamSSE } from 'hono/streaming';
import { SAMPLE_PASSWORD } from '../accounts/samples';
import { QR_CODES, TESTERS } from '../accounts/testers';
import { bodyOf, keeper, type Routes, refuse } from '../app';
import type { Fault, SampleName } from '../types';
import type { DevelopmentEvent } from './broadcast';

/** Today's values for browsers, which have no health store of their own. */
const keptHealth = keeper('health', () => ({ steps: 4200, meters: 2900, isPermitted: false }));

/** Pages of this machine, such as the app's own. */
const OWN_PAGE = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/**
 * Lets journeys and developers do over HTTP what tests in the same process do through `StandIn`. See service/README.md.
 */
export const controlRoutes: Routes = (app, context) => {
  const { accounts, broadcast, log, settings } = context;
  /** Functions that end the faults set over HTTP. A fault's id is its place in the list, from 1. */
  const endFault: (() => void)[] = [];

  // The log has passwords and tokens, and any web page may send requests here. Tests and tools send no origin.
  app.use('/control/*', async (c, next) => {
    const origin = c.req.header('origin');
    return origin === undefined || OWN_PAGE.test(origin) ? next() : refuse(c, 403, 'foreign_page');
  });

  app.get('/control/log', (c) => {
    const path = c.req.query('path');
    return c.json(path ? log.filter((request) => request.path === path) : log);
  });
  app.delete('/control/log', (c) => {
    log.length = 0;
    return c.json({});
  });

  app.post('/control/faults', (c) => {
    const fault = bodyOf<Fault>(c);
    if (!fault.path) return refuse(c, 400, 'path_missing');
    const id = endFault.push(context.faults.add({ ...fault, path: fault.path }));
    return c.json({ id });
  });
  app.delete('/control/faults/:id', (c) => {
    endFault[Number(c.req.param('id')) - 1]?.();
    return c.json({});
  });
  app.delete('/control/faults', (c) => {
    context.faults.clear();
    return c.json({});
  });

  app.get('/control/settings', (c) => c.json(settings));
  app.patch('/control/settings', (c) => c.json(Object.assign(settings, bodyOf<object>(c))));

  app.post('/control/reset', (c) => {
    const { sample = 'member' } = bodyOf<{ sample: SampleName }>(c);
    context.reset();
    const account = accounts.sample(sample);
    if (!account) return refuse(c, 400, 'unknown_sample');
    return c.json({ token: account.token, username: account.user.email, password: SAMPLE_PASSWORD });
  });

  app.post('/control/end-sign-ins', (c) => {
    const account = accounts.sample(bodyOf<{ sample: SampleName }>(c).sample ?? 'member');
    if (!account) return refuse(c, 400, 'unknown_sample');
    accounts.endSignIns(account);
    return c.json({});
  });

  app.get('/control/identities', (c) =>
    c.json({ accounts: TESTERS, qrCodes: [...Object.keys(QR_CODES), 'WRONG'] }),
  );

  app.get('/control/health', (c) => c.json(keptHealth(context.world)));
  app.patch('/control/health', (c) =>
    c.json(Object.assign(keptHealth(context.world), bodyOf<{ steps: number }>(c))),
  );

  app.post('/control/push', (c) => {
    broadcast.send({ event: 'push', data: c.env.body });
    return c.json({});
  });
  app.get('/control/remote-config', (c) => c.json(broadcast.remoteConfig));
  app.patch('/control/remote-config', (c) => {
    Object.assign(broadcast.remoteConfig, bodyOf<object>(c));
    broadcast.send({ event: 'remoteConfig', data: broadcast.remoteConfig });
    return c.json(broadcast.remoteConfig);
  });

  /** Server-sent events "push" and "remoteConfig"; the present configuration comes first. */
  app.get('/control/events', (c) =>
    streamSSE(c, async (stream) => {
      const send = ({ event, data }: DevelopmentEvent) =>
        stream.writeSSE({ event, data: JSON.stringify(data) });
      const stop = broadcast.listen(send);
      const closed = new Promise<void>((done) => stream.onAbort(done));
      await send({ event: 'remoteConfig', data: broadcast.remoteConfig });
      await closed;
      stop();
    }),
  );
};
