/** @jest-environment node */
import {Hono} from 'hono';
import {frames} from './frames';

const site = new Hono();
// Comes before the routes, as Hono runs handlers in the order they were added. The middleware gets
// the site itself because it sends an unpacked first load through it again.
site.use('*', frames(site));
site.get('/page', c => c.html(`<!doctype html><p>${c.req.header('authorization') ?? 'nobody'}`));
site.get('/away', c => c.redirect('https://elsewhere.example/', 307));
site.get('/app', c => c.redirect('korbelundapp://auth.code/?code=</script>'));
site.post('/form', async c => c.html(String((await c.req.formData()).get('PaReq'))));

/**
 * The headers come last and replace those in init, so extra ones have to travel inside the body,
 * as firstLoad does it.
 */
const ask = (path: string, init?: RequestInit) =>
  site.request(path, {...init, headers: {'sec-fetch-dest': 'iframe', 'content-type': 'text/plain'}});
/**
 * Mimics a browser's text/plain form: one name=value pair with a line break after it.
 */
const firstLoad = (path: string, request: object) =>
  ask(path, {method: 'POST', body: `frame-request=${JSON.stringify(request)}\r\n`});
const token = {Authorization: 'Bearer secret'};

test('a frame sends headers and forms as a web view does', async () => {
  expect(await (await firstLoad('/page', {method: 'GET', headers: token})).text()).toContain('Bearer secret');
  // "%2B" turns into "+" only if the inner request is read as a urlencoded form.
  expect(await (await firstLoad('/form', {method: 'POST', body: 'PaReq=a%2Bb'})).text()).toContain('a+b');
  expect(await (await ask('/page')).text()).toContain('nobody');
});

test('a redirect takes no headers along', async () => {
  const answer = await firstLoad('/away', {method: 'GET', headers: token});
  expect([answer.status, answer.headers.get('location')]).toEqual([303, 'https://elsewhere.example/']);
});

test('a redirect into an app becomes a page that names the address and cannot be broken out of', async () => {
  const answer = await ask('/app');
  expect([answer.status, answer.headers.get('location')]).toEqual([200, null]);
  const page = await answer.text();
  expect(page).toContain('korbelundapp://auth.code/?code=');
  // The one match is the page's own closing tag; the one in the address was escaped.
  expect(page.match(/<\/script>/g)).toHaveLength(1);
});
