import {useNavigation} from '@react-navigation/native';
import {View} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import {MAIN_PATHS} from '../../common/routeNames';
import type {BookingDetailDTO} from '../../content/pages/bookingDetail';
import {goTo} from '../../core/navigation/goTo';
import {useOpenSite} from '../../core/navigation/useOpenSite';
import {useAppSelector} from '../../core/store/hooks';
import {NavigatorCardItemWrapper} from '../../ui/components/NavigatorCardItemWrapper';
import {NavigatorCardItem} from '../../ui/controls/buttons/NavigatorCardItem';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {Text} from '../../ui/controls/texts/Text';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {makeStyles} from './BookingDetail.styles';
import {getEditBookingURL, getResellTicketURL} from './bookingLinks';

type Props = {bookingReference?: string; texts: BookingDetailDTO};

/** What the web site does with a booking. */
export const ManageTripSection = ({bookingReference, texts}: Props) => {
  const styles = useStyles(makeStyles);
  const navigation = useNavigation();
  const openSite = useOpenSite();
  const languageCode = useAppSelector(({localization}) => localization.locale.data.languageCode);
  const isResaleOn = useAppSelector(({remoteConfig}) => remoteConfig.data.fairlyneEnabled);
  const {mainSection, changeBookingSection, resellTicketSection} = texts;

  const changeBooking = () =>
    openSite({
      url: getEditBookingURL(bookingReference, languageCode),
      title: changeBookingSection.title,
    });
  const resellTicket = () =>
    goTo(navigation, MAIN_PATHS.WEB_VIEW, {
      url: getResellTicketURL(languageCode),
      title: resellTicketSection.title,
    });

  return (
    <View style={styles.card}>
      <Text
        text={mainSection.manageYourTripSectionTitle}
        accessibilityRole={AccessibilityRoles.HEADER}
        presetV2={TypographyPresetsEnum.BodyLBold}
      />
      <NavigatorCardItemWrapper>
        <NavigatorCardItem
          title={changeBookingSection.title}
          desc={changeBookingSection.description}
          icon={IconsCatalog.ManageBooking}
          onPress={changeBooking}
        />
        {isResaleOn && (
          <NavigatorCardItem
            title={resellTicketSection.title}
            desc={resellTicketSection.description}
            icon={IconsCatalog.ChangeBooking}
            onPress={resellTicket}
          />
        )}
      </NavigatorCardItemWrapper>
    </View>
  );
};
