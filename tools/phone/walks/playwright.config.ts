import { join } from 'node:path';
import { defineConfig } from '@playwright/test';
import { PHONES } from '../phones';
import type { WalkOptions } from './walk';

// Phones and service must share a time zone, or they disagree about the day around midnight.
process.env.TZ = 'Africa/Cairo';

export default defineConfig<WalkOptions>({
  testDir: '.',
  outputDir: join(__dirname, '../../../dist/walks'),
  fullyParallel: true,
  workers: '100%',
  timeout: 120_000,
  forbidOnly: !!process.env.CI,
  reporter: 'list',
  projects: [
    { name: 'android', use: { kind: PHONES.android, language: 'eg' } },
    { name: 'iphone', use: { kind: PHONES.iphone, language: 'en' } },
    {
      name: 'notch',
      use: { kind: PHONES.iphoneWithNotch, language: 'eg' },
      testMatch: ['start.spec.ts', 'touches.spec.ts'],
    },
  ],
});
