import {Children, isValidElement, type ReactElement, type ReactNode} from 'react';

type CampaignBannerProps = {
  handleNavigateToWebView: (url: string, title: string) => void;
  lowestFare?: number;
};

const isCampaignBannerProps = (props: unknown): props is CampaignBannerProps =>
  typeof props === 'object' && props !== null && 'handleNavigateToWebView' in props;

const hasCampaignBannerChild = (view: ReactNode): view is ReactElement<CampaignBannerProps> =>
  isValidElement(view) && isCampaignBannerProps(view.props);

export const getCurrentChildFromArray = (children: ReactNode, index: number) =>
  Children.toArray(children)[index];

/** What a campaign banner was given that is the slot, or stands in it. */
export const findCampaignBanner = (slot: ReactNode) => {
  const inside = isValidElement<{children?: ReactNode}>(slot) ? Children.toArray(slot.props.children) : [];
  return [slot, ...inside].find(hasCampaignBannerChild)?.props;
};
