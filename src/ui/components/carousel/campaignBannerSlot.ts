import {Children, isValidElement, type ReactNode} from 'react';

type CampaignBannerProps = {
  handleNavigateToWebView: (url: string, title: string) => void;
  lowestFare?: number;
};

const isCampaignBannerProps = (props: unknown): props is CampaignBannerProps =>
  typeof props === 'object' && props !== null && 'handleNavigateToWebView' in props;

export const getCurrentChildFromArray = (children: ReactNode, index: number) =>
  Children.toArray(children)[index];

/** What a campaign banner was given that is the slot, or stands in it. */
export const findCampaignBanner = (slot: ReactNode) => {
  if (!isValidElement<{children?: ReactNode}>(slot)) return undefined;
  return [slot, ...Children.toArray(slot.props.children)]
    .map((view): unknown => isValidElement(view) && view.props)
    .find(isCampaignBannerProps);
};
