import { defineConfig } from '@playwright/test';

/** The stand-in service listens here, the page is served one port above: several checkouts can run side by side. */
const PORT = Number(process.env.JOURNEY_PORT ?? 4010);
const PAGE = `http://localhost:${PORT + 1}`;
process.env.SERVICE ??= `http://localhost:${PORT}`;

export default defineConfig({
  testDir: 'e2e',
  timeout: 60_000,
  expect: { timeout: 10_000 },
  forbidOnly: !!process.env.CI,
  // The journeys share one stand-in service, whose state they reset.
  workers: 1,
  reporter: 'list',
  outputDir: 'test-results',
  use: {
    baseURL: PAGE,
    viewport: { width: 390, height: 844 },
    locale: 'ar-EG',
    timezoneId: 'Africa/Cairo',
    hasTouch: true,
    isMobile: true,
    launchOptions: { executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' },
  },
  webServer: [
    { command: `PORT=${PORT} npx tsx service/server.ts`, url: `http://localhost:${PORT}/analytics/health` },
    { command: `PORT=${PORT + 1} node tools/serveWeb.mjs`, url: PAGE },
  ],
});
