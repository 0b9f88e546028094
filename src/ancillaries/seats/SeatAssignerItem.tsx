/*
 * Draws one bordered row for a passenger: the seat held so far, the name, an infant's name if
 * there is one, and a button for what can be done with the pressed seat. getAction compares the
 * entry with the pressed seat and gives a label and flags, or nothing, and the component turns
 * these into the type and state of the button and the colour of the names. No state is kept here:
 * a press only tells the caller whether the seat is to be removed, and the caller makes the
 * change.
 */
import {StyleSheet, View} from 'react-native';
import {COMMA_SEPARATOR_WITH_SPACE, getFullName, LONG_DASH, SPACE} from '../../common/general';
import type {BookingDetailDTO} from '../../content/pages/bookingDetail';
import type {SelectedSeatWithPassengerDTO} from '../../shopping/shoppingSlice';
import {Button} from '../../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonStatesEnum, ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {getSeatType} from './describeSeat';
import {SingleSeat} from './SingleSeat';
import {SeatSize} from './seatMapConfig';

type Texts = BookingDetailDTO['seatSection']['addSeatPage']['seatSelector']['seatAssigner'];

type Props = {
  texts: Texts;
  /** The seat that was pressed. */
  seatReference: string;
  /**
   * Its seatReference decides the button, while its assignedSeat is what gets drawn, so both have
   * to speak of the same seat or the row contradicts itself.
   */
  entry: SelectedSeatWithPassengerDTO;
  /**
   * Gets true when the passenger already has the pressed seat, and false for a first choice or a
   * change.
   */
  onPress: (isRemove: boolean) => void;
};

/** What can be done for a passenger with the seat. Nothing for who may not choose and has none. */
const getAction = (
  {seatReference, isSeatSelectAllowed}: SelectedSeatWithPassengerDTO,
  pressedSeat: string,
  texts: Texts,
) => {
  // With 12A pressed, a passenger who may choose gets "remove" when holding 12A, "change" when
  // holding 14C and "select" when holding nothing.
  const hasPressedSeat = seatReference === pressedSeat;
  // Comes before the other cases, so that who may not choose gets none of their labels. Holding
  // another seat gives a disabled button; holding the pressed one, or none, gives no button at
  // all.
  if (!isSeatSelectAllowed)
    return seatReference && !hasPressedSeat ? {label: texts.assigned, isDisabled: true} : undefined;
  if (!seatReference) return {label: texts.selectSeat};
  return {label: hasPressedSeat ? texts.removeSeat : texts.changeSeat, isSecondary: true};
};

/** A passenger, and the seat that is theirs so far. */
export const SeatAssignerItem = ({texts, seatReference, entry, onPress}: Props) => {
  const styles = useStyles(makeStyles);
  const {tertiary} = useThemeV2().theme.semanticColors.text.neutral;
  const {assignedSeat, assignedPassenger} = entry;
  const action = getAction(entry, seatReference, texts);
  const name = assignedPassenger && getFullName(assignedPassenger);
  const infant = assignedPassenger?.infant;
  // Follows the disabled button alone: a passenger without any button keeps the normal colour of
  // the text.
  const color = action?.isDisabled ? tertiary : undefined;
  return (
    <View testID="seat-assigner-item-container" style={styles.row}>
      {assignedSeat && (
        <SingleSeat
          testID="seat-assigner-item-single-seat"
          type={getSeatType(assignedSeat, assignedPassenger)}
          size={SeatSize.PLANE}
          text={assignedSeat.designator}
          renderPassengerAssignedColors
        />
      )}
      <View style={styles.names}>
        <Text
          testID="seat-assigner-item-passenger-name"
          text={name}
          accessibilityLabel={
            assignedSeat && [name, assignedSeat.designator].join(COMMA_SEPARATOR_WITH_SPACE)
          }
          presetV2={TypographyPresetsEnum.BodyMBold}
          color={color}
        />
        {infant && (
          <Text
            testID="seat-assigner-item-infant-name"
            text={[getFullName(infant), LONG_DASH, texts.baby].join(SPACE)}
            presetV2={TypographyPresetsEnum.BodyMBold}
            color={color}
          />
        )}
      </View>
      {action && (
        <Button
          testID="seat-assigner-item-seat-select-button"
          type={action.isSecondary ? ButtonTypesEnum.Secondary : ButtonTypesEnum.Primary}
          size={ButtonSizesEnum.Small}
          state={action.isDisabled ? ButtonStatesEnum.Disabled : ButtonStatesEnum.Default}
          label={action.label}
          // The same word stands beside every name.
          accessibilityLabel={[action.label, name].join(SPACE)}
          onPress={() => onPress(entry.seatReference === seatReference)}
        />
      )}
    </View>
  );
};

/**
 * The names start from a width of 130 and grow into what is left of their line. If seat, names and
 * button do not fit side by side, the button wraps, and flex-end sets it at the end of its own
 * line.
 */
const makeStyles = ({spacing, radius, semanticColors: {border}}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      // Beside a name of one word a line there is room for the button only below.
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: spacing[SpacingPresetsEnum.SP3],
      padding: spacing[SpacingPresetsEnum.SP4],
      borderWidth: 1,
      borderColor: border.neutral.secondary,
      borderRadius: radius[RadiusPresetsEnum.R4],
    },
    names: {flexGrow: 1, flexShrink: 1, flexBasis: 130},
  });
