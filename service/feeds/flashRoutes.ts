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

/** What the service wants to tell the user. */
export const flashRoutes: Routes = (app, { accounts, signedIn }) => {
  /** An event is acted on at every delivery, so it goes out once; notices and popups stay until dismissed. */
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

  /** For tests: `{sample, events, notification, popup}` waits for the sample user's next fetch. */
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
