/*
 * Answers what an app requests at launch with fixed values, with no account involved:
 * configuration, start-up data, a country and analytics. The start-up data mixes constants with
 * links to this same service, and the settings are spread last so that they override any of them.
 */
import type { Routes } from '../app';

/** What the app asks before anybody has signed in, and the analytics that it reports all the time. */
export const startUpRoutes: Routes = (app, { settings }) => {
  app.get('/api/cp_config', (c) =>
    c.json({ cpKey: { ios: '', android: '' }, cpEnabled: false, cpWaitTime: 2000, cpRestart: false }),
  );

  app.get('/api/startupdata', (c) => {
    // The links repeat the origin of the request, so they lead back to whatever host and port the
    // client used.
    const { origin } = new URL(c.req.url);
    return c.json({
      force_update: false,
      cdn: `${origin}/cdn/`,
      ip: '127.0.0.1',
      allow_3rd_login: true,
      allow_promo: true,
      stepssync: 20,
      extras: {},
      domains: 'service.test',
      getMobileBefore: '2020-01-01',
      ramadanStartDate: '2026-02-18',
      b2bStartDate: '2026-01-01',
      b2bEndDate: '2026-12-31',
      faqurl: `${origin}/faq`,
      fwsfaqurl: `${origin}/quick-workouts`,
      fwsfaqurlar: `${origin}/quick-workouts?lang=ar`,
      suplfaqurlen: `${origin}/supplements?lang=en`,
      suplfaqurlar: `${origin}/supplements?lang=ar`,
      ...settings,
    });
  });

  app.get('/api/country', (c) => c.json({ country: 'EG' }));

  app.get('/analytics/health', (c) => c.json({}));
  app.post('/analytics/analytics/:event', (c) => c.json({}));
};
