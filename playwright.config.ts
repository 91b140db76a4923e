import { defineConfig } from '@playwright/test';
import { ownService, PAGE_PORT, SERVICE_OF_PAGE, SERVICE_PORTS, WORKERS } from './e2e/ports';
import { findChromium } from './tools/chromium';

// Journeys, service and browser must share a time zone, or they disagree about the day around midnight.
const TIME_ZONE = 'Africa/Cairo';
process.env.TZ = TIME_ZONE;

const PAGE = `http://localhost:${PAGE_PORT}`;

export default defineConfig({
  testDir: 'e2e',
  timeout: 60_000,
  expect: { timeout: 10_000 },
  forbidOnly: !!process.env.CI,
  // Journeys depend on time, and the machine may have other work. One that passes at the second attempt is reported as
  // flaky.
  retries: 1,
  fullyParallel: true,
  workers: WORKERS,
  reporter: 'list',
  outputDir: 'test-results',
  use: {
    baseURL: PAGE,
    viewport: { width: 390, height: 844 },
    locale: 'ar-EG',
    timezoneId: TIME_ZONE,
    hasTouch: true,
    isMobile: true,
    launchOptions: {
      executablePath: findChromium(),
      // All workers use the same web build, with one service address. Each worker's browser maps that address to a
      // service of its own.
      args: [`--host-resolver-rules=MAP ${SERVICE_OF_PAGE} ${ownService}`],
    },
  },
  webServer: [
    { command: 'npx tsx e2e/services.ts', url: `http://localhost:${SERVICE_PORTS.at(-1)}/analytics/health` },
    { command: `PORT=${PAGE_PORT} node tools/serveWeb.mjs`, url: PAGE },
  ],
});
