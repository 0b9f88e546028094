/*
 * Lists the entries of the legend in two columns, each with a small sample seat, the name of its
 * type and, where there is one, its range of prices. Names come from the texts of the seat groups
 * and prices from the legend entry itself. Each entry is one element for a screen reader, which is
 * why the texts inside are not accessible by themselves.
 */
import {StyleSheet, View} from 'react-native';
import type {SeatLegendDTO} from '../../shopping/shoppingSlice';
import {AccessibleView} from '../../ui/controls/speech/AccessibleView';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {getPriceRange, getSeatTypeName, type SeatGroups} from './describeSeat';
import {SingleSeat} from './SingleSeat';
import {SeatSize} from './seatMapConfig';

/**
 * The type of an entry serves as its React key, so a type may stand in the legend once.
 */
type Props = {seatGroupsData: SeatGroups; legend: readonly SeatLegendDTO[]};

/** What the colours mean, and what each kind of seat costs: two to a row. */
export const SeatInfoSection = ({seatGroupsData, legend}: Props) => {
  const styles = useStyles(makeStyles);
  const {secondary} = useThemeV2().theme.semanticColors.text.neutral;
  return (
    <View style={styles.legend}>
      {legend.map(entry => {
        const name = getSeatTypeName(seatGroupsData, entry.type);
        // An empty string means that there is no price to show: it drops out of the spoken label,
        // which is then the name without a trailing comma, and its line is not drawn.
        const priceRange = getPriceRange(entry);
        return (
          <AccessibleView
            key={entry.type}
            testID="seat-info-container"
            accessibilityLabel={[name, priceRange].filter(Boolean).join(', ')}
            style={styles.entry}
          >
            <SingleSeat testID="seat-info-seat" type={entry.type} size={SeatSize.LEGEND} />
            <View style={styles.texts}>
              <Text
                accessible={false}
                testID="seat-info-seat-type-name"
                text={name}
                presetV2={TypographyPresetsEnum.BodyXSBold}
                color={secondary}
              />
              {priceRange !== '' && (
                <Text
                  accessible={false}
                  testID="seat-info-price-range"
                  text={priceRange}
                  presetV2={TypographyPresetsEnum.BodyXSRegular}
                  color={secondary}
                />
              )}
            </View>
          </AccessibleView>
        );
      })}
    </View>
  );
};

/**
 * Two entries of 50% fill a row exactly. That is why there is a gap between rows but none between
 * columns: any width added there would push the second entry onto the next row.
 */
const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    legend: {flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing[SpacingPresetsEnum.SP2]},
    entry: {
      width: '50%',
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing[SpacingPresetsEnum.SP3],
    },
    texts: {flexShrink: 1},
  });
