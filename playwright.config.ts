import { defineConfig } from '@playwright/test';
import { ownService, PAGE_PORT, SERVICE_OF_PAGE, SERVICE_PORTS, WORKERS } from './e2e/ports';

// Journeys, service and browser live in one time zone: at midnight they would disagree about the day.
const TIME_ZONE = 'Africa/Cairo';
process.env.TZ = TIME_ZONE;

const PAGE = `http://localhost:${PAGE_PORT}`;

export default defineConfig({
  testDir: 'e2e',
  timeout: 60_000,
  expect: { timeout: 10_000 },
  forbidOnly: !!process.env.CI,
  // Played against the clock, on machines that others use too. What fails only once is told as flaky.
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
      executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
      // One build for all workers: the browser of each finds another service under the same address.
      args: [`--host-resolver-rules=MAP ${SERVICE_OF_PAGE} ${ownService}`],
    },
  },
  webServer: [
    { command: 'npx tsx e2e/services.ts', url: `http://localhost:${SERVICE_PORTS.at(-1)}/analytics/health` },
    { command: `PORT=${PAGE_PORT} node tools/serveWeb.mjs`, url: PAGE },
  ],
});
