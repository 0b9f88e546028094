/*
 * Checks how much of the line an airport's name gets on a card 327 points wide, where 199 are left
 * for both names and half is 99.5.
 */
import {renderHook} from '@testing-library/react';
import {useRecentlySearchedFlight} from './useRecentlySearchedFlight';

// 'Amsterdam' needs 9 × 11 = 99 and just fits; the long name gets 199 - 48 = 151.
test.each([
  {name: 'a code', text: 'AMS', other: 'FAO', width: 48},
  {name: 'a name that fits into its half', text: 'Amsterdam', other: 'FAO', width: 99},
  {name: 'one that fits without its brackets', text: 'Nice (Var)', other: 'FAO', width: 88},
  {name: 'a long one beside a code', text: 'Gran Canaria Las Palmas', other: 'AMS', width: 151},
  {name: 'two long ones', text: 'Gran Canaria', other: 'Gran Canaria', width: 99.5},
])('$name takes $width points of the line', ({text, other, width}) => {
  const {calculateTextContainerMaxWidth} = renderHook(useRecentlySearchedFlight).result.current;
  expect(calculateTextContainerMaxWidth(text, other, 327)).toBe(width);
});
