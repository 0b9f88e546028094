/*
 * Plays the web view for a test: what the app or the page asks for goes through `device.request`,
 * the answer becomes a JSDOM document, and the app hears of it through `tell`. The steps share the
 * view, the last source, the page and the number of the last question. `read` has to come before
 * `post` or the returned `follow`, since it alone sets the view that events go to; the other
 * methods call it through `find`.
 */
import {JSDOM} from 'jsdom';
import type {Asked, Device} from './device';
import type {Phone} from './phone';
import type {View} from './views';

const FORM = 'application/x-www-form-urlencoded';

type Source = {uri: string; method?: string; headers?: {name: string; value: string}[]; body?: string};

/** The web view on top, and somebody who reads its pages. Their scripts don't run. */
export const createWebPages = (device: Device, getPhone: () => Phone, findView: () => Promise<View>) => {
  let view: View;
  let source: unknown;
  let page = new JSDOM();
  let asked = 0;

  const tell = async (event: string, data: object) => {
    getPhone().tell(view, event, {
      ...{loading: false, title: '', canGoBack: false, canGoForward: false, lockIdentifier: asked},
      ...data,
    });
    await getPhone().pass(50);
  };

  const mayGo = async (url: string) => {
    // The number goes out as `lockIdentifier`, and the app's yes has to stand under it in
    // `allowedLoads` by the time `tell` has passed its 50.
    asked += 1;
    await tell('topShouldStartLoadWithRequest', {url, isTopFrame: true, navigationType: 'other'});
    return device.allowedLoads.has(asked);
  };

  const go = async (request: Asked) => {
    const {url, body} = request;
    const headers = {...(body !== undefined && {'content-type': FORM}), ...request.headers};
    const answer = await device.request({...request, headers});
    await getPhone().pass(device.latency);
    const {location} = answer.headers;
    if (location) {
      // A location may be relative: `done` after `/pay/start` gives `/pay/done`.
      const next = new URL(location, url).href;
      // Each redirect is asked about, on Android too, and goes on as a bare GET. After a no, the
      // old page stays and no loading events are sent.
      if (await mayGo(next)) await go({method: 'GET', url: next});
      return;
    }
    page = new JSDOM(answer.body, {url});
    await tell('topLoadingStart', {url});
    await tell('topLoadingFinish', {url});
  };

  const follow = async (request: Asked) => {
    if (await mayGo(request.url)) await go(request);
  };

  /** What the app has asked for, unless it is there already. */
  const read = async () => {
    view = await findView();
    const wanted = view.props.newSource as Source;
    // Compared as text, so an equal source in a new object loads nothing, and a page reached by a
    // link stays. The tag makes a new view load even the same source.
    const load = JSON.stringify([view.tag, wanted]);
    if (load !== source) {
      source = load;
      const headers = Object.fromEntries((wanted.headers ?? []).map(({name, value}) => [name, value]));
      const request = {method: wanted.method ?? 'GET', url: wanted.uri, headers, body: wanted.body};
      // Android does not ask about what the app itself wants.
      await (device.system === 'ios' ? follow(request) : go(request));
    }
    return page.window.document;
  };

  const find = async (selector: string, words: string) => {
    const found = [...(await read()).querySelectorAll<HTMLElement>(selector)].find(element =>
      element.textContent?.includes(words),
    );
    if (!found) throw new Error(`The web page has no “${words}”: ${page.window.document.body.textContent}`);
    return found;
  };

  const submit = async (button: HTMLButtonElement) => {
    const {form, name, value} = button;
    // `FormData` leaves out the button that was pressed, so its name and value are added below.
    const fields = new URLSearchParams([...new page.window.FormData(form ?? undefined)] as string[][]);
    if (name) fields.append(name, value);
    const url = new URL(form?.action || page.window.location.href);
    if (form?.method === 'post') return follow({method: 'POST', url: url.href, body: String(fields)});
    // Replaces a query that the action has: `/find?a=1` with the field q=2 becomes `/find?q=2`. A
    // POST keeps it.
    url.search = String(fields);
    return follow({method: 'GET', url: url.href});
  };

  return {
    read,
    fill: async (label: string, value: string) => {
      const {control} = (await find('label', label)) as HTMLLabelElement;
      (control as HTMLInputElement).value = value;
    },
    tick: async (label: string) => (await find('label', label)).click(),
    press: async (words: string) => {
      const element = await find('button, a', words);
      // Each JSDOM window has its own classes, so the element is tested against that of the
      // current page.
      if (element instanceof page.window.HTMLAnchorElement) await follow({method: 'GET', url: element.href});
      else await submit(element as HTMLButtonElement);
    },
    /** As a script of the page does. */
    post: (data: string) => tell('topMessage', {data, url: page.window.location.href}),
    follow: (url: string) => follow({method: 'GET', url}),
  };
};
