import {View} from 'react-native';
import {useCarouselAccessibility} from './useCarouselAccessibility';

const offer = {
  title: 'Faro',
  text: 'Sun',
  priceText: 'from {{prices}}',
  button: {text: 'Book'},
  url: 'https://site.example/faro',
};
const position = '{{current_order_number}} of {{total_number}}';
const opened: string[][] = [];
const Banner = (_: {lowestFare?: number; handleNavigateToWebView: (...address: string[]) => void}) => null;
const banner = (lowestFare?: number) => (
  <Banner
    key="banner"
    lowestFare={lowestFare}
    handleNavigateToWebView={(...address) => opened.push(address)}
  />
);

test.each([
  {
    name: 'a campaign',
    item: offer,
    slot: banner(29),
    spoken: '2 of 2. Faro. Sun. from 29. Book',
    opens: true,
  },
  {
    name: 'a campaign in a view of its own',
    item: offer,
    slot: <View key="slot">{banner(29)}</View>,
    spoken: '2 of 2. Faro. Sun. from 29. Book',
    opens: true,
  },
  {
    name: 'a campaign without a fare',
    item: offer,
    slot: banner(),
    spoken: '2 of 2. Faro. Sun. Book',
    opens: true,
  },
  {
    name: 'another slot',
    item: {title: 7, priceText: 'from {{prices}}'},
    slot: <View key="slot" />,
    spoken: '2 of 2',
  },
  {name: 'a row without texts', item: {}, slot: <View key="slot" />, pattern: undefined, spoken: ''},
])('$name is read out and activated', ({item, slot, spoken, opens = false, ...others}) => {
  const {getAccessibilityText, handleActivate} = useCarouselAccessibility({
    items: [{}, item],
    children: [<View key="first" />, false, slot],
    currentIndex: 1,
    accessibilityConfig: {itemPositionPattern: 'pattern' in others ? others.pattern : position},
  });
  expect(getAccessibilityText()).toBe(spoken);
  opened.length = 0;
  handleActivate();
  expect(opened).toEqual(opens ? [[offer.url, '']] : []);
});
