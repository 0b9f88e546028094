import {findBooking, getFlightDates} from '../bookings';
import {createApp} from '../server';
import {issueToken} from '../tokens';
import {createWorld, type World} from '../world';

let world: World;
let ask: (path: string, init?: RequestInit) => Promise<Response>;
beforeEach(() => {
  world = createWorld();
  const app = createApp(world);
  ask = async (path, init) => app.request(path, init);
});

const search = '&ds=AMS&as=FAO&r=true&od=7&om=3&oy=2099&id=14&im=3&iy=2099&ap=1&cp=1&ip=1';
const chosen = `${search}&outbound=KB5039-20990307-AMSFAO&inbound=KB5040-20990314-FAOAMS&fare=Velko`;

const order = (path: string, people: string[][], headers?: HeadersInit) =>
  ask(path, {
    method: 'POST',
    headers: {'content-type': 'application/x-www-form-urlencoded', ...headers},
    body: new URLSearchParams([
      ['email', 'noor@example.com'],
      ...people.flatMap(([firstName = '', lastName = '']) => [
        ['firstName', firstName],
        ['lastName', lastName],
      ]),
    ]).toString(),
  });

const family = [
  ['Noor', 'de Wit'],
  ['Lot', 'de Wit'],
  ['Pim', 'de Wit'],
];

test('a booking made by a guest is there for all services, once', async () => {
  const known = world.bookings.length;
  const answers = [
    await order(`/nl-NL/shop/travellers?${chosen}`, family),
    await order(`/nl-NL/shop/travellers?${chosen}`, family),
  ];
  expect(world.bookings).toHaveLength(known + 1);
  const booking = world.bookings.at(-1);
  for (const {headers} of answers)
    expect(headers.get('location')).toBe(
      `/my-korbelund/nl-nl/booking-confirmation?reference=${booking?.reference}`,
    );
  expect(booking).toMatchObject({
    fare: 'Velko',
    passengers: [
      {type: 'Adult', firstName: 'Noor', infant: {firstName: 'Pim'}},
      {type: 'Child', firstName: 'Lot'},
    ],
  });
  expect(booking && getFlightDates(booking)).toEqual(['2099-03-07', '2099-03-14']);
  const lookup = {bookingReference: booking?.reference ?? '', lastName: 'De Wit', flightDate: '2099-03-14'};
  expect(findBooking(world, lookup)).toBe(booking);
});

test('who comes with a login token books for the own account, and only there', async () => {
  const logIn = (redirectPath: string) =>
    ask(`/en-EU/login?redirectPath=${encodeURIComponent(redirectPath)}`, {
      headers: {authorization: `Bearer ${issueToken(world, 'login', 'bram.jansen')}`},
    });
  const {headers} = await logIn(`/en-EU/my-korbelund/shop/flights?${search}`);
  expect(headers.get('location')).toBe(`/en-EU/my-korbelund/shop/flights?${search}`);
  const [cookie = '', ...attributes] = headers.get('set-cookie')?.split('; ') ?? [];
  expect(attributes).toEqual(expect.arrayContaining(['Path=/en-EU/my-korbelund', 'HttpOnly']));
  await order(`/en-EU/my-korbelund/shop/travellers?${chosen}`, family, {cookie});
  expect(world.bookings.at(-1)?.accounts).toEqual(['bram.jansen']);
  expect((await logIn('//elsewhere.example/shop')).headers.get('location')).toBe('/');
});

test.each([
  {
    name: 'a name is missing',
    path: `travellers?${chosen}`,
    people: [['Noor', 'de Wit'], ['Lot', ' '], family[2]],
  },
  {
    name: 'the way back leaves before the way out has arrived',
    path: `travellers?${chosen.replace('20990314', '20990307').replace('id=14', 'id=7').replace('KB5039', 'KB7039')}`,
    people: family,
  },
  {name: 'the flight has left', path: `travellers?${chosen.replaceAll('2099', '2020')}`, people: family},
])('nothing is booked when $name', async ({path, people}) => {
  const known = world.bookings.length;
  const answer = await order(`/fr-FR/shop/${path}`, people as string[][]);
  expect(await answer.text()).toContain('role="alert"');
  expect(world.bookings).toHaveLength(known);
});

test('the shop shows the search in the language of its address', async () => {
  const read = async (path: string) => (await ask(path)).text();
  const page = await read(`/fr-BE/shop/flights?source=app${search}`);
  for (const text of ['1\u00a0adulte, 1\u00a0enfant, 1\u00a0bébé', 'samedi 7 mars', 'Faro – Amsterdam'])
    expect(page).toContain(text);
  expect(await read('/fr-BE/shop/flights?ds=AMS&as=FAO&od=31&om=2&oy=2099')).toContain('id="outbound"');
  expect(await read('/nl-BE/shop/flights?ds=<script>x&as=FAO')).not.toContain('<script>x');
});

test('a tester can let the shop fail like any other service', async () => {
  world.nextAnswers.push({path: '/shop/', status: 503, count: 1});
  const answers = [await ask(`/nl-NL/shop/flights?${search}`), await ask(`/nl-NL/shop/flights?${search}`)];
  expect(answers.map(({status}) => status)).toEqual([503, 200]);
});
