import {gzipSync} from 'node:zlib';
import {expect, test} from './test';

/** All scripts of the first page, compressed, in kB. Raise it only with a reason, in the commit that does. */
const MOST = 325;

test('the first page loads no more script than it may', async ({page, request, sandbox}) => {
  await page.goto('/');
  const sources = await page
    .locator('script[src]')
    .evaluateAll(scripts => scripts.map(script => (script as HTMLScriptElement).src));
  expect(sources).not.toEqual([]);
  let weight = 0;
  for (const source of sources) weight += gzipSync(await (await request.get(source)).body()).length / 1000;
  expect(Math.round(weight), sandbox.url).toBeLessThanOrEqual(MOST);
});
