import {KORBELUND_URL} from '../../common/addresses';
import {routesOfLink} from './useNavigationUtils';

const tab = (name: string, params?: object) =>
  JSON.stringify({routes: [{name: 'main', state: {routes: [{name, params, path: '/x'}]}}]});
const page = JSON.stringify({routes: [{name: 'web-view', path: 'destinations'}]});
const outbound = {ds: 'AMS', as: 'FAO', om: '5', od: '1', oy: '2027'};
const home = {name: 'main', state: {routes: [{name: 'home', params: undefined}]}};

test.each([
  [
    'whole',
    {...outbound, id: '8', im: '5', iy: '2027', ap: '2', token: 'x'},
    {...outbound, id: '8', im: '5', iy: '2027', ap: '2'},
  ],
  ['without a whole way back', {...outbound, id: '8', im: '5'}, outbound],
  ['with a number of travellers given twice', {...outbound, ap: ['2', '3']}, outbound],
  ['without a whole way out', {ds: 'AMS', as: 'FAO', ap: '2'}, undefined],
])('a linked flight search %s', (_, params, handedOn) => {
  expect(routesOfLink(tab('booking-entry', params))).toEqual([
    {name: 'main', state: {routes: [{name: 'booking-entry', params: handedOn}]}},
  ]);
});

test('any other tab opens as the link says', () => {
  expect(routesOfLink(tab('manage-booking-entry', {ref: 'A'}), '/nl/mijn')).toEqual(
    JSON.parse(tab('manage-booking-entry', {ref: 'A'})).routes,
  );
});

test.each([
  ['/destinations/spain?a=1', `${KORBELUND_URL}/destinations/spain?a=1`],
  [undefined, `${KORBELUND_URL}/destinations`],
  ['@evil.example/destinations', undefined],
  ['.evil.example/destinations', undefined],
])('a link to the page %s opens %s', (relativePath, url) => {
  expect(routesOfLink(page, relativePath)).toEqual(url ? [home, {name: 'web-view', params: {url}}] : [home]);
});

test('an unknown screen leads home', () => {
  expect(routesOfLink('{"routes":[{"name":"profile"}]}')).toEqual([home]);
});
