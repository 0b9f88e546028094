/*
 * Shows the two airports of a trip as buttons, one above the other, with a button between them
 * that swaps them. The names, the error flag and the disabled state of the swap come in as props,
 * and each press calls its callback before it is reported. The destination cannot be pressed until
 * there is a departure airport. While the flag is set, the empty fields and the edge between them
 * are coloured, and one message stands below.
 */
import {StyleSheet, View} from 'react-native';
import {reportPress} from '../../analytics/reportPress';
import {COMPONENT_ID} from '../../common/componentIds';
import {IconsCatalog} from '../../common/IconsCatalog';
import type {SearchFlightDTO} from '../../content/pages/searchFlight';
import {makeBookingEntryLayout} from '../../ui/components/layout/bookingEntryLayout';
import {Pressable} from '../../ui/controls/buttons/Pressable';
import {ErrorLine} from '../../ui/controls/fields/ErrorLine';
import {Icon} from '../../ui/controls/pictures/Icon';
import type {Theme} from '../../ui/theme/createTheme';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {useSpokenTexts} from '../spokenTexts';
import {InputButton} from './InputButton';

type Props = {
  /** The names of the airports, empty while none is chosen. */
  departureInfo: string;
  arrivalInfo: string;
  onPressDeparture: () => void;
  onPressArrival: () => void;
  onPressRetour: () => void;
  isRetourDisabled: boolean;
  isErrorOccurred: boolean;
  kontentAIData: SearchFlightDTO['destinationPickerData'];
};

/**
 * With a departure airport but no destination, the first test fails and `arrivalInfo` is empty, so
 * the text for a missing destination is chosen; the other way round it is the one for a missing
 * departure.
 */
const getErrorMessage = ({departureInfo, arrivalInfo, kontentAIData: texts}: Props) => {
  if (!departureInfo && !arrivalInfo) return texts.multipleEmptyInlineErrorMessageLabel;
  return arrivalInfo ? texts.fromEmptyInlineErrorMessageLabel : texts.toEmptyInlineErrorMessageLabel;
};

export const DestinationPicker = (props: Props) => {
  const {departureInfo, arrivalInfo, isErrorOccurred, isRetourDisabled, kontentAIData: texts} = props;
  const layout = useStyles(makeBookingEntryLayout);
  const styles = useStyles(makeStyles);
  const {border, icon} = useThemeV2().theme.semanticColors;
  const {swapAirports} = useSpokenTexts();

  const error = border.system.error.accent;
  // The flag alone colours nothing: a name must be missing too. With only the destination empty,
  // the upper button stays neutral while the lower one and its top edge take the error colour.
  const isIncomplete = isErrorOccurred && (!departureInfo || !arrivalInfo);
  // The outline of the destination while it has no error of its own. It is the secondary one
  // without a departure airport, in step with the button being disabled then.
  const ordinary = departureInfo ? border.neutral.primary : border.neutral.secondary;

  const pressDeparture = () => {
    props.onPressDeparture();
    reportPress(texts.fromTitle, COMPONENT_ID.flightSearch.FROM_BUTTON);
  };
  const pressArrival = () => {
    props.onPressArrival();
    reportPress(texts.toTitle, COMPONENT_ID.flightSearch.TO_BUTTON);
  };
  // What is swapped, and how, is up to the owner of the names; this component just passes the
  // press on.
  const pressRetour = () => {
    props.onPressRetour();
    reportPress('retour');
  };

  return (
    <View>
      <View>
        <InputButton
          testID="booking-entry-departure-button"
          title={texts.fromTitle}
          text={departureInfo}
          placeholder={texts.fromPlaceholder}
          onPress={pressDeparture}
          extraStyle={[
            layout.upperOutline,
            {borderColor: isIncomplete && !departureInfo ? error : border.neutral.primary},
          ]}
        />
        <Pressable
          testID="booking-entry-retour-button"
          accessibilityLabel={swapAirports}
          accessibilityState={{disabled: isRetourDisabled}}
          disabled={isRetourDisabled}
          onPress={pressRetour}
          style={[layout.swap, styles.swap]}
        >
          <Icon
            name={IconsCatalog.SwapVertical}
            {...layout.swapIcon}
            color={isRetourDisabled ? icon.neutral.disabled : icon.neutral.primary}
          />
        </Pressable>
        <InputButton
          testID="booking-entry-destination-button"
          title={texts.toTitle}
          text={arrivalInfo}
          placeholder={texts.toPlaceholder}
          disabled={!departureInfo}
          onPress={pressArrival}
          extraStyle={[
            layout.lowerOutline,
            {borderColor: isIncomplete && !arrivalInfo ? error : ordinary},
            {borderTopColor: isIncomplete ? error : border.neutral.primary},
          ]}
        />
      </View>
      {isErrorOccurred && <ErrorLine text={getErrorMessage(props)} />}
    </View>
  );
};

/**
 * Stands after `layout.swap` in the style list, so these two colours win over any set there. The
 * background is the one that an enabled `InputButton` has.
 */
const makeStyles = ({semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    swap: {backgroundColor: surface.neutral.primary, borderColor: border.neutral.primary},
  });
