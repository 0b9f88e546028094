import {type PropsWithChildren, useEffect, useEffectEvent, useState} from 'react';
import {AccessibilityInfo, Animated, StyleSheet, View} from 'react-native';
import {LogoCatalog} from '../common/LogoCatalog';
import {hasNativeDriver} from '../platform/animationDriver';
import {hideSplashScreen} from '../platform/splashScreen';
import {Logo} from '../ui/controls/Logo';
import {useDeviceInsets} from '../ui/controls/useSafeAreaTopInset';
import type {Theme} from '../ui/theme/createTheme';
import {useStyles} from '../ui/theme/ThemeProviderV2';
import {MAIN_AUTH_PAGE_CONSTANTS, useMainAuthPage} from './useMainAuthPage';

/** Of the header once it has shrunk. */
export const HEADER_HEIGHT = 196;
const SPLASH_TIME = 450;
const SHRINK_TIME = 1000;

type Props = PropsWithChildren<{
  isConnected: boolean;
  /** Whether it covers the whole page, with its children at the foot. */
  isWhole: boolean;
  onShrunk: () => void;
}>;

/** Takes over from the splash screen, looking just like it, and draws back to the top of the page. */
export const SplashHeader = ({isConnected, isWhole, onShrunk, children}: Props) => {
  const styles = useStyles(makeStyles);
  const {getLogoWidth} = useMainAuthPage();
  const {bottom} = useDeviceInsets();
  const [height, setHeight] = useState(HEADER_HEIGHT);
  const [progress] = useState(() => new Animated.Value(0));
  const tellShrunk = useEffectEvent(onShrunk);

  useEffect(() => {
    if (!isConnected) return hideSplashScreen();
    const timer = setTimeout(async () => {
      hideSplashScreen();
      const isMotionUnwanted = await AccessibilityInfo.isReduceMotionEnabled();
      const duration = isMotionUnwanted ? 0 : SHRINK_TIME;
      Animated.timing(progress, {toValue: 1, duration, useNativeDriver: hasNativeDriver}).start(
        ({finished}) => finished && tellShrunk(),
      );
    }, SPLASH_TIME);
    return () => {
      clearTimeout(timer);
      progress.stopAnimation();
    };
  }, [isConnected, progress]);

  // Moving it costs less than changing its size, which would lay out the page for each picture.
  const moveBy = (distance: number) =>
    isWhole
      ? undefined
      : {transform: [{translateY: progress.interpolate({inputRange: [0, 1], outputRange: [0, distance]})}]};
  const distance = height - HEADER_HEIGHT;
  return (
    <Animated.View
      onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}
      style={[styles.header, moveBy(-distance)]}
    >
      <Animated.View style={moveBy(distance / 2)}>
        <Logo
          name={LogoCatalog.KorbelundLogo}
          width={getLogoWidth()}
          height={MAIN_AUTH_PAGE_CONSTANTS.LOGO_HEIGHT}
        />
      </Animated.View>
      {isWhole && <View style={[styles.foot, {bottom}]}>{children}</View>}
    </Animated.View>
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
