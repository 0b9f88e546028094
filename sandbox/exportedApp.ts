import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {serveStatic} from '@hono/node-server/serve-static';
import type {Front} from './front';

/** The app as it was exported into a folder. */
export const exportedApp = (folder: string): Front => ({
  // Read anew each time: a new build may have replaced it.
  page: () => readFileSync(join(folder, 'index.html'), 'utf8'),
  files: serveStatic({
    root: folder,
    // A name that is not there: "/" must not get the page without its settings.
    index: 'none',
    onFound: (path, c) => {
      // Names under this folder hold a hash of their content.
      if (path.includes('/_expo/')) c.header('cache-control', 'public, max-age=31536000, immutable');
    },
  }),
});
