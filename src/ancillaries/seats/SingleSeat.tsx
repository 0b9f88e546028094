/*
 * Draws a single seat as a coloured box with a short text, for the legend, the cabin and the list
 * of passengers. Type and selection decide the colours, the size decides the measurements, and the
 * passenger, if any, replaces the text by initials. The result is a button only if there is a
 * handler and the type is not disabled; otherwise it is a plain view.
 */
import type {ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';
import {SeatTypeEnum} from '../../common/seatTypes';
import type {PassengerDTO} from '../../shopping/shoppingSlice';
import {Touchable} from '../../ui/controls/buttons/Touchable';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {getPassengerInitials, getSeatColors} from './describeSeat';
import {SeatSize, seatConfig} from './seatMapConfig';

/**
 * The remaining props of Touchable, such as the label, are passed on to the pressable form alone.
 * The plain view gets the testID and its look.
 */
type Props = Omit<ComponentProps<typeof Touchable>, 'style' | 'onPress' | 'children'> & {
  type: SeatTypeEnum;
  size: SeatSize;
  text?: string;
  /** Has the seat: the initials take the place of the text. */
  assignedPassenger?: PassengerDTO;
  /** Drawn as somebody's seat, without saying whose. */
  renderPassengerAssignedColors?: boolean;
  onPress?: () => void;
};

/** A seat, seen from above. */
export const SingleSeat = ({
  type,
  size,
  text = '',
  assignedPassenger,
  renderPassengerAssignedColors = false,
  onPress,
  testID = 'single-seat-pressable',
  ...others
}: Props) => {
  const styles = useStyles(makeStyles);
  // A passenger is enough to count as selected. The flag is for callers that want the colours but
  // also their own text, such as a designator, which a passenger would replace by initials.
  const isSelected = renderPassengerAssignedColors || assignedPassenger !== undefined;
  const {backgroundColor, color} = getSeatColors(useThemeV2().theme, type, isSelected);
  const {seatInLegendWidth, seatInLegendHeight, seatInPlaneWidth, seatInPlaneHeight} = seatConfig;
  // Any size other than LEGEND gets the measurements of the cabin.
  const look =
    size === SeatSize.LEGEND
      ? [styles.smallSeat, {backgroundColor, width: seatInLegendWidth, height: seatInLegendHeight}]
      : [styles.seat, {backgroundColor, width: seatInPlaneWidth, height: seatInPlaneHeight}];
  const content = assignedPassenger ? getPassengerInitials(assignedPassenger) : text;
  // An empty text gives no label at all, so a seat without price or passenger is just its box.
  const label = content ? (
    <Text
      accessible={false}
      testID={assignedPassenger ? 'single-seat-assigned-passenger' : 'single-seat-text'}
      text={content}
      presetV2={TypographyPresetsEnum.BodySBold}
      color={color}
    />
  ) : null;
  // Most of a cabin is taken, and what nobody can press is drawn in half the time.
  return onPress && type !== SeatTypeEnum.DISABLED ? (
    <Touchable {...others} testID={testID} onPress={onPress} style={look}>
      {label}
    </Touchable>
  ) : (
    <View testID={testID} style={look}>
      {label}
    </View>
  );
};

/**
 * The small seat takes over everything from the normal one but the upper corners; these have to
 * come after the spread, or it would overwrite them.
 */
const makeStyles = ({radius}: Theme) => {
  const seat = {
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: radius[RadiusPresetsEnum.R3],
    borderTopRightRadius: radius[RadiusPresetsEnum.R3],
    borderBottomLeftRadius: radius[RadiusPresetsEnum.R1],
    borderBottomRightRadius: radius[RadiusPresetsEnum.R1],
  } as const;
  return StyleSheet.create({
    seat,
    smallSeat: {
      ...seat,
      borderTopLeftRadius: radius[RadiusPresetsEnum.R2],
      borderTopRightRadius: radius[RadiusPresetsEnum.R2],
    },
  });
};
