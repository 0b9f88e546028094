import {COMMA_SEPARATOR_WITH_SPACE} from '../../common/general';
import type {PassengerCounts} from '../../common/passengerCounts';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
import type {SearchFlightDTO} from '../../content/pages/searchFlight';
import {makeBookingEntryLayout} from '../../ui/components/layout/bookingEntryLayout';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {InputButton} from './InputButton';

type Texts = SearchFlightDTO['passengerPickerData'];

/** Those who travel, as in "2 adults, 1 child". */
const getPassengerSummary = (
  {adultCount: numberOfAdults, childCount: numberOfChildren, infantCount: numberOfInfants}: PassengerCounts,
  texts: Texts,
) => {
  const say = (one: string, several: string, counted: Record<string, number>) =>
    Object.values(counted).some(count => count > 1) ? getKontentAITextWithParameter(several, counted) : one;
  return [
    say(texts.oneAdultLabel, texts.multipleAdultsLabel, {numberOfAdults}),
    numberOfChildren && say(texts.oneChildLabel, texts.multipleChildrenLabel, {numberOfChildren}),
    numberOfInfants && say(texts.oneInfantLabel, texts.multipleInfantLabel, {numberOfInfants}),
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
