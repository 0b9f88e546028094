/*
 * Draws the cabin as a scrolling column: nose, front exit, the pieces computed from the seat map,
 * and the rear exit. Pieces are rows of seats, empty stretches or exits, and each goes to the
 * component that draws it. The choices of the booking are split by row, so that the memoised rows
 * they do not touch can be skipped. Beside the drawing, the seats that can be pressed form a grid
 * for moving with the keyboard, and the reached seat is handed down to its row.
 */
import {type ReactElement, useDeferredValue, useMemo} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {SeatTypeEnum} from '../../common/seatTypes';
import {pageGrid} from '../../platform/pageGrid';
import type {SeatDTO, SeatMapDTO, SelectedSeatWithPassengerDTO} from '../../shopping/shoppingSlice';
import {type CabinPiece, getCabinPieces, getRowNumber} from './cabin';
import {getAlreadyAssignedPassengerForSeat, getSeatType, type SeatGroups} from './describeSeat';
import {EmergencyExitRow} from './EmergencyExitRow';
import {PlaneRow} from './PlaneRow';
import {SeatRow} from './SeatRow';
import {planeConfig} from './seatMapConfig';
import {useReachedSeat} from './useReachedSeat';

const NOSE_HEIGHT = 8;
const GAP_HEIGHT = 16;
/** So many pieces fill the largest phone. The others follow at once, and nobody waits for them. */
const FIRST_PIECES = 14;

/**
 * One shared array, because SeatRow is memoised: a new empty array at each render would count as a
 * changed prop and draw the row again.
 */
const NOBODY: readonly SelectedSeatWithPassengerDTO[] = [];

const getEntriesOfRow = (entries: readonly SelectedSeatWithPassengerDTO[], rowNumber: string) => {
  // getRowNumber takes the seats of a row, hence the list of one. Passengers without a seat belong
  // to no row and are left out.
  const found = entries.filter(
    ({assignedSeat}) => assignedSeat && getRowNumber([assignedSeat]) === rowNumber,
  );
  // A row without anybody has nothing new to draw.
  return found.length > 0 ? found : NOBODY;
};

/**
 * Places without a seat, such as an aisle, vanish through the empty list, and so do whole pieces
 * that are not rows.
 */
const getSeats = (piece: CabinPiece) =>
  piece.kind === 'row' ? piece.places.flatMap(({seat}) => seat ?? []) : [];

type Props = {
  planeBodyMargin: number;
  seatGroups: SeatGroups;
  flightId: string;
  seatMap: SeatMapDTO;
  /** Keeps its identity, or each press would draw all seats anew. */
  onSeatPress: (seat: SeatDTO) => void;
  emergencyExitRowText: string;
  /** Above the cabin. Of the two the second stays in sight. */
  heads?: readonly [ReactElement, ReactElement];
};

/** The cabin, seen from above. */
export const SeatMap = ({
  planeBodyMargin,
  seatGroups,
  flightId,
  seatMap,
  onSeatPress,
  emergencyExitRowText,
  heads,
}: Props) => {
  // Entries change with each choice, whereas the pieces are built anew only for another
  // yCoordinateToSeatRowMap. So each row keeps its piece, and memo can compare it by identity.
  const {selectedSeatsWithPassengers: entries, yCoordinateToSeatRowMap} = seatMap;
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever takes a seat leaves the cabin as it is.
  const pieces = useMemo(() => getCabinPieces(seatMap), [yCoordinateToSeatRowMap]);
  // False in the first render and true in the one React schedules right after it, so the first
  // pieces appear before the rest is drawn.
  const isWhole = useDeferredValue(true, false);

  const {reachedSeat, reachedCell, moveWith} = useReachedSeat(
    useMemo(() => {
      // SingleSeat asks the same before it draws something to press, so the grid holds the seats
      // that are really drawn as buttons.
      const isPressable = (seat: SeatDTO) =>
        getSeatType(seat, getAlreadyAssignedPassengerForSeat(seat, entries, flightId)) !==
        SeatTypeEnum.DISABLED;
      // Rows without a seat to press are dropped, so moving up or down does not land in an empty
      // one.
      return pieces.map(piece => getSeats(piece).filter(isPressable)).filter(({length}) => length > 0);
    }, [pieces, entries, flightId]),
  );

  const drawExit = (rowHeight: number, isWing = false) => (
    <PlaneRow planeBodyMargin={planeBodyMargin} rowHeight={rowHeight} isWing={isWing}>
      <EmergencyExitRow exitText={emergencyExitRowText} />
    </PlaneRow>
  );
  // The index will do as key, since the order of the pieces is fixed for as long as the list
  // itself stays the same.
  const drawPiece = (piece: CabinPiece, index: number) => {
    const {isWing} = piece;
    if (piece.kind === 'exit')
      return <View key={index}>{drawExit(planeConfig.wingEmergencyExitHeight, isWing)}</View>;
    if (piece.kind === 'empty')
      return (
        <PlaneRow
          key={index}
          planeBodyMargin={planeBodyMargin}
          rowHeight={planeConfig.planeEmptyRowHeight}
          isWing={isWing}
        />
      );
    // Rows other than the reached one get the same empty string each time, so moving the keyboard
    // does not change this prop for them.
    const isReached = getSeats(piece).some(({reference}) => reference === reachedSeat);
    return (
      <SeatRow
        key={index}
        planeBodyMargin={planeBodyMargin}
        seatGroups={seatGroups}
        flightId={flightId}
        row={piece}
        selectedSeatsWithPassengers={getEntriesOfRow(entries, piece.rowNumber)}
        onSeatPress={onSeatPress}
        reachedSeat={isReached && reachedSeat ? reachedSeat : ''}
        reachedCell={reachedCell}
      />
    );
  };

  // The sticky index counts the children of the ScrollView: 1 is the second head. Anything put
  // before the heads would make the wrong one stay.
  return (
    <ScrollView tabIndex={-1} stickyHeaderIndices={heads && [1]} style={styles.area}>
      {heads?.[0]}
      {heads?.[1]}
      {pieces.length > 0 && (
        <View {...pageGrid.keys(moveWith)}>
          <PlaneRow planeBodyMargin={planeBodyMargin} rowHeight={NOSE_HEIGHT} />
          {drawExit(planeConfig.frontAndBackEmergencyExitHeight)}
          <PlaneRow planeBodyMargin={planeBodyMargin} rowHeight={GAP_HEIGHT} />
          {(isWhole ? pieces : pieces.slice(0, FIRST_PIECES)).map(drawPiece)}
          <PlaneRow planeBodyMargin={planeBodyMargin} rowHeight={GAP_HEIGHT} />
          {drawExit(planeConfig.frontAndBackEmergencyExitHeight)}
          <PlaneRow planeBodyMargin={planeBodyMargin} rowHeight={GAP_HEIGHT} />
        </View>
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({area: {flex: 1}});
