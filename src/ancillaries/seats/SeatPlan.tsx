/*
 * Puts the legend, the column letters and the cabin of one flight together. Depending on the
 * height of the window, legend and letters either stand fixed above the cabin or are handed to it
 * as heads that scroll along. The margin of the plane's body is worked out once from the width and
 * given to letters and cabin alike, so that their columns agree.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import type {BookingDetailDTO} from '../../content/pages/bookingDetail';
import type {SeatDTO, SeatMapDTO} from '../../shopping/shoppingSlice';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {SeatInfoSection} from './SeatInfoSection';
import {SeatLetters} from './SeatLetters';
import {SeatMap} from './SeatMap';
import {getPlaneBodyMargin} from './seatMapConfig';

/** In lower windows it scrolls away with the cabin, of which three rows would be in sight. */
const LEAST_HEIGHT_FOR_LEGEND = 660;

type Props = {
  texts: BookingDetailDTO['seatSection']['addSeatPage'];
  flightId: string;
  seatMap: SeatMapDTO;
  onSeatPress: (seat: SeatDTO) => void;
};

/** The cabin of a flight, below what its colours and columns mean. */
export const SeatPlan = ({texts, flightId, seatMap, onSeatPress}: Props) => {
  const styles = useStyles(makeStyles);
  const {width, height} = useWindowDimensions();
  const planeBodyMargin = getPlaneBodyMargin(width);
  // The keys are needed because legend and letters are rendered as an array when they are fixed.
  const legend = (
    <View key="legend" style={styles.legend}>
      <SeatInfoSection seatGroupsData={texts.seatGroups} legend={seatMap.legend} />
    </View>
  );
  const letters = (
    <View key="letters">
      <SeatLetters planeBodyMargin={planeBodyMargin} seatMap={seatMap} />
    </View>
  );
  // A height of 660 still keeps them fixed; at 659 they go into the cabin, where the letters
  // stick.
  const isLegendFixed = height >= LEAST_HEIGHT_FOR_LEGEND;
  // The flight as key gives each flight a new SeatMap, so the scroll position and the reached seat
  // of one do not carry over to the next. Turning the phone keeps the key, and with it that state.
  return (
    <>
      {isLegendFixed && [legend, letters]}
      <SeatMap
        key={flightId}
        planeBodyMargin={planeBodyMargin}
        seatGroups={texts.seatGroups}
        flightId={flightId}
        seatMap={seatMap}
        onSeatPress={onSeatPress}
        emergencyExitRowText={texts.seatMap.exit}
        heads={isLegendFixed ? undefined : [legend, letters]}
      />
    </>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    legend: {
      paddingVertical: spacing[SpacingPresetsEnum.SP4],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
  });
