/*
 * Shows who travels as one line of text in an `InputButton`, which passes a press on to the owner
 * of the counts. The line is built anew from the counts on each render.
 */
import {COMMA_SEPARATOR_WITH_SPACE} from '../../common/general';
import type {PassengerCounts} from '../../common/passengerCounts';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
import type {SearchFlightDTO} from '../../content/pages/searchFlight';
import {makeBookingEntryLayout} from '../../ui/components/layout/bookingEntryLayout';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {InputButton} from './InputButton';

type Texts = SearchFlightDTO['passengerPickerData'];

/** Those who travel, as in "2 adults, 1 child". */
const getPassengerSummary = ({adultCount, childCount, infantCount}: PassengerCounts, texts: Texts) => {
  // Any count up to 1 gets the singular text, so zero has to be kept out before the call, as is
  // done for children and infants.
  const say = (count: number, one: string, several: string, placeholder: string) =>
    count > 1 ? getKontentAITextWithParameter(several, {[placeholder]: count}) : one;
  // A zero count stays in the array as 0 and is filtered out: 1 adult, 0 children and 2 infants
  // leave the first and the last text, joined by a comma.
  return [
    say(adultCount, texts.oneAdultLabel, texts.multipleAdultsLabel, 'numberOfAdults'),
    childCount && say(childCount, texts.oneChildLabel, texts.multipleChildrenLabel, 'numberOfChildren'),
    infantCount && say(infantCount, texts.oneInfantLabel, texts.multipleInfantLabel, 'numberOfInfants'),
  ]
    .filter(Boolean)
    .join(COMMA_SEPARATOR_WITH_SPACE);
};

type Props = {onPress: () => void; passengerCounts: PassengerCounts; kontentAIData: Texts};

export const PassengerPicker = ({onPress, passengerCounts, kontentAIData}: Props) => {
  const {outline} = useStyles(makeBookingEntryLayout);
  const {border} = useThemeV2().theme.semanticColors;
  return (
    <InputButton
      title={kontentAIData.passengerTitle}
      text={getPassengerSummary(passengerCounts, kontentAIData)}
      onPress={onPress}
      extraStyle={[outline, {borderColor: border.neutral.primary}]}
    />
  );
};
