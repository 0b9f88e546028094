import type {ReactElement, ReactNode} from 'react';
import {SectionList, StyleSheet, View} from 'react-native';
import type {BookingOverviewDTO} from '../../content/pages/bookingOverview';
import {useAppSelector} from '../../core/store/hooks';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import type {TripDTO} from '../shared/convertMyTrips';
import {useManageBooking} from '../shared/useManageBooking';
import {TripItem} from './TripItem';
import {getTripKey, getTripSections} from './tripSections';

type Props = {
  /** They come first. */
  pastTrips?: readonly TripDTO[];
  upcomingTrips?: readonly TripDTO[];
  texts: BookingOverviewDTO;
  /** Scrolls along, above the first month. */
  news?: ReactElement | null;
  footer?: ReactNode;
};

const NO_TRIPS: readonly TripDTO[] = [];

/** Trips by month. Only what is near the screen is drawn. */
export const TripSectionList = ({
  pastTrips = NO_TRIPS,
  upcomingTrips = NO_TRIPS,
  texts,
  news,
  footer,
}: Props) => {
  const styles = useStyles(makeStyles);
  const languageCode = useAppSelector(({localization}) => localization.locale.data.languageCode);
  const {getTitleFromItem, getBadgeText} = useManageBooking();
  // A month whose first trip is over is still one month.
  const sections = getTripSections([...pastTrips, ...upcomingTrips], trip =>
    getTitleFromItem(trip, languageCode),
  );
  return (
    <SectionList
      sections={sections}
      keyExtractor={getTripKey}
      ListHeaderComponent={news}
      ListFooterComponent={<View style={styles.footer}>{footer}</View>}
      renderSectionHeader={({section: {title}}) => (
        <Text
          text={title}
          testID="my-trips-date-title-logged-in"
          accessibilityRole={AccessibilityRoles.HEADER}
          presetV2={TypographyPresetsEnum.BodyLBold}
          extraStyle={styles.title}
        />
      )}
      renderItem={({item}) => (
        <View style={styles.item}>
          {pastTrips.includes(item) ? (
            <TripItem trip={item} isPast texts={texts} />
          ) : (
            <TripItem trip={item} texts={texts} badgeText={getBadgeText(item, texts.dateNotations)} />
          )}
        </View>
      )}
      stickySectionHeadersEnabled={false}
      initialNumToRender={3}
      maxToRenderPerBatch={1}
      windowSize={5}
    />
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    title: {
      // Months begin with a small letter in Dutch and French, titles don't.
      textTransform: 'capitalize',
      paddingTop: spacing[SpacingPresetsEnum.SP4],
      paddingBottom: spacing[SpacingPresetsEnum.SP4],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
    item: {
      paddingBottom: spacing[SpacingPresetsEnum.SP4],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
    footer: {paddingHorizontal: spacing[SpacingPresetsEnum.SP6]},
  });
