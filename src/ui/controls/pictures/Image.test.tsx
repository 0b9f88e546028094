/*
 * Checks which picture `Image` draws, and that its placeholder stands there exactly when there is
 * none.
 */
import {render, screen} from '@testing-library/react';
import {Image} from './Image';

const source = {uri: 'https://images.example/own.png'};
const url = 'https://images.example/beach.png';

test.each([
  {name: 'an address', props: {url}, drawn: url},
  {name: 'a source beside an address', props: {url, source}, drawn: source.uri},
  {name: 'an empty address', props: {url: ''}, drawn: undefined},
])('$name gives $drawn', ({props, drawn}) => {
  render(<Image {...props} accessibilityLabel="Beach" />);
  // Without a picture the chain ends in undefined, which is what the last case expects.
  expect(screen.queryByTestId('atom-image')?.querySelector('img')?.src).toBe(drawn);
  expect(Boolean(screen.queryByTestId('atom-image-placeholder'))).toBe(!drawn);
});
