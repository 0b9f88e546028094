import {Children, type PropsWithChildren} from 'react';
import {StyleSheet, View} from 'react-native';
import {SnappingRow} from '../../../platform/snappingRow';
import {AccessibilityRoles} from '../../controls/speech/AccessibilityRoles';
import {AccessibleView} from '../../controls/speech/AccessibleView';
import type {Theme} from '../../theme/createTheme';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles} from '../../theme/ThemeProviderV2';
import {testIDs} from './CarouselHeader';
import {AccessibilityActions, CAROUSEL_CONFIG, type CarouselAccessibilityConfig} from './carouselConfig';
import {useCarouselAccessibility} from './useCarouselAccessibility';
import type {useCarouselScroll} from './useCarouselScroll';

type Props = PropsWithChildren<{
  items: readonly object[];
  slotWidth: number;
  snapToInterval: number;
  /** Before the first slot, and after the last one: that leaves the one before it in sight. */
  padding: number;
  scroll: ReturnType<typeof useCarouselScroll>;
  accessibilityConfig: CarouselAccessibilityConfig;
}>;

/**
 * The row of slots. With a label of its own a screen reader takes it as one thing, and turns it like a dial;
 * else it reads what lies in the slots, each button for itself.
 */
export const CarouselAdjustableView = ({
  items,
  slotWidth,
  snapToInterval,
  padding,
  scroll,
  accessibilityConfig,
  children,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {currentIndex} = scroll;
  const {getAccessibilityText, handleActivate} = useCarouselAccessibility({
    items,
    children,
    currentIndex,
    accessibilityConfig,
  });
  const actions: Partial<Record<string, () => void>> = {
    [AccessibilityActions.INCREMENT]: scroll.scrollToNext,
    [AccessibilityActions.DECREMENT]: scroll.scrollToPrevious,
    [AccessibilityActions.ACTIVATE]: handleActivate,
  };

  const row = (
    <SnappingRow
      ref={scroll.scrollViewRef}
      testID={testIDs.scrollView}
      interval={snapToInterval}
      stops={items.length}
      onScroll={scroll.handleScroll}
    >
      <View style={[styles.slots, {paddingHorizontal: padding}]}>
        {Children.map(children, slot => slot && <View style={{width: slotWidth}}>{slot}</View>)}
      </View>
    </SnappingRow>
  );
  if (accessibilityConfig.carouselLabel === undefined) return <View style={styles.row}>{row}</View>;
  return (
    <AccessibleView
      accessibilityRole={AccessibilityRoles.ADJUSTABLE}
      accessibilityLabel={accessibilityConfig.carouselLabel}
      accessibilityHint={accessibilityConfig.carouselHint}
      accessibilityValue={{min: 1, max: items.length, now: currentIndex + 1, text: getAccessibilityText()}}
      accessibilityActions={accessibilityConfig.actions}
      onAccessibilityAction={({nativeEvent}) => actions[nativeEvent.actionName]?.()}
      style={styles.row}
    >
      {row}
    </AccessibleView>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    // Room for the shadows of the slots, which takes none of the page.
    slots: {
      flexDirection: 'row',
      gap: CAROUSEL_CONFIG.MARGIN_BETWEEN_ELEMENTS,
      paddingBottom: spacing[SpacingPresetsEnum.SP3],
    },
    row: {marginTop: spacing[SpacingPresetsEnum.SP5], marginBottom: -spacing[SpacingPresetsEnum.SP3]},
  });
