/*
 * Draws one card: dates and passengers above, the two airports with an icon between them, a search
 * button, a picture and a cross in the corner. It keeps no state and formats no dates; the texts
 * come ready from the parent, and both presses go back to it. The width of the card is only used
 * to work out how much of the line each airport may take, which useRecentlySearchedFlight does
 * from both names together.
 */
import {StyleSheet, View} from 'react-native';
import {getTestIDsWithPrefix} from '../../common/general';
import {IconsCatalog} from '../../common/IconsCatalog';
import {Button} from '../../ui/controls/buttons/Button';
import {reach} from '../../ui/controls/buttons/reach';
import {Touchable} from '../../ui/controls/buttons/Touchable';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import {Icon} from '../../ui/controls/pictures/Icon';
import {Image} from '../../ui/controls/pictures/Image';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {HomePageNextBestActionBookingMetaInfos} from './shared/HomePageNextBestActionBookingMetaInfos';
import {IMAGE_WIDTH, useRecentlySearchedFlight} from './useRecentlySearchedFlight';

const testIDs = getTestIDsWithPrefix('recently-searched-flight', {
  container: 'container',
  departure: 'departure-airport',
  arrival: 'arrival-airport',
  searchButton: 'search-button',
  deleteButton: 'delete-button',
});

type Props = {
  outboundFlightDate: string;
  /** Empty for one way. */
  inboundFlightDate: string;
  /**
   * Shown as it is and also used to make the spoken label, so it has to be the bare number as
   * text.
   */
  passengerCount: string;
  departureAirport: string;
  arrivalAirport: string;
  /**
   * May be empty when no picture is known for the route. The Image is rendered all the same with
   * its fixed size, so the texts keep their width.
   */
  imageUrl: string;
  buttonText: string;
  deleteText: string;
  /**
   * Of the whole card, picture and padding included: the rules for the names take these off
   * themselves. Passing a width that is already reduced would take them off twice.
   */
  componentWidth: number;
  onPress: () => void;
  /**
   * Only tells the parent. The card stays until the parent no longer renders it.
   */
  onDeletePressed: () => void;
};

/** A search of before: it can be made again, or thrown away. */
export const RecentlySearchedFlight = ({
  outboundFlightDate,
  inboundFlightDate,
  passengerCount,
  departureAirport,
  arrivalAirport,
  imageUrl,
  buttonText,
  deleteText,
  componentWidth,
  onPress,
  onDeletePressed,
}: Props) => {
  const styles = useStyles(makeStyles);
  // Called once for each airport with the names swapped, because the room of one depends on the
  // length of the other. On a card of 327, 'AMS' gets 48 and a long name beside it gets 151.
  const {calculateTextContainerMaxWidth} = useRecentlySearchedFlight();
  // For the accessibility labels alone. Several cards carry the same button text and the same
  // cross; with the route added, as in 'Search, Amsterdam – Faro', a screen reader can tell them
  // apart.
  const route = [departureAirport, arrivalAirport].join(' – ');
  return (
    <View testID={testIDs.container} style={styles.card}>
      <View style={styles.texts}>
        <HomePageNextBestActionBookingMetaInfos
          outboundFlightDate={outboundFlightDate}
          inboundFlightDate={inboundFlightDate}
          passengerCount={passengerCount}
        />
        <View style={styles.route}>
          <Text
            text={departureAirport}
            testID={testIDs.departure}
            numberOfLines={1}
            presetV2={TypographyPresetsEnum.BodySBold}
            extraStyle={{
              maxWidth: calculateTextContainerMaxWidth(departureAirport, arrivalAirport, componentWidth),
            }}
          />
          <Icon
            name={inboundFlightDate ? IconsCatalog.SwapHorizontal : IconsCatalog.ArrowRight}
            width={16}
            height={16}
          />
          <Text
            text={arrivalAirport}
            testID={testIDs.arrival}
            numberOfLines={1}
            presetV2={TypographyPresetsEnum.BodySBold}
            extraStyle={{
              maxWidth: calculateTextContainerMaxWidth(arrivalAirport, departureAirport, componentWidth),
            }}
          />
        </View>
        <View style={styles.button}>
          <Button
            testID={testIDs.searchButton}
            type={ButtonTypesEnum.Secondary}
            size={ButtonSizesEnum.Small}
            label={buttonText}
            accessibilityLabel={`${buttonText}, ${route}`}
            onPress={onPress}
          />
        </View>
      </View>
      <Image
        url={imageUrl}
        accessible={false}
        width={IMAGE_WIDTH}
        height={96}
        resizeMode="cover"
        style={styles.image}
      />
      <Touchable
        testID={testIDs.deleteButton}
        accessibilityLabel={`${deleteText}, ${route}`}
        onPress={onDeletePressed}
        style={[styles.delete, reach(8)]}
      >
        <Icon name={IconsCatalog.Cross} width={16} height={16} />
      </Touchable>
    </View>
  );
};

/**
 * The texts take what the picture of fixed width leaves over. The row around the button keeps it
 * as wide as its label, where a column would stretch it. The cross is positioned absolutely, so it
 * takes no room in the row and ignores the padding of the card; being the last child, it is drawn
 * above the picture.
 */
const makeStyles = ({spacing, radius, semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing[SpacingPresetsEnum.SP3],
      padding: spacing[SpacingPresetsEnum.SP4],
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.R4],
      borderColor: border.neutral.secondary,
      backgroundColor: surface.neutral.primary,
    },
    texts: {flex: 1, gap: spacing[SpacingPresetsEnum.SP2]},
    route: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP1]},
    button: {flexDirection: 'row'},
    image: {borderRadius: radius[RadiusPresetsEnum.R3]},
    delete: {
      position: 'absolute',
      top: 0,
      right: 0,
      width: 32,
      height: 32,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: radius[RadiusPresetsEnum.Full],
      backgroundColor: surface.neutral.primary,
    },
  });
