/*
 * Draws the band of column letters for the cabin. It walks through the same kind of places as a
 * row of seats does, with fixed widths for letters and the rest of the width for aisles. The
 * margin of the plane's body comes in from outside and has to be the one the cabin is drawn with,
 * or the letters drift away from their seats.
 */
import {StyleSheet, View} from 'react-native';
import type {SeatMapDTO} from '../../shopping/shoppingSlice';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {getPlaces} from './cabin';
import {planeConfig, seatLetterConfig} from './seatMapConfig';

type Props = {planeBodyMargin: number; seatMap: SeatMapDTO};

/** The heads of the columns. A screen reader hears the letter with each seat. */
export const SeatLetters = ({planeBodyMargin, seatMap}: Props) => {
  const styles = useStyles(makeStyles);
  const {tertiary} = useThemeV2().theme.semanticColors.text.neutral;
  const {paddingHorizontalContainer, seatLetterGap, seatLetterHeight, seatLetterWidth} = seatLetterConfig;
  // How much narrower the margin is than the configured one. The padding gives up twice that on
  // either side: 5 lost makes the padding 10 smaller.
  const lostMargin = planeConfig.planeBodyMargin - planeBodyMargin;
  return (
    <View
      testID="seat-letter-row"
      style={[
        styles.band,
        {height: seatLetterHeight, paddingHorizontal: paddingHorizontalContainer - 2 * lostMargin},
      ]}
    >
      {getPlaces(seatMap).map(({x, letter, gaps}) => (
        <View
          key={x}
          testID={`seatLetter_${x}`}
          style={[{marginLeft: gaps * seatLetterGap}, letter ? {width: seatLetterWidth} : styles.aisle]}
        >
          <Text
            accessible={false}
            text={letter}
            presetV2={TypographyPresetsEnum.BodySBold}
            color={tertiary}
            extraStyle={styles.letter}
          />
        </View>
      ))}
    </View>
  );
};

/**
 * An aisle has no letter and no width of its own; flex lets it take up what the letters leave
 * over.
 */
const makeStyles = ({semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    band: {
      flexDirection: 'row',
      alignItems: 'center',
      backgroundColor: surface.neutral.secondary,
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: border.neutral.secondary,
    },
    aisle: {flex: 1},
    letter: {textAlign: 'center'},
  });
