import { defineConfig } from '@playwright/test';

/** Journeys in a real browser against the built app; `npm test` builds it and finds the browser. */
export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  forbidOnly: Boolean(process.env.CI),
  // Only for what hangs. A journey takes a few seconds, but on a busy machine a single press can take half a minute.
  timeout: 900_000,
  expect: { timeout: 120_000 },
  outputDir: process.env.YELTO_RESULTS ?? 'test-results',
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'nl-BE',
    timezoneId: 'Europe/Brussels',
    actionTimeout: 120_000,
    // A press from outside the page can miss what is still sliding in.
    contextOptions: { reducedMotion: 'reduce' },
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
    launchOptions: { executablePath: process.env.CHROMIUM_PATH },
  },
});
