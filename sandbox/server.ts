import type {Server} from 'node:http';
import {serve} from '@hono/node-server';
import {Hono, type MiddlewareHandler} from 'hono';
import {asksForSite} from './asksForSite';
import {controlRoutes} from './control';
import {desk} from './desk';
import {frames} from './frames';
import {type Front, withSettings} from './front';
import {hearBanks} from './payment/transactions';
import type {Answer, Reply, Route} from './route';
import {bankRoutes} from './services/bank';
import {boardingPassRoutes} from './services/boardingPasses';
import {checkInRoutes} from './services/checkIn';
import {cmsRoutes} from './services/cms';
import {collectorRoutes} from './services/collectors';
import {communicationFareRoutes} from './services/communicationFares';
import {customerProfileRoutes} from './services/customerProfile';
import {deviceInformationRoutes} from './services/deviceInformation';
import {feedbackRoutes} from './services/feedback';
import {flyAheadRoutes} from './services/flyAhead';
import {identityRoutes, TOKEN_ENDPOINT} from './services/identity';
import {keptPassRoutes} from './services/keptPasses';
import {paymentRoutes} from './services/payment';
import {phoneServiceRoutes} from './services/phoneServices';
import {profileRoutes} from './services/profile';
import {recommendationRoutes} from './services/recommendations';
import {routeSearchRoutes} from './services/routeSearch';
import {shoppingSessionRoutes} from './services/shoppingSessions';
import {TOKEN_EXCHANGE, tokenExchangeRoutes} from './services/tokenExchange';
import {webAccountRoutes} from './services/webAccount';
import {webCheckInRoutes} from './services/webCheckIn';
import {webLoyaltyRoutes} from './services/webLoyalty';
import {webShopRoutes} from './services/webShop';
import {missingPage, siteRoutes, testPageRoutes} from './services/webSite';
import {bearerOf, isValid} from './tokens';
import {createWorld, type NextAnswer, type ReceivedRequest, type World} from './world';

const routes: Route[] = [
  ...controlRoutes,
  ...testPageRoutes,
  ...identityRoutes,
  ...tokenExchangeRoutes,
  ...deviceInformationRoutes,
  ...phoneServiceRoutes,
  ...keptPassRoutes,
  ...collectorRoutes,
  ...feedbackRoutes,
  ...profileRoutes,
  ...routeSearchRoutes,
  ...communicationFareRoutes,
  ...recommendationRoutes,
  ...shoppingSessionRoutes,
  ...customerProfileRoutes,
  ...checkInRoutes,
  ...boardingPassRoutes,
  ...flyAheadRoutes,
  ...paymentRoutes,
  ...cmsRoutes,
];

const toResponse = ({status = 200, json, html, body, headers}: Reply & {html?: string}) => {
  const [content, type] =
    html !== undefined
      ? [html, 'text/html; charset=utf-8']
      : json !== undefined
        ? [JSON.stringify(json), 'application/json']
        : [body ?? null, undefined];
  return new Response(content, {status, headers: {...(type && {'content-type': type}), ...headers}});
};

const handle =
  (answer: Answer, world: World): MiddlewareHandler =>
  async c => {
    const ask = {
      url: new URL(c.req.url),
      params: c.req.param(),
      headers: c.req.raw.headers,
      body: await c.req.text(),
    };
    hearBanks(world);
    const reply = answer(ask, world);
    return toResponse({...reply, html: await reply.html});
  };

const onSite =
  (page: MiddlewareHandler): MiddlewareHandler =>
  (c, next) =>
    asksForSite(c.req.raw) ? page(c, next) : next();

type Asked = Omit<ReceivedRequest, 'status'>;

const takeNextAnswer = (
  {nextAnswers}: World,
  address: string,
  {method, tokenKind}: Asked,
): NextAnswer | undefined => {
  const next = nextAnswers.find(
    answer =>
      address.includes(answer.path) &&
      ![answer.except ?? []].flat().some(part => address.includes(part)) &&
      (answer.method ?? method) === method &&
      (answer.tokenKind ?? tokenKind) === tokenKind,
  );
  if (next?.count !== undefined && --next.count < 1) nextAnswers.splice(nextAnswers.indexOf(next), 1);
  return next;
};

/** Gives the answer that a tester set, and remembers what was asked, without a token or a query. */
const script =
  (world: World): MiddlewareHandler =>
  async (c, next) => {
    const {method, path} = c.req;
    const asked: Asked = {method, path, tokenKind: bearerOf(c.req.raw.headers)?.kind};
    // The scopes that it is asked for read like paths of the backend.
    const address = path === TOKEN_ENDPOINT ? path : c.req.url;
    const answer = takeNextAnswer(world, address, asked);
    if (answer?.delay) await new Promise(resolve => setTimeout(resolve, answer.delay));
    if (!answer?.status || answer.isDone) await next();
    if (answer?.status) c.res = toResponse({...answer, json: answer.json ?? {}});
    world.requests.push({...asked, status: c.res.status});
  };

/** The backend talks only to those who bring a token, except where they get one. */
const askForToken: MiddlewareHandler = async (c, next) => {
  if (c.req.path === TOKEN_EXCHANGE || isValid(bearerOf(c.req.raw.headers), 'login', 'booking', 'device'))
    return next();
  return c.json({message: 'Unauthorized'}, 401);
};

/** Any page that is open in the same browser can send a form here. Scripts and phones name no page, and may. */
const refuseOtherPages: MiddlewareHandler = async (c, next) => {
  const page = c.req.header('origin');
  return page && page !== new URL(c.req.url).origin ? c.json({message: 'Forbidden'}, 403) : next();
};

/** The sandbox as one function from request to response; with a front it also serves the app. */
export const createApp = (world: World, front?: Front) => {
  const app = new Hono();
  // Before a form is unpacked, which can bring headers of its own.
  app.use('/sandbox/*', refuseOtherPages);
  app.use('*', frames(app));
  for (const service of ['/backend/*', '/identity/*', '/cms/*', '/services/*', '/feedback/*'])
    app.use(service, script(world));
  app.use('/backend/*', askForToken);
  for (const [method, path, answer] of routes) app.on(method, path, handle(answer, world));
  for (const [method, path, answer] of [
    ...webShopRoutes,
    ...webCheckInRoutes,
    ...webLoyaltyRoutes,
    ...webAccountRoutes,
    ...bankRoutes,
    ...siteRoutes,
  ])
    app.on(method, path, onSite(script(world)), onSite(handle(answer, world)));
  if (front) app.get('*', front.files);
  app.get('*', onSite(handle(missingPage, world)));
  if (!front) return app;
  app.get('*', async (c, next) => {
    const place = c.req.header('sec-fetch-dest') ?? '';
    if (!['document', 'object'].includes(place)) return next();
    const app = withSettings(await front.page(), new URL(c.req.url).origin, world);
    // Behind the line that sets the width: without it a phone, too, says that it is wide.
    const html = place === 'document' ? app.replace('<title>', start => desk + start) : app;
    return c.html(html, 200, {vary: 'sec-fetch-dest', 'cache-control': 'no-store'});
  });
  return app;
};

export type Sandbox = {url: string; world: World; stop: () => void};

type Start = {port: number; front?: Front & {attach?: (server: Server) => void}};

/** Only on the loopback address: a browser gives a page there what it gives a secure one. */
export const startSandbox = ({port, front}: Start): Promise<Sandbox> =>
  new Promise((resolve, reject) => {
    const world = createWorld();
    const server = serve(
      {fetch: createApp(world, front).fetch, port, hostname: '127.0.0.1'},
      ({port: taken}) =>
        resolve({
          url: `http://127.0.0.1:${taken}`,
          world,
          stop: () => {
            server.closeAllConnections();
            server.close();
          },
        }),
    ) as Server;
    server.on('error', reject);
    front?.attach?.(server);
  });
