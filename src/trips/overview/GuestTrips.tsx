import type {ReactElement} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import type {BookingOverviewDTO} from '../../content/pages/bookingOverview';
import InfoSectionWrapperWithDisruptionBanners from '../../ui/components/messages/InfoSectionWrapperWithDisruptionBanners';
import {StateBannerTemplates} from '../../ui/components/messages/StateBannerTemplates';
import {ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import type {TripDTO} from '../shared/convertMyTrips';
import {useManageBooking} from '../shared/useManageBooking';
import {TripItem} from './TripItem';
import {getTripKey} from './tripSections';

type Props = {
  /** Of the booking that was looked up last; none without such a booking. */
  trips?: readonly TripDTO[];
  isPast: boolean;
  /** Set when that booking did not load. */
  retry?: () => void;
  /** Says that the airline no longer knows that booking. */
  lostBooking?: string;
  texts: BookingOverviewDTO;
  news: ReactElement | null;
  logIn: () => void;
  findBooking: () => void;
};

/** What somebody without an account sees: never a trip of the past. */
export const GuestTrips = ({trips, isPast, retry, lostBooking, texts, news, logIn, findBooking}: Props) => {
  const styles = useStyles(makeStyles);
  const {getBadgeText} = useManageBooking();
  const roads = {onPressFirstButton: logIn, onPressSecondButton: findBooking};

  if (!retry && !isPast && trips && trips.length > 0)
    return (
      <ScrollView>
        {news}
        <View style={styles.content}>
          <Text text={texts.lastSearchedFlight.details} presetV2={TypographyPresetsEnum.BodyLBold} />
          {trips.map(trip => (
            <TripItem
              key={getTripKey(trip)}
              trip={trip}
              texts={texts}
              badgeText={getBadgeText(trip, texts.dateNotations)}
            />
          ))}
          <StateBannerTemplates.Information
            {...texts.searchMoreFlightsStateBanner}
            {...roads}
            isLogoutUserTripExists
            firstButton={{type: ButtonTypesEnum.Secondary}}
            secondButton={{type: ButtonTypesEnum.Tertiary}}
          />
        </View>
      </ScrollView>
    );

  const getBanner = () => {
    if (retry)
      return (
        <StateBannerTemplates.PrimaryError {...texts.failedToLoadStateBanner} onPressFirstButton={retry} />
      );
    if (trips && !isPast)
      return <StateBannerTemplates.Information {...texts.searchMoreFlightsStateBanner} {...roads} />;
    return (
      <StateBannerTemplates.Information
        {...texts.logInStateBanner}
        {...(lostBooking && !isPast && {title: lostBooking})}
        onPressFirstButton={logIn}
        // What it finds is never among the trips of the past.
        onPressSecondButton={isPast ? undefined : findBooking}
      />
    );
  };
  return (
    <InfoSectionWrapperWithDisruptionBanners generalNewsItems={texts.generalNewsItems}>
      {getBanner()}
    </InfoSectionWrapperWithDisruptionBanners>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    content: {
      gap: spacing[SpacingPresetsEnum.SP4],
      paddingTop: spacing[SpacingPresetsEnum.SP4],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
  });
