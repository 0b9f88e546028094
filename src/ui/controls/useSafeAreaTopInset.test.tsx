import {renderHook} from '@testing-library/react';
import type {PropsWithChildren} from 'react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {getPlayedDevice} from '../../platform/browser/playedDevice';
import {safeAreaEnumValues, useSafeAreaTopInset} from './useSafeAreaTopInset';

const NOTCH = 47;

const Phone = ({children}: PropsWithChildren) => (
  <SafeAreaInsetsContext value={{top: NOTCH, right: 0, bottom: 34, left: 0}}>
    {children}
  </SafeAreaInsetsContext>
);

test.each([
  {platform: 'android', header: 'tabHeader', isInsetAdded: true, expected: 24 + NOTCH},
  {platform: 'android', header: 'staticHeader', isInsetAdded: false, expected: 24},
  {platform: 'ios', header: 'tabHeader', isInsetAdded: true, expected: 20},
  {platform: 'ios', header: 'appBar', isInsetAdded: true, expected: NOTCH},
] as const)('the space above $header on $platform', ({platform, header, isInsetAdded, expected}) => {
  getPlayedDevice().platform = platform;
  const readSpace = () => useSafeAreaTopInset(safeAreaEnumValues[header], isInsetAdded);
  expect(renderHook(readSpace, {wrapper: Phone}).result.current).toBe(expected);
});
