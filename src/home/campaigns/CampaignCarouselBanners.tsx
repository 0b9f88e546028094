import type {HomepageDTO} from '../../content/pages/homepage';
import {useTexts} from '../../content/pages/useTexts';
import {useAppSelector} from '../../core/store/hooks';
import {CarouselWrapper} from '../../ui/components/carousel/CarouselWrapper';
import {CampaignBanner} from './CampaignBanner';

type Props = {
  data: Pick<HomepageDTO, 'banners' | 'accessibility'>;
  title: string;
  disclaimer: string;
  handleNavigateToWebView: (url: string, title: string) => void;
  pagePaddingStart: number;
  pagePaddingEnd: number;
};

/** Where the airline would like to take people, each with the lowest fare as soon as that is known. */
export const CampaignCarouselBanners = ({
  data: {banners, accessibility},
  handleNavigateToWebView,
  ...others
}: Props) => {
  const generalLabels = useTexts('generalLabels').data;
  const bannerIDToLowestFare = useAppSelector(({campaign}) => campaign.data.bannerIDToLowestFare);
  return (
    <CarouselWrapper
      {...others}
      items={banners}
      shouldShowPaddingTop
      accessibility={{...accessibility, generalLabels}}
    >
      {banners.map(banner => (
        <CampaignBanner
          key={banner.id}
          banner={banner}
          lowestFare={bannerIDToLowestFare[banner.id]}
          handleNavigateToWebView={handleNavigateToWebView}
        />
      ))}
    </CarouselWrapper>
  );
};
