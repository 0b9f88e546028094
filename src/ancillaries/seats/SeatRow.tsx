/*
 * Draws one row of the cabin from its list of places: a seat, a blank where a seat is lacking, or
 * the aisle with the row number. It finds out which passenger of the booking has each seat and
 * passes that on, and the seat works out its own type, price and spoken label. Row and seat are
 * both memoised, so a choice or a step of the keyboard should reach them through as few changed
 * props as possible; the handlers and lists from above have to keep their identity for that.
 */
import {memo, type Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {COMMA_SEPARATOR_WITH_SPACE, getFullName} from '../../common/general';
import {LANGUAGE} from '../../common/localeTags';
import {SeatStatusEnum} from '../../common/seatTypes';
import {pageGrid} from '../../platform/pageGrid';
import type {PassengerDTO, SeatDTO, SelectedSeatWithPassengerDTO} from '../../shopping/shoppingSlice';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {AccessibleView} from '../../ui/controls/speech/AccessibleView';
import {useInSpokenLanguage} from '../../ui/controls/speech/useInSpokenLanguage';
import {Text} from '../../ui/controls/texts/Text';
import {useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import type {RowPiece} from './cabin';
import {
  getAlreadyAssignedPassengerForSeat,
  getSeatPrice,
  getSeatType,
  getSeatTypeName,
  type SeatGroups,
} from './describeSeat';
import {PlaneRow} from './PlaneRow';
import {SingleSeat} from './SingleSeat';
import {SeatSize, seatConfig} from './seatMapConfig';

/** Said at the head of each row, so that a screen reader can go from one free seat to the next by headings. */
const FREE_SEATS = {
  [LANGUAGE.EN]: (row: string, count: number) => `Row ${row}, ${count} free`,
  [LANGUAGE.NL]: (row: string, count: number) => `Rij ${row}, ${count} vrij`,
  // The adjective takes an s from two on: "Rang 12, 1 libre", but "Rang 12, 3 libres".
  [LANGUAGE.FR]: (row: string, count: number) => `Rang ${row}, ${count} libre${count > 1 ? 's' : ''}`,
};

/**
 * The passenger is absent when nobody of the booking has the seat, which then shows its price
 * instead of initials.
 */
type SeatProps = Pick<Props, 'seatGroups' | 'onSeatPress'> & {
  seat: SeatDTO;
  passenger?: PassengerDTO;
  isReached: boolean;
  ref?: Ref<View>;
};

/**
 * Memoised apart from the row: when one passenger moves within it, the seats whose passenger and
 * reached state stay the same need no drawing.
 */
const Seat = memo(({seatGroups, seat, passenger, isReached, onSeatPress, ref}: SeatProps) => {
  // The passenger counts here too, so the same seat can have another type once somebody of the
  // booking has it.
  const type = getSeatType(seat, passenger);
  const price = getSeatPrice(seat);
  // Takes the place of the price in the spoken label: designator and type are followed by the name
  // if the seat is held, otherwise by the price. Empty parts are filtered out, so no stray comma
  // is heard.
  const holder = passenger && getFullName(passenger);
  return (
    <SingleSeat
      ref={ref}
      testID={`seat-row-seat-${seat.position.x}`}
      accessibilityLabel={[seat.designator, getSeatTypeName(seatGroups, type), holder ?? price]
        .filter(Boolean)
        .join(COMMA_SEPARATOR_WITH_SPACE)}
      type={type}
      size={SeatSize.PLANE}
      text={price}
      assignedPassenger={passenger}
      onPress={() => onSeatPress(seat)}
      {...pageGrid.button(isReached)}
    />
  );
});

type Props = {
  planeBodyMargin: number;
  seatGroups: SeatGroups;
  flightId: string;
  row: RowPiece;
  /** Who of the booking sits in this row. */
  selectedSeatsWithPassengers: readonly SelectedSeatWithPassengerDTO[];
  onSeatPress: (seat: SeatDTO) => void;
  /** Where the keyboard is, or comes in. Empty in all rows but one. */
  reachedSeat: string;
  reachedCell: Ref<View>;
};

/**
 * The props are compared one by one by identity, so a parent that builds a new piece, list or
 * handler at each render undoes the memo.
 */
export const SeatRow = memo(
  ({
    planeBodyMargin,
    seatGroups,
    flightId,
    row: {places, rowNumber, isWing, isWingStart},
    selectedSeatsWithPassengers,
    onSeatPress,
    reachedSeat,
    reachedCell,
  }: Props) => {
    const {tertiary} = useThemeV2().theme.semanticColors.text.neutral;
    const describeRow = useInSpokenLanguage(FREE_SEATS);
    const {seatGap, seatInPlaneWidth, seatInPlaneHeight} = seatConfig;
    // Goes by the status of the seats; places without a seat have none and do not count. At zero
    // the row gets no heading.
    const freeCount = places.filter(({seat}) => seat?.status === SeatStatusEnum.AVAILABLE).length;
    return (
      <PlaneRow
        planeBodyMargin={planeBodyMargin}
        rowHeight={seatInPlaneHeight}
        isWing={isWing}
        shouldUseTriangleAsWing={isWingStart}
      >
        <View testID="seat-row" style={styles.row}>
          {freeCount > 0 && (
            <AccessibleView
              accessibilityRole={AccessibilityRoles.HEADER}
              accessibilityLabel={describeRow(rowNumber, freeCount)}
              style={styles.heading}
            />
          )}
          {places.map(({x, gaps, letter, seat}) => {
            // The gap is multiplied, not fixed: a first place with 0 gaps sits flush with the
            // edge, and one with 2 stands two gaps away from its neighbour.
            const marginLeft = gaps * seatGap;
            if (seat) {
              // Just the reached seat gets the ref, so that reachedCell points at one view and is
              // not overwritten by the other seats.
              const isReached = seat.reference === reachedSeat;
              return (
                <View key={x} testID="seat-row-seat-container" style={{marginLeft}}>
                  <Seat
                    ref={isReached ? reachedCell : undefined}
                    seatGroups={seatGroups}
                    seat={seat}
                    passenger={getAlreadyAssignedPassengerForSeat(
                      seat,
                      selectedSeatsWithPassengers,
                      flightId,
                    )}
                    isReached={isReached}
                    onSeatPress={onSeatPress}
                  />
                </View>
              );
            }
            // A column that has a letter but no seat in this row keeps the width of a seat, or the
            // seats after it would slide out from under their letters. Without a letter it is the
            // aisle, which stretches over the remaining width.
            return letter ? (
              <View key={x} testID="seat-row-empty" style={{marginLeft, width: seatInPlaneWidth}} />
            ) : (
              <View key={x} testID="seat-row-corridor" style={[styles.aisle, {marginLeft}]}>
                <Text
                  accessible={false}
                  text={rowNumber}
                  presetV2={TypographyPresetsEnum.BodySRegular}
                  color={tertiary}
                />
              </View>
            );
          })}
        </View>
      </PlaneRow>
    );
  },
);

/**
 * The heading is positioned absolutely, so it takes no room and a row with free seats lines up
 * with one that has none.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  /** Seen by nobody, beside the first seat. */
  heading: {position: 'absolute', top: 0, bottom: 0, left: -4, width: 4},
  aisle: {flex: 1, alignItems: 'center'},
});
