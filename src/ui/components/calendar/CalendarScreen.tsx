/*
 * Pads its children by the device insets on all four sides, on a view that takes its background
 * and its stretch over the screen from the calendar theme.
 */
import type {PropsWithChildren} from 'react';
import {View} from 'react-native';
import {useDeviceInsets} from '../../controls/useSafeAreaTopInset';
import {useStyles} from '../../theme/ThemeProviderV2';
import {makeStyles} from './calendarTheme';

/** Fills the screen, and keeps what it holds inside the safe area. */
export const CalendarScreen = ({testID, children}: PropsWithChildren<{testID?: string}>) => {
  const {safeAreaView} = useStyles(makeStyles);
  const {top, right, bottom, left} = useDeviceInsets();
  // Stands after the theme's style in the array, so the insets win over padding set there.
  const safeArea = {paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left};
  return (
    <View testID={testID} style={[safeAreaView, safeArea]}>
      {children}
    </View>
  );
};
