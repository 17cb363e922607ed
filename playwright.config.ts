import {availableParallelism} from 'node:os';
import {defineConfig} from '@playwright/test';
import {findChromium} from './scripts/lib/findChromium';

/** The browser tests use the browser build: after a change, `npm run build:web`, then `npx playwright test`. */
export default defineConfig({
  testDir: 'tests/browser',
  outputDir: '.cache/test/browser',
  reporter: [['list'], ['json', {outputFile: '.cache/test/browser.json'}]],
  workers: Math.min(4, availableParallelism()), // more browsers than cores are too slow for the time limits
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  use: {
    viewport: {width: 390, height: 844},
    hasTouch: true,
    locale: 'en-US',
    launchOptions: {executablePath: findChromium()},
    screenshot: 'only-on-failure',
    actionTimeout: 10_000,
  },
});
