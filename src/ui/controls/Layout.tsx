import type {PropsWithChildren} from 'react';
import {StyleSheet, View} from 'react-native';
import {getOperatingSystem} from '../../platform/operatingSystem';
import type {Theme} from '../theme/createTheme';
import {useStyles} from '../theme/ThemeProviderV2';
import {useDeviceInsets} from './useSafeAreaTopInset';

/** Holds a page inside the safe area, or with `isView` on the whole screen. */
export const Layout = ({isView = false, children}: PropsWithChildren<{isView?: boolean}>) => {
  const styles = useStyles(makeStyles);
  const {top, right, bottom, left} = useDeviceInsets();
  const safeArea = {
    // On Android the headers bring the space at the top themselves.
    paddingTop: getOperatingSystem() === 'android' ? 0 : top,
    paddingRight: right,
    paddingBottom: bottom,
    paddingLeft: left,
  };
  return <View style={[styles.page, !isView && safeArea]}>{children}</View>;
};

const makeStyles = ({semanticColors: {surface}}: Theme) =>
  StyleSheet.create({page: {flex: 1, backgroundColor: surface.neutral.primary}});
