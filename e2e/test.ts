import {join} from 'node:path';
import {test as base} from '@playwright/test';
import {exportedApp} from '../sandbox/exportedApp';
import {type Sandbox, startSandbox} from '../sandbox/server';

export {expect} from '@playwright/test';

const folder = join(__dirname, '..', 'dist', 'web');

/** Each test has an airline of its own, whose world it may set as it likes. */
export const test = base.extend<{sandbox: Sandbox}>({
  // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names of the fixtures from here.
  sandbox: async ({}, use) => {
    const sandbox = await startSandbox({port: 0, front: exportedApp(folder)});
    await use(sandbox);
    sandbox.stop();
  },
  baseURL: async ({sandbox}, use) => use(sandbox.url),
  page: async ({page}, use) => {
    // Tabs are drawn ahead, out of sight, whenever the app is idle. A traveller reads only what shows, and not what
    // a screen reader is told.
    const getByText = page.getByText.bind(page);
    const written = page.locator(':not([aria-live] > p)');
    page.getByText = (...text) =>
      getByText(...text)
        .and(written)
        .filter({visible: true});
    await use(page);
  },
});
