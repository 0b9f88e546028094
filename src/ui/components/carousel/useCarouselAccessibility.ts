import type {ReactNode} from 'react';
import {EMPTY_STRING} from '../../../common/general';
import {getKontentAITextWithParameter} from '../../../content/elements/contentTexts';
import {speakInTurn} from '../../controls/speech/speakInTurn';
import {findCampaignBanner, getCurrentChildFromArray} from './campaignBannerSlot';
import type {CarouselAccessibilityConfig} from './carouselConfig';

type Input = {
  items: readonly object[];
  /** The slots, one for each item. */
  children: ReactNode;
  currentIndex: number;
  accessibilityConfig: Pick<CarouselAccessibilityConfig, 'itemPositionPattern'>;
};

const fieldOf = (item: unknown, name: string): unknown =>
  typeof item === 'object' && item !== null ? Reflect.get(item, name) : undefined;

const textOf = (item: unknown, name: string) => {
  const text = fieldOf(item, name);
  return typeof text === 'string' ? text : EMPTY_STRING;
};

/** What a screen reader says of the slot that is shown, and what it does when that one is activated. */
export const useCarouselAccessibility = ({items, children, currentIndex, accessibilityConfig}: Input) => {
  const item = items[currentIndex];
  const banner = findCampaignBanner(getCurrentChildFromArray(children, currentIndex));
  return {
    getAccessibilityText: () =>
      speakInTurn(
        getKontentAITextWithParameter(accessibilityConfig.itemPositionPattern, {
          current_order_number: currentIndex + 1,
          total_number: items.length,
        }),
        textOf(item, 'title'),
        textOf(item, 'text'),
        banner?.lowestFare
          ? getKontentAITextWithParameter(textOf(item, 'priceText'), {prices: banner.lowestFare})
          : EMPTY_STRING,
        textOf(fieldOf(item, 'button'), 'text'),
      ),
    handleActivate: () => banner?.handleNavigateToWebView(textOf(item, 'url'), EMPTY_STRING),
  };
};
