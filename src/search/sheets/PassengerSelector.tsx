import {reportPress} from '../../analytics/reportPress';
import {COMPONENT_ID} from '../../common/componentIds';
import {removeTagsFromHTML} from '../../common/general';
import type {PassengerCounts} from '../../common/passengerCounts';
import type {PassengerSelectionDTO} from '../../content/pages/searchFlight';
import {AlertTemplates} from '../../ui/components/messages/AlertTemplates';
import {Button} from '../../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import {useAnnouncement} from '../../ui/controls/speech/useAnnouncement';
import {BottomSheet} from '../../ui/controls/windows/BottomSheet';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {useBottomSheetV2} from '../../ui/controls/windows/useBottomSheetV2';
import {PassengerCounters} from './PassengerCounters';
import {usePassengerSelection} from './usePassengerSelection';

export type PassengerSelectorPayload = {
  passengerCounts: PassengerCounts;
  onSave: (passengerCounts: PassengerCounts) => void;
  kontentAIData: PassengerSelectionDTO;
};

const Warning = ({text, isHTML}: {text: string; isHTML?: boolean}) => {
  useAnnouncement(removeTagsFromHTML(text));
  return text && <AlertTemplates.Warning text={text} isHTML={isHTML} />;
};

export const PassengerSelector = () => {
  const {payload, hideSheet} = useBottomSheetV2(BottomSheetType.PASSENGER_SELECTOR);
  const {onSave, kontentAIData: texts} = payload;
  const selection = usePassengerSelection(payload.passengerCounts);
  const save = () => {
    reportPress(texts.saveButtonText, COMPONENT_ID.flightSearch.PASSENGER_SAVE_BUTTON);
    hideSheet();
    onSave(selection.passengerCounts);
  };
  return (
    <BottomSheet
      title={texts.title}
      bottomSheetTitleTestId="bottom-sheet-passenger-title"
      componentId={COMPONENT_ID.flightSearch.PASSENGER_BOTTOMSHEET_CLOSE}
      footer={
        <Button
          testID="passenger-selector-save-button"
          type={ButtonTypesEnum.Primary}
          size={ButtonSizesEnum.Large}
          label={texts.saveButtonText}
          onPress={save}
        />
      }
    >
      <PassengerCounters
        passengerCounts={selection.passengerCounts}
        onDecrementPassengerCount={selection.decrement}
        onIncrementPassengerCount={selection.increment}
        isTotalCountReached={selection.groups.isRefused}
        isInfantDisabled={selection.infants.isRefused}
        kontentAIData={texts}
      />
      {selection.groups.isWarningShown && <Warning text={texts.groupOfferMessageAlertKontentAITypes.text} />}
      {selection.infants.isWarningShown && (
        <Warning text={texts.tooMuchInfantMessageAlertKontentAITypes.text} isHTML />
      )}
    </BottomSheet>
  );
};
