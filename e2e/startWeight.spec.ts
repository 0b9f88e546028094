import {gzipSync} from 'node:zlib';
import {expect, test} from './test';

/** All scripts of the first page, compressed, in kB. Raise it only with a reason, in the commit that does. */
const MOST = 322;

test('the first page loads no more script than it may', async ({page, request, sandbox}) => {
  // Those that the page names itself: what else has come since depends on how busy the machine is.
  const html = (await (await page.goto('/'))?.text()) ?? '';
  const sources = Array.from(html.matchAll(/<script src="([^"]+)"/g), ([, source = '']) => source);
  expect(sources.join(), 'What parts share is not split: see tools/splitShared.mjs').toContain('/__first-');
  let weight = 0;
  for (const source of sources) weight += gzipSync(await (await request.get(source)).body()).length / 1000;
  expect(Math.round(weight), sandbox.url).toBeLessThanOrEqual(MOST);
});
