import {routes} from './network';
import {getFlights} from './schedule';

const getTimes = (from: string, to: string, day: string) =>
  getFlights(from, to, day).map(({scheduledTimeDeparture, scheduledTimeArrival}) => [
    scheduledTimeDeparture,
    scheduledTimeArrival,
  ]);

test('flights leave by the clock of their airport, also on the day when it changes', () => {
  const [saturday, sunday] = ['2027-03-27', '2027-03-28'].map(day => getTimes('AMS', 'FAO', day)[0]);
  expect(saturday).toEqual(['2027-03-27T06:45:00+01:00', '2027-03-27T08:50:00+00:00']);
  expect(sunday).toEqual(['2027-03-28T06:45:00+02:00', '2027-03-28T08:50:00+01:00']);
});

test('every route is flown every day, and every aircraft comes back after it has arrived', () => {
  for (const {base, from, to} of routes.filter(({base, from}) => base === from)) {
    const [out, back] = [
      getTimes(from.code, to.code, '2027-07-04'),
      getTimes(to.code, base.code, '2027-07-04'),
    ];
    expect(out.length).toBeGreaterThan(0);
    expect(back).toHaveLength(out.length);
    for (const [index, [departure = '']] of back.entries()) {
      expect(Date.parse(departure)).toBeGreaterThan(Date.parse(out[index]?.[1] ?? ''));
      expect(departure).toMatch(/^2027-07-04/);
    }
  }
});
