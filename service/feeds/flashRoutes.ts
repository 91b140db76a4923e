import type { ServerEvent, ServerPopup, UserFlashes } from '../../src/api/records';
import type { Account } from '../accounts/account';
import { bodyOf, keeper, type Routes, refuse } from '../app';
import type { SampleName } from '../types';

const flashesOf = keeper(
  'flashes',
  (_: Account): Required<UserFlashes> => ({ events: [], notification: [], popup: [] }),
);

const withoutId = <T extends { id: ServerPopup['id'] | string }>(list: T[], id: string) =>
  list.filter((one) => String(one.id) !== id);

/** "Flashes" are events, notices and popups from the service for one user. */
export const flashRoutes: Routes = (app, { accounts, signedIn }) => {
  /**
   * Events are sent only once, because the app acts on each delivery. Notices and popups are sent until the user
   * dismisses them.
   */
  app.get('/api/flash/userFlashes', signedIn, (c) => {
    const flashes = flashesOf(c.var.account);
    const events: ServerEvent[] = flashes.events.splice(0);
    return c.json({ ...flashes, events });
  });

  app.post('/api/flash/deactivate/:id', signedIn, (c) => {
    const flashes = flashesOf(c.var.account);
    flashes.notification = withoutId(flashes.notification, c.req.param('id'));
    flashes.popup = withoutId(flashes.popup, c.req.param('id'));
    return c.json({ status: true });
  });

  /** For tests: the next request of the sample user (`sample`) gets the events, notices and popups of the body, too. */
  app.post('/control/flashes', (c) => {
    const { sample = 'member', ...added } = bodyOf<UserFlashes & { sample: SampleName }>(c);
    const account = accounts.sample(sample);
    if (!account) return refuse(c, 400, 'unknown_sample');
    const flashes = flashesOf(account);
    flashes.events.push(...(added.events ?? []));
    flashes.notification.push(...(added.notification ?? []));
    flashes.popup.push(...(added.popup ?? []));
    return c.json(flashes);
  });
};
