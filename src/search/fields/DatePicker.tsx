/*
 * Shows the departure date and, for a round trip, the return date as two buttons that form one
 * box. It holds no state: the dates and the error flag come in as props, and a press goes out
 * through `onPress`, which tells the two buttons apart by its argument. While the flag is set, the
 * empty dates are coloured and one message below names what is missing.
 */
import {StyleSheet, View} from 'react-native';
import {reportPress} from '../../analytics/reportPress';
import {COMPONENT_ID} from '../../common/componentIds';
import {convertDateToSpecificFormat} from '../../common/dates';
import type {SearchFlightDTO} from '../../content/pages/searchFlight';
import {makeBookingEntryLayout} from '../../ui/components/layout/bookingEntryLayout';
import {ErrorLine} from '../../ui/controls/fields/ErrorLine';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {InputButton} from './InputButton';

type Props = {
  languageCode?: string;
  isRoundTrip: boolean;
  onPress: (isReturnDatePressed?: boolean) => void;
  departureDate: string;
  returnDate: string;
  isErrorOccurred: boolean;
  kontentAIData: SearchFlightDTO['datePickerData'];
};

/**
 * Used while an error is shown. A round trip with "2025-03-07" and no return date gets the return
 * text; one way without a date skips the first case and ends at the departure text.
 */
const getErrorMessage = ({isRoundTrip, departureDate, returnDate, kontentAIData: texts}: Props) => {
  if (isRoundTrip && !departureDate && !returnDate) return texts.multipleEmptyInlineErrorMessageLabel;
  return departureDate && !returnDate
    ? texts.returnEmptyInlineErrorMessageLabel
    : texts.departureEmptyInlineErrorMessageLabel;
};

export const DatePicker = (props: Props) => {
  const {languageCode, isRoundTrip, departureDate, returnDate, isErrorOccurred, kontentAIData: texts} = props;
  const layout = useStyles(makeBookingEntryLayout);
  const styles = useStyles(makeStyles);
  const {border} = useThemeV2().theme.semanticColors;

  const getBorderColor = (isError: boolean) =>
    isError ? border.system.error.accent : border.neutral.primary;
  // The edge where the two buttons meet belongs to both, so it takes the error colour as soon as
  // either date is missing. With only the return date empty, the departure button keeps its
  // neutral outline except on this side.
  const divider = getBorderColor(isErrorOccurred);

  // Calls `onPress` without an argument, which stands for the departure date; `pressReturn` passes
  // true.
  const pressDeparture = () => {
    props.onPress();
    reportPress(texts.departureDateTitle, COMPONENT_ID.flightSearch.CALENDAR_DEPART_BUTTON);
  };
  const pressReturn = () => {
    props.onPress(true);
    reportPress(texts.returnDateTitle, COMPONENT_ID.flightSearch.CALENDAR_RETURN_BUTTON);
  };

  return (
    <View>
      <View style={layout.dates}>
        <InputButton
          testID="booking-entry-departure-date-button"
          title={texts.departureDateTitle}
          text={convertDateToSpecificFormat(departureDate, undefined, languageCode)}
          placeholder={texts.departureDatePlaceholder}
          onPress={pressDeparture}
          extraStyle={[
            layout.outline,
            {borderColor: getBorderColor(isErrorOccurred && !departureDate)},
            layout.outboundDate,
            isRoundTrip && [styles.left, {borderRightColor: divider}],
          ]}
        />
        {isRoundTrip && (
          <InputButton
            testID="booking-entry-return-date-button"
            title={texts.returnDateTitle}
            text={convertDateToSpecificFormat(returnDate, undefined, languageCode)}
            placeholder={texts.returnDatePlaceholder}
            onPress={pressReturn}
            extraStyle={[
              layout.outline,
              {borderColor: getBorderColor(isErrorOccurred && !returnDate)},
              layout.returnDate,
              styles.right,
              {borderLeftColor: divider},
            ]}
          />
        )}
      </View>
      {isErrorOccurred && <ErrorLine text={getErrorMessage(props)} />}
    </View>
  );
};

/**
 * Each half gives up the rounding on its inner side. `left` is applied for a round trip only, so a
 * lone departure button keeps the corners of its outline.
 */
const makeStyles = ({radius}: Theme) => {
  const square = radius[RadiusPresetsEnum.R0];
  return StyleSheet.create({
    left: {borderTopRightRadius: square, borderBottomRightRadius: square},
    right: {borderTopLeftRadius: square, borderBottomLeftRadius: square},
  });
};
