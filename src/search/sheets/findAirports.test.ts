import {createAirportSearch, sortByName} from './findAirports';

const zurich = {code: 'ZRH', name: 'Zürich', country: 'Zwitserland', officialName: 'Flughafen Zürich'};
const paris = {code: 'ORY', name: 'Parijs (Orly)', country: 'Frankrijk', officialName: 'Paris-Orly'};
const unnamed = {code: 'AJA'};

test.each([
  ['zur', [zurich]],
  ['ORY', [paris]],
  ['frank', [paris]],
  ['j', [paris, unnamed]],
  ['Zurich ', [zurich]],
  // Not trimmed in front, and no text runs on from one name into the next.
  [' zur', [zurich]],
  [' ory', []],
  ['zrhz', []],
  ['undefined', []],
])('"%s" finds', (searchText, found) => {
  expect(createAirportSearch([zurich, paris, unnamed])(searchText)).toEqual(found);
});

test('what is called so comes before what only has it in another name', () => {
  const lyon = {code: 'LYS', name: 'Lyon', country: 'France', officialName: 'Lyon Airport'};
  const nice = {...lyon, code: 'NCE', name: 'Nice'};
  const porto = {...lyon, code: 'OPO', name: 'Porto', country: 'Portugal'};
  const search = createAirportSearch([lyon, nice, porto]);
  expect([search('port'), search('nce')]).toEqual([
    [porto, lyon, nice],
    [nice, lyon],
  ]);
});

test('airports without a name come after the others', () => {
  expect(sortByName([unnamed, zurich, paris])).toEqual([paris, zurich, unnamed]);
});
