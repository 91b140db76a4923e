import { defineConfig } from '@playwright/test';

const PAGE = 'http://localhost:4011';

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
    { command: 'PORT=4010 npx tsx service/server.ts', url: 'http://localhost:4010/analytics/health' },
    { command: 'PORT=4011 node tools/serveWeb.mjs', url: PAGE },
  ],
});
