import type {NavigationContainerRef} from '@react-navigation/native';
import {admit} from './admission';
import type {RootParamList} from './RootParamList';

type Open = {name: string; params?: object; state?: {routes: Open[]}};

/** With these screens open, the last one in front. */
const at = (...routes: Open[]) =>
  ({
    isReady: () => true,
    getRootState: () => ({routes}),
    getCurrentRoute: () => routes.at(-1),
  }) as unknown as NavigationContainerRef<RootParamList>;

const main = {name: 'main'};
const page = {name: 'web-view'};
const booking = (name: string) => ({name: 'manage-booking', state: {routes: [{name}]}});

test.each([
  {where: 'during a start', open: [{name: 'init'}], pressed: false, arrived: false},
  {where: 'before the tabs', open: [{name: 'auth'}], pressed: false, arrived: false},
  {where: 'over the log-in of the first start', open: [{name: 'auth'}, page], pressed: false, arrived: false},
  {where: 'over the tabs', open: [main], pressed: true, arrived: true},
  {where: 'over a page of the site', open: [main, page], pressed: true, arrived: false},
  {
    where: 'over a payment',
    open: [main, booking('manage-booking/credit-card-payment')],
    pressed: true,
    arrived: false,
  },
  {
    where: 'over a boarding pass',
    open: [main, booking('manage-booking/boarding-pass')],
    pressed: true,
    arrived: false,
  },
  {
    where: 'over a booking',
    open: [main, booking('manage-booking/booking-detail')],
    pressed: true,
    arrived: false,
  },
])('$where what was pressed opens: $pressed, what only arrived: $arrived', ({open, pressed, arrived}) => {
  const isAdmitted = (isPressed: boolean) => admit(at(...open), {isPressed}) !== undefined;
  expect([isAdmitted(true), isAdmitted(false)]).toEqual([pressed, arrived]);
});

test('of all who wait for an address only the shop listens to a page from outside', () => {
  const logIn = {url: 'https://a.example/log-in', onUrlChange: () => {}};
  const shop = {...logIn, isShop: true};
  expect(admit(at(main, {...page, params: logIn}), {isPressed: true})).toEqual({});
  expect(admit(at(main, {...page, params: shop}), {isPressed: true})).toEqual({listener: shop});
});
