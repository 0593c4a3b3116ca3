import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/browser.mjs';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.spec.ts',
  fullyParallel: true,
  // A percentage would count processors that this run may not use.
  workers: Math.ceil(0.75 * availableParallelism()),
  forbidOnly: !!process.env.CI,
  reporter: process.env.CI ? [['list']] : [['dot']],
  // A long journey takes well over a minute on a busy machine.
  timeout: 180_000,
  expect: { timeout: 12_000 },
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'es-EC',
    timezoneId: 'America/Guayaquil',
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: { executablePath: findBrowser() },
    screenshot: 'only-on-failure',
  },
});
