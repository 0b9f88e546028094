import type {PropsWithChildren} from 'react';
import {useWindowDimensions, View} from 'react-native';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useThemeV2} from '../../theme/ThemeProviderV2';
import {CarouselAdjustableView} from './CarouselAdjustableView';
import {CarouselDisclaimer} from './CarouselDisclaimer';
import {CarouselHeader} from './CarouselHeader';
import {CAROUSEL_CONFIG, type CarouselAccessibilityLabels, getAccessibilityConfig} from './carouselConfig';
import {useCarouselScroll} from './useCarouselScroll';

type Props = PropsWithChildren<{
  /** Before the first slot, the title and the disclaimer. */
  pagePaddingStart: number;
  /** After a slot, where the next one peeks in. What the two leave of the window is the width of a slot. */
  pagePaddingEnd: number;
  /** One for each of the children, which fill the slots. Title, text, price text and button text are read out where an item has them. */
  items: readonly object[];
  title?: string;
  accessibility?: CarouselAccessibilityLabels;
  disclaimer?: string;
  shouldHideIndicators?: boolean;
  shouldShowPaddingTop?: boolean;
}>;

/** Things to swipe through, one at a time. The next one peeks in. */
export const CarouselWrapper = ({
  pagePaddingStart,
  pagePaddingEnd,
  items,
  title,
  accessibility,
  disclaimer,
  shouldHideIndicators = false,
  shouldShowPaddingTop = false,
  children,
}: Props) => {
  const {spacing} = useThemeV2().theme;
  // After the only one nothing peeks in.
  const paddingEnd = items.length > 1 ? pagePaddingEnd : pagePaddingStart;
  const slotWidth = useWindowDimensions().width - pagePaddingStart - paddingEnd;
  const snapToInterval = slotWidth + CAROUSEL_CONFIG.MARGIN_BETWEEN_ELEMENTS;
  const scroll = useCarouselScroll(items.length, snapToInterval);
  const accessibilityConfig = getAccessibilityConfig(accessibility);
  if (items.length === 0) return <View />;
  return (
    <View>
      {(title || items.length > 1) && (
        <View
          style={{
            paddingHorizontal: pagePaddingStart,
            paddingTop: shouldShowPaddingTop ? spacing[SpacingPresetsEnum.SP8] : 0,
          }}
        >
          <CarouselHeader
            title={title}
            labelPrefix={accessibilityConfig.headerLabelPrefix}
            slotCount={items.length}
            currentIndex={scroll.currentIndex}
            shouldHideIndicators={shouldHideIndicators}
          />
        </View>
      )}
      {disclaimer && <CarouselDisclaimer disclaimer={disclaimer} marginHorizontal={pagePaddingStart} />}
      <CarouselAdjustableView
        items={items}
        slotWidth={slotWidth}
        snapToInterval={snapToInterval}
        padding={pagePaddingStart}
        scroll={scroll}
        accessibilityConfig={accessibilityConfig}
      >
        {children}
      </CarouselAdjustableView>
    </View>
  );
};
