/*
 * Animates one value, presence, from 0 (away) to 1 (in place), and derives both the dimming and
 * the panel's position from it. Hiding only marks the sheet as leaving in the shared list of shown
 * sheets; the panel then slides out, and the end of that animation removes the sheet and tells the
 * owner.
 */
import {type PropsWithChildren, useEffect, useEffectEvent, useState} from 'react';
import {Animated, type DimensionValue, Easing, StyleSheet, useWindowDimensions, View} from 'react-native';
import {hasNativeDriver} from '../../platform/animationDriver';
import type {Theme} from '../theme/createTheme';
import {RadiusPresetsEnum} from '../theme/radius';
import {useStyles} from '../theme/ThemeProviderV2';
import {describeSheet, dropSheet, hideSheet, useShownSheets} from './bottomSheets';
import type {BottomSheetId} from './SheetPayloads';
import {SilentPressable} from './SilentPressable';
import {useBottomSheetInsets} from './useBottomSheetInsets';

type Props = PropsWithChildren<{
  id: BottomSheetId;
  /** What the screen reader calls the sheet. */
  label: string;
  /** Whether the back button and a touch beside the sheet close it. */
  isCloseable?: boolean;
  height?: DimensionValue;
  maxHeight?: DimensionValue;
  /** Called once the sheet has gone, however it was closed. */
  onClose?: () => void;
  testID?: string;
}>;

/** The panel of a sheet: slides in over the dimmed screen when the sheet is shown, and out when it is hidden. */
export const BottomSheet = ({
  id,
  label,
  isCloseable = true,
  height,
  maxHeight = '100%',
  onClose,
  testID,
  children,
}: Props) => {
  const styles = useStyles(makeStyles);
  // The top inset pads the screen, to keep a full-height sheet below it. The others pad the panel
  // inside, so its background still reaches the edges.
  const {top, ...insets} = useBottomSheetInsets();
  const window = useWindowDimensions();
  const isLeaving = useShownSheets()[id]?.isLeaving ?? false;
  // Kept in state so that the same value lives through every render; it starts at 0, out of sight.
  const [presence] = useState(() => new Animated.Value(0));

  // As an effect event it sees the latest onClose, without a new callback restarting the
  // animation. The sheet is dropped before onClose runs.
  const leave = useEffectEvent(() => {
    dropSheet(id);
    onClose?.();
  });

  useEffect(() => describeSheet(id, label, isCloseable), [id, label, isCloseable]);

  useEffect(() => {
    const animation = Animated.timing(presence, {
      toValue: isLeaving ? 0 : 1,
      duration: 250,
      easing: isLeaving ? Easing.in(Easing.cubic) : Easing.out(Easing.cubic),
      useNativeDriver: hasNativeDriver,
    });
    // A stopped animation reports finished as false, so a sheet shown again while it leaves is not
    // dropped.
    animation.start(({finished}) => {
      if (finished && isLeaving) leave();
    });
    // Stops the old direction before the next one starts, which goes on from wherever the panel
    // is.
    return () => animation.stop();
  }, [presence, isLeaving]);

  // In a window 800 high, a presence of 0.5 puts the panel 400 below its place.
  const translateY = presence.interpolate({inputRange: [0, 1], outputRange: [window.height, 0]});
  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <Animated.View style={[styles.backdrop, {opacity: presence}]}>
        <SilentPressable onPress={isCloseable ? () => hideSheet(id) : undefined} style={styles.filling} />
      </Animated.View>
      <Animated.View
        testID={testID}
        style={[
          styles.panel,
          {height, maxHeight, transform: [{translateY}]},
          {paddingBottom: insets.bottom, paddingLeft: insets.left, paddingRight: insets.right},
        ]}
      >
        {children}
      </Animated.View>
    </View>
  );
};

const makeStyles = ({radius, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    screen: {flex: 1, justifyContent: 'flex-end'},
    backdrop: {...StyleSheet.absoluteFill, backgroundColor: surface.alpha.black70},
    filling: {flex: 1},
    panel: {
      overflow: 'hidden',
      borderTopLeftRadius: radius[RadiusPresetsEnum.R4],
      borderTopRightRadius: radius[RadiusPresetsEnum.R4],
      backgroundColor: surface.neutral.primary,
    },
  });
