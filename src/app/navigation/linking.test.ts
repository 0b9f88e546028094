import {initParamsOf} from './linking';

const tabOf = (path: string) => {
  const params = initParamsOf(path);
  const [route] = params ? JSON.parse(params.pendingState).routes : [];
  return route?.state?.routes[0] ?? route;
};

test.each([
  ['/my-korbelund', 'manage-booking-entry'],
  ['/nl-nl/mon-korbelund', 'manage-booking-entry'],
  ['/my-korbelund#top', 'manage-booking-entry'],
  ['/reservez-un-vol/vols/rechercher', 'booking-entry'],
  ['/en-eu/bookingtool/flights/deeplink', 'booking-entry'],
  ['/destinations/spain/alicante', 'web-view'],
  ['/en-eu/destinations/spain/alicante', 'web-view'],
  ['/aeroports', 'web-view'],
  ['/jobs', undefined],
  ['/', undefined],
])('the page %s of the site opens %s', (path, name) => {
  expect(tabOf(path)?.name).toBe(name);
});

test('a linked search keeps its query, whatever stands before its path', () => {
  const path = '/nl-nl/book-a-flight/flights/search/?ds=AMS&as=FAO&od=1&om=5&oy=2027#flights';
  expect(tabOf(path).params).toEqual({ds: 'AMS', as: 'FAO', od: '1', om: '5', oy: '2027'});
  expect(initParamsOf(path)?.relativePath).toBe(path);
});
