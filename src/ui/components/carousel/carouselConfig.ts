import type {GeneralLabelsDTO} from '../../../content/pages/generalLabels';
import type {HomepageDTO} from '../../../content/pages/homepage';

export const CAROUSEL_CONFIG = {
  /** In points. */
  MARGIN_BETWEEN_ELEMENTS: 12,
  SCROLL_RESET_DELAY: 0,
};

export const AccessibilityActions = {
  INCREMENT: 'increment',
  DECREMENT: 'decrement',
  ACTIVATE: 'activate',
} as const;

export type CarouselAccessibilityLabels = HomepageDTO['accessibility'] & {generalLabels: GeneralLabelsDTO};

/** What a screen reader says of the row itself. */
export const getAccessibilityConfig = (labels?: CarouselAccessibilityLabels) => {
  const {carousel, nextItem, previousItem, activateItem, stepper} = labels?.generalLabels.accessibility ?? {};
  return {
    carouselLabel: carousel,
    carouselHint: labels?.campaignBannerCarouselAnnouncement,
    headerLabelPrefix: labels?.campaignBannerTitle,
    actions: [
      {name: AccessibilityActions.INCREMENT, label: nextItem},
      {name: AccessibilityActions.DECREMENT, label: previousItem},
      {name: AccessibilityActions.ACTIVATE, label: activateItem},
    ],
    itemPositionPattern: stepper,
  };
};
export type CarouselAccessibilityConfig = ReturnType<typeof getAccessibilityConfig>;
