import {type PropsWithChildren, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {LogoCatalog} from '../common/LogoCatalog';
import {Gliding} from '../platform/gliding';
import {Logo} from '../ui/controls/pictures/Logo';
import {useDeviceInsets} from '../ui/controls/useSafeAreaTopInset';
import {useSplashScreen} from '../ui/controls/useSplashScreen';
import type {Theme} from '../ui/theme/createTheme';
import {useStyles} from '../ui/theme/ThemeProviderV2';
import {MAIN_AUTH_PAGE_CONSTANTS, useMainAuthPage} from './useMainAuthPage';

/** Of the header once it has shrunk. */
export const HEADER_HEIGHT = 196;
const SHRINK_TIME = 1000;

type Props = PropsWithChildren<{
  /** Whether it covers the whole page, with its children at the foot. */
  isWhole: boolean;
  /** Whether there is something to read below. */
  isReadable?: boolean;
  onShrunk?: () => void;
}>;

/** Takes over from the splash screen, looking just like it, and draws back to the top of the page. */
export const SplashHeader = ({isWhole, isReadable = false, onShrunk, children}: Props) => {
  const styles = useStyles(makeStyles);
  const {getLogoWidth} = useMainAuthPage();
  const {bottom} = useDeviceInsets();
  const [height, setHeight] = useState(HEADER_HEIGHT);
  const [isShrinking, setIsShrinking] = useState(false);
  useSplashScreen(isWhole || isReadable, () => setIsShrinking(true));

  // Moving it costs less than changing its size, which would lay out the page for each picture.
  const distance = isShrinking && !isWhole ? height - HEADER_HEIGHT : 0;
  return (
    <Gliding
      offset={-distance}
      duration={distance ? SHRINK_TIME : 0}
      onArrived={distance ? onShrunk : undefined}
      // While another screen covers it, it has no height, and would glide anew once it is back.
      onLayout={({nativeEvent: {layout}}) => layout.height && setHeight(layout.height)}
      style={styles.header}
    >
      <Gliding offset={distance / 2} duration={distance ? SHRINK_TIME : 0}>
        <Logo
          name={LogoCatalog.KorbelundLogo}
          width={getLogoWidth()}
          height={MAIN_AUTH_PAGE_CONSTANTS.LOGO_HEIGHT}
        />
      </Gliding>
      {isWhole && <View style={[styles.foot, {bottom}]}>{children}</View>}
    </Gliding>
  );
};

const makeStyles = ({semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    header: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: surface.product.green,
    },
    foot: {position: 'absolute', right: 0, left: 0},
  });
