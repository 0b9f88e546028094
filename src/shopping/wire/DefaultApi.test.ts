import type {RequestDescription} from '../../core/net/serviceClient';
import {DefaultApi} from './DefaultApi';

const sent: RequestDescription[] = [];
const accessToken = jest.fn(async () => 'token');
let answer: unknown;

const createApi = (configuration = {}) => {
  const api = new DefaultApi(configuration);
  api.request = async description => {
    sent.push(description);
    return new Response(JSON.stringify(answer));
  };
  return api;
};
const api = createApi({accessToken});

beforeEach(() => {
  sent.length = 0;
  accessToken.mockClear();
  answer = {data: {sessionId: 's1', unknown: 1}};
});

const SCOPE = 'shopping-session.booking.readwrite';
const authorization = {Authorization: 'Bearer token'};

test('a change goes out with its body, and the session comes back', async () => {
  const products = [{code: 'CLUG', flightId: 'F1', passengerNumbers: [1, 2]}];
  const session = await api.updateProducts({
    sessionId: 'a/b c',
    include: 'products',
    updateProductsRequest: {products},
  });
  expect(session).toStrictEqual({data: {sessionId: 's1'}});
  expect(sent).toStrictEqual([
    {
      path: '/shopping/v2/sessions/a%2Fb%20c/products',
      method: 'POST',
      headers: {'Content-Type': 'application/json', ...authorization},
      query: {include: 'products'},
      body: {products},
    },
  ]);
  expect(accessToken).toHaveBeenCalledWith('bearerAuth', [SCOPE, 'shopping-session.productnote.readwrite']);
});

test.each([
  {
    name: 'a removal tells whose products first',
    ask: () =>
      api.deleteProduct({
        sessionId: 's',
        productCode: 'P',
        include: 'i',
        flightIds: ['F'],
        passengerNumbers: [1],
      }),
    query: ['passengerNumbers', 'flightIds', 'include'],
  },
  {
    name: 'a cancellation tells last for whom',
    ask: () => api.cancelFlights({sessionId: 's', passengerNumbers: [1], include: 'i'}),
    query: ['include', 'passengerNumbers'],
  },
  {
    name: 'a flag that is false is sent',
    ask: () => api.getSeats({sessionId: 's', flightId: 'F', availableSeatsOnly: false}),
    query: ['availableSeatsOnly'],
  },
  {name: 'nothing has to be asked', ask: () => api.getBrandedFare(), query: []},
])('$name', async ({ask, query}) => {
  answer = {};
  await ask();
  expect(sent.map(({query}) => Object.keys(query))).toEqual([query]);
  expect(sent[0]?.headers).toEqual(authorization);
});

test.each([
  {field: 'flightId', operation: 'removeSeat', ask: () => api.removeSeat({sessionId: 's'} as never)},
  {
    field: 'createSession',
    operation: 'startShoppingSession',
    ask: () => api.startShoppingSession({} as never),
  },
])('$operation needs a $field, and asks nobody without', async ({field, operation, ask}) => {
  await expect(ask()).rejects.toMatchObject({
    field,
    message: `Required parameter requestParameters.${field} was null or undefined when calling ${operation}.`,
  });
  expect(accessToken).not.toHaveBeenCalled();
  expect(sent).toEqual([]);
});

test('without a token there is no header for it, and an end answers nothing', async () => {
  expect(await createApi().endShoppingSession({sessionId: 's1'})).toBeUndefined();
  expect(sent).toMatchObject([{method: 'DELETE', headers: {}}]);
  expect(sent[0]?.headers).toEqual({});
});

test('a request reaches the service, and a refusal fails', async () => {
  const fetched = jest.spyOn(globalThis, 'fetch');
  const real = new DefaultApi({basePath: 'http://backend'});
  fetched.mockResolvedValueOnce(new Response('{}')).mockResolvedValueOnce(new Response('', {status: 409}));
  const ask = () =>
    real.deleteProduct({sessionId: 's', productCode: 'P', passengerNumbers: [1, 2], include: 'a,b'});
  await ask();
  const [[url, request] = []] = fetched.mock.calls;
  expect(decodeURIComponent(String(url))).toBe(
    'http://backend/shopping/v2/sessions/s/products/P?passengerNumbers=1&passengerNumbers=2&include=a,b',
  );
  expect(request).toMatchObject({method: 'DELETE'});
  await expect(ask()).rejects.toThrow('409');
  fetched.mockRestore();
});
