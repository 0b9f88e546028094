import {getKontentAIImageURL} from './imageAddress';

const url = 'https://cms.test/a/b.png';
const picture = {url, width: 1000, height: 500};
const cutOut = (query: string) => ({...picture, renditions: {default: {url: `${url}?${query}`}}});

test.each([
  {
    name: 'a wide picture loses its sides',
    image: {asset: picture, width: 520, height: 500},
    address: `${url}?w=520&h=500&fm=jpg&auto=format&rect=240,0,520,500`,
  },
  {
    name: 'a cut-out is cut further where it lies, its parameters in their order',
    image: {asset: cutOut('rect=100%2C50%2C800%2C800&w=400&h=400'), width: 654, height: 412},
    address: `${url}?rect=100,198,800,504&w=654&h=412&fm=jpg&auto=format`,
  },
  {
    name: 'without a size it stays whole',
    image: {asset: picture, width: 0},
    address: `${url}?w=1000&h=500&fm=jpg&auto=format&rect=0,0,1000,500`,
  },
  {
    name: 'a cut-out that tells no size is left alone',
    image: {asset: cutOut('fit=clip&w=5'), width: 10, height: 10},
    address: `${url}?fit=clip&w=5&fm=jpg&auto=format`,
  },
  {name: 'a picture without an address has none', image: {asset: {...picture, url: ''}}, address: ''},
  {name: 'no picture has no address', image: {width: 10, height: 10}, address: ''},
])('$name', ({image, address}) => {
  expect(getKontentAIImageURL(image)).toBe(address);
});

test('an address that is none cannot be cut', () => {
  expect(() => getKontentAIImageURL({asset: {...picture, url: 'b.png'}})).toThrow();
});
