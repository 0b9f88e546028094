import {createSource, type Destination, getDestination, getLinkedPage} from './webAddresses';

const site = {home: 'https://korbelund.example', appName: 'korbelundapp://', partnerDomain: 'hotels.example'};

test.each<[string, Destination]>([
  ['https://korbelund.example/nl-nl/shop', 'inside'],
  ['http://elsewhere.example/?to=korbelundapp://booking', 'inside'],
  ['about:blank', 'inside'],
  ['mailto:help@hotels.example', 'inside'],
  ['tel:+31201234567', 'inside'],
  ['korbelundapp://auth.code/?code=abc', 'inside'],
  ['korbelundapp://auth.code/?error=access_denied', 'app'],
  ['korbelundapp://booking?paymentUrl=https%3A%2F%2Fhotels.example', 'app'],
  ['bankapp://pay/1', 'outside'],
  ['nl.bank.pay-now://1', 'outside'],
  ['intent://pay#Intent;scheme=bankapp;end', 'outside'],
  ['https://www.hotels.example/faro', 'partner'],
  ['https://korbelund.example/out?to=hotels.example', 'partner'],
])('%s leads %s', (url, destination) => {
  expect(getDestination(url, site)).toBe(destination);
});

test('a missing setting neither takes every page for the partner nor an app link for another app', () => {
  const bare = {home: site.home, appName: ''};
  expect(getDestination('https://korbelund.example', bare)).toBe('inside');
  expect(getDestination('bankapp://pay/1', bare)).toBe('app');
});

test.each([
  ['https%3A%2F%2Fpay.example%2F%3Fa%3D1%26b%3D2', 'https://pay.example/?a=1&b=2'],
  ['https://pay.example/?a=1', 'https://pay.example/'],
  ['javascript%3Aalert(1)', undefined],
  ['file%3A%2F%2F%2Fdata%2Fkeys', undefined],
  ['%E0%A4%A', undefined],
  ['', undefined],
])('a link into the app with the page "%s" names %s', (page, named) => {
  expect(getLinkedPage(`korbelundapp://booking?paymentUrl=${page}`)).toBe(named);
});

test('headers go to the origin that they were given for and to no other', () => {
  const headers = {Authorization: 'Bearer secret'};
  const load = (url: string) =>
    createSource(url, {url: 'https://korbelund.example/my-profile', headers}).headers;
  expect(load('https://korbelund.example/pay')).toBe(headers);
  for (const url of [
    'http://korbelund.example/my-profile',
    'https://korbelund.example.evil.example/',
    'https://korbelund.example@evil.example/',
    'https://korbelund.example:8443/',
    'not an address',
  ])
    expect(load(url)).toBeUndefined();
});
