import {createAddressGate} from './addressGate';

const LOG_IN = 'korbelundapp://auth.code/?code=abc';

const setUp = () => {
  const owner = {mayLoad: jest.fn((url: string) => !url.startsWith('bank:')), onAddress: jest.fn()};
  return {owner, gate: createAddressGate(() => owner)};
};

test('one load is one question and one report, however often the view speaks of it', () => {
  const {owner, gate} = setUp();
  expect([gate.passes('https://a'), gate.passes('https://a/')]).toEqual([true, true]);
  gate.arrived('https://a/');
  gate.arrived('https://a/');
  gate.passes('https://b/');
  gate.arrived();
  gate.passes('https://a/');
  gate.arrived('https://a/');
  expect(owner.mayLoad.mock.calls).toEqual([['https://a'], ['https://b/'], ['https://a/']]);
  expect(owner.onAddress.mock.calls).toEqual([['https://a/'], ['https://b/'], ['https://a/']]);
});

test('an address that the view cannot show is reported once and never loads', () => {
  const {owner, gate} = setUp();
  expect([gate.passes(LOG_IN), gate.passes(LOG_IN)]).toEqual([false, false]);
  gate.arrived(LOG_IN);
  expect(owner.onAddress.mock.calls).toEqual([[LOG_IN]]);
});

test('a refused address is asked about each time, and nobody comes to it', () => {
  const {owner, gate} = setUp();
  expect([gate.passes('bank://pay'), gate.passes('bank://pay')]).toEqual([false, false]);
  expect(owner.mayLoad).toHaveBeenCalledTimes(2);
  expect(owner.onAddress).not.toHaveBeenCalled();
});
