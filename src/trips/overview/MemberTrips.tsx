import type {ReactElement} from 'react';
import type {BookingOverviewDTO} from '../../content/pages/bookingOverview';
import InfoSectionWrapperWithDisruptionBanners from '../../ui/components/messages/InfoSectionWrapperWithDisruptionBanners';
import {StateBannerTemplates} from '../../ui/components/messages/StateBannerTemplates';
import {ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import type {MyTripsDTO} from '../shared/convertMyTrips';
import {TripSectionList} from './TripSectionList';

type Props = {
  trips: MyTripsDTO;
  isPast: boolean;
  texts: BookingOverviewDTO;
  news: ReactElement | null;
  findBooking: () => void;
};

/** What somebody with an account sees. */
export const MemberTrips = ({trips, isPast, texts, news, findBooking}: Props) => {
  const shown = isPast ? trips.pastTrips : trips.upcomingTrips;
  if (shown.length === 0)
    return (
      <InfoSectionWrapperWithDisruptionBanners generalNewsItems={texts.generalNewsItems}>
        <StateBannerTemplates.Information
          {...(isPast ? texts.noPastTripsStateBanner : texts.noUpcomingTripsStateBanner)}
          onPressFirstButton={findBooking}
        />
      </InfoSectionWrapperWithDisruptionBanners>
    );
  return (
    <TripSectionList
      // Each list begins at its top.
      key={String(isPast)}
      {...(isPast ? {pastTrips: shown} : {upcomingTrips: shown})}
      texts={texts}
      news={news}
      footer={
        !isPast && (
          <StateBannerTemplates.Information
            {...texts.missingBookingStateBanner}
            secondButton={{type: ButtonTypesEnum.Secondary}}
            onPressSecondButton={findBooking}
          />
        )
      }
    />
  );
};
