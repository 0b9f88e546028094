import {type ColorValue, StyleSheet, View} from 'react-native';
import {reportPress} from '../analytics/reportPress';
import {COMPONENT_ID} from '../common/componentIds';
import {EMPTY_STRING, MIDDLE_DASH} from '../common/general';
import {IconsCatalog} from '../common/IconsCatalog';
import {Badge} from '../ui/components/Badge';
import {makeTripsLayout} from '../ui/components/layout/tripsLayout';
import {Touchable} from '../ui/controls/buttons/Touchable';
import {Icon} from '../ui/controls/pictures/Icon';
import {Image} from '../ui/controls/pictures/Image';
import {InfoTextBadge} from '../ui/controls/texts/InfoTextBadge';
import {Text} from '../ui/controls/texts/Text';
import {InfoTextBadgeSize, InfoTextBadgeType} from '../ui/controls/texts/useInfoTextBadge';
import type {Theme} from '../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles, useThemeV2} from '../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../ui/theme/typography';

export const testIDs = {
  container: 'trip-card',
  touchableArea: 'trip-card-touchable-area',
  badgeText: 'trip-card-badge-text',
  date: 'trip-card-date',
  departure: 'trip-card-departure',
  destination: 'trip-card-destination',
  canceledIcon: 'trip-card-canceled-icon',
  secondaryContainer: 'trip-card-secondary-container',
  imageFailsafeIcon: 'trip-card-image-failsafe-icon',
};

type Props = {
  /** The day of travel, as seen from today. */
  badgeText?: string;
  badgeBackgroundColor?: ColorValue;
  badgeTextColor: ColorValue;
  dateRange: string;
  departure: string;
  destination: string;
  /** Dimmed, as trips of the past are. */
  isCanceled: boolean;
  onPress: () => void;
  imageUrl: string;
  freeChangeBadgeText?: string;
};

const TripCard = ({
  badgeText = EMPTY_STRING,
  badgeBackgroundColor,
  badgeTextColor,
  dateRange,
  departure,
  destination,
  isCanceled,
  onPress,
  imageUrl,
  freeChangeBadgeText = EMPTY_STRING,
}: Props) => {
  const layout = useStyles(makeTripsLayout);
  const styles = useStyles(makeStyles);
  const {text, surface} = useThemeV2().theme.semanticColors;

  const press = () => {
    onPress();
    reportPress([departure, destination].join(MIDDLE_DASH), COMPONENT_ID.myTrips.TRIP_CARD);
  };

  return (
    <View testID={testIDs.container} style={[layout.card, styles.card]}>
      <Touchable testID={testIDs.touchableArea} activeOpacity={0.9} onPress={press}>
        {badgeText !== EMPTY_STRING && (
          <View style={styles.badge}>
            <Badge
              testID={testIDs.badgeText}
              text={badgeText}
              textColor={badgeTextColor}
              extraStyles={{backgroundColor: badgeBackgroundColor ?? surface.neutral.secondary}}
            />
          </View>
        )}
        <Image
          {...layout.image}
          url={imageUrl}
          accessible={false}
          resizeMode="cover"
          style={isCanceled && styles.dimmed}
        />
        <View style={layout.cardBody}>
          <View testID={testIDs.date} style={layout.cardDates}>
            <Icon name={IconsCatalog.Calendar} {...layout.dateIcon} />
            <Text text={dateRange} presetV2={TypographyPresetsEnum.BodySBold} color={text.neutral.tertiary} />
          </View>
          <View style={layout.cardRoute}>
            <View style={[layout.cardAirports, styles.airports]}>
              <Text
                text={departure}
                testID={testIDs.departure}
                presetV2={TypographyPresetsEnum.BodySBold}
                color={text.neutral.secondary}
              />
              <Text
                text={destination}
                testID={testIDs.destination}
                presetV2={TypographyPresetsEnum.BodyLBold}
              />
            </View>
            {!isCanceled && (
              <Icon name={IconsCatalog.ChevronSmallRight} testID={testIDs.canceledIcon} {...layout.chevron} />
            )}
          </View>
          {freeChangeBadgeText !== EMPTY_STRING && (
            <View style={styles.freeChange}>
              <InfoTextBadge
                type={InfoTextBadgeType.SUCCESS}
                size={InfoTextBadgeSize.M}
                iconName={IconsCatalog.CheckmarkCircular}
                text={freeChangeBadgeText}
              />
            </View>
          )}
        </View>
      </Touchable>
    </View>
  );
};

const makeStyles = ({spacing, semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    card: {borderColor: border.neutral.secondary, backgroundColor: surface.neutral.primary},
    badge: {
      position: 'absolute',
      zIndex: 1,
      top: spacing[SpacingPresetsEnum.SP4],
      left: spacing[SpacingPresetsEnum.SP4],
    },
    dimmed: {opacity: 0.5},
    airports: {flexShrink: 1},
    freeChange: {flexDirection: 'row'},
  });

export default TripCard;
