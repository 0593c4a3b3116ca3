import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/browser.mjs';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.spec.ts',
  fullyParallel: true,
  workers: '75%',
  forbidOnly: !!process.env.CI,
  reporter: process.env.CI ? [['list']] : [['dot']],
  timeout: 90_000,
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
