import {useAnalyticsEvents} from '../../analytics/useAnalyticsEvents';
import {COMPONENT_ID} from '../../common/componentIds';
import {EMPTY_STRING} from '../../common/general';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
import type {HomepageDTO} from '../../content/pages/homepage';
import {NavigatorImageCard} from './NavigatorImageCard';

export type CampaignBannerDTO = HomepageDTO['banners'][number];

/** Stands in reports for what the editors left out. */
const UNNAMED = 'Webview';

type Props = {
  banner: CampaignBannerDTO;
  /** In whole euros. */
  lowestFare?: number;
  handleNavigateToWebView: (url: string, title: string) => void;
};

export const CampaignBanner = ({banner, lowestFare, handleNavigateToWebView}: Props) => {
  const {title, text, priceText, imageUri, url, button} = banner;
  const {selectButtonEvent} = useAnalyticsEvents();
  const onCampaignBannerPress = () => {
    handleNavigateToWebView(url, EMPTY_STRING);
    selectButtonEvent(title || UNNAMED, url || UNNAMED, undefined, COMPONENT_ID.homePage.CAMPAIGN_CAROUSEL);
  };
  return (
    <NavigatorImageCard
      cardTitle={title}
      cardDescription={text}
      badgeText={lowestFare ? getKontentAITextWithParameter(priceText, {prices: lowestFare}) : EMPTY_STRING}
      imageSource={{uri: imageUri}}
      button={button}
      onPress={onCampaignBannerPress}
    />
  );
};
