import type {Hono, MiddlewareHandler} from 'hono';

/**
 * The browser build shows web pages in a frame, where a phone has its web view. Each page that goes to a
 * frame tells the app that it is there before anything of it runs, and so does an empty page in place of a
 * redirect into an app, which a frame would swallow.
 */
const tell = (event: string) => `<script>frameElement?.dispatchEvent(${event})</script>`;
const hook = tell(`new Event('framedocument')`);
const tellOfAddress = (url: string) =>
  tell(`new CustomEvent('frameaddress', {detail: ${JSON.stringify(url).replace(/</g, '\\u003c')}})`);

const leadsToApp = /^(?!https?:)[\w.+-]+:/;

export const frames =
  (app: Hono): MiddlewareHandler =>
  async (c, next) => {
    if (c.req.header('sec-fetch-dest') !== 'iframe') return next();
    if (c.req.method === 'POST' && c.req.header('content-type')?.startsWith('text/plain')) {
      // A first load that carries headers or a body, as a web view can send it.
      const {method, headers, body} = JSON.parse((await c.req.text()).replace('frame-request=', ''));
      const all = new Headers(c.req.raw.headers);
      for (const name of ['content-type', 'content-length']) all.delete(name);
      for (const name in headers) all.set(name, headers[name]);
      if (body !== undefined) all.set('content-type', 'application/x-www-form-urlencoded');
      const answer = await app.fetch(new Request(c.req.url, {method, headers: all, body}), c.env);
      // These two make a browser send all of it again, the headers to wherever they lead.
      return [307, 308].includes(answer.status)
        ? new Response(null, {status: 303, headers: answer.headers})
        : answer;
    }
    await next();
    const target = c.res.headers.get('location');
    const isHtml = c.res.headers.get('content-type')?.startsWith('text/html');
    if (target && leadsToApp.test(target)) {
      c.res = new Response(`<!doctype html>${tellOfAddress(target)}`, {
        headers: {'content-type': 'text/html'},
      });
      c.res.headers.delete('location');
    } else if (isHtml) {
      const page = (await c.res.text()).replace(/^(<!doctype html>)?/i, start => start + hook);
      c.res = new Response(page, c.res);
      c.res.headers.delete('content-length');
    }
    return undefined;
  };
