import {defineConfig, devices} from '@playwright/test';
import {findChromium} from './tools/setup.mjs';

const {ROADS_REPORT} = process.env;
// Where most bookings of the sandbox begin: elsewhere "tomorrow" is another day at night.
process.env.TZ = 'Europe/Amsterdam';

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/build.ts',
  fullyParallel: true,
  // Each keeps a browser busy, too.
  workers: '75%',
  timeout: 60_000,
  // A busy machine takes longer, and is no fault of the app.
  expect: {timeout: 10_000},
  reporter: ROADS_REPORT ? [['list'], ['json', {outputFile: ROADS_REPORT}]] : 'list',
  use: {
    ...devices['Pixel 7'],
    locale: 'en-IE',
    launchOptions: {executablePath: findChromium(), args: ['--disable-background-networking']},
    screenshot: 'only-on-failure',
  },
});
