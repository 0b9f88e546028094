/*
 * A sheet that opens for a pressed seat and lists the passengers who could have it, each with the
 * button that SeatAssignerItem chooses. The payload carries the texts, the entries and the
 * callbacks; the sheet changes no seats itself but reports the choice and closes. If the seat
 * belongs to somebody who may not choose, the list shrinks to that passenger and the sheet merely
 * informs.
 */
import {PassengerTypeEnum} from '../../common/enums';
import {IconsCatalog} from '../../common/IconsCatalog';
import {getKontentAITextWithParameter} from '../../content/elements/contentTexts';
import type {BookingDetailDTO} from '../../content/pages/bookingDetail';
import type {SelectedSeatWithPassengerDTO} from '../../shopping/shoppingSlice';
import {AlertTemplates} from '../../ui/components/messages/AlertTemplates';
import {Button} from '../../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import {Text} from '../../ui/controls/texts/Text';
import {BottomSheet} from '../../ui/controls/windows/BottomSheet';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {useBottomSheetV2} from '../../ui/controls/windows/useBottomSheetV2';
import {useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {SeatAssignerItem} from './SeatAssignerItem';

/**
 * The reference identifies the seat in comparisons, while the designator is what the title shows.
 */
export type SeatSelectorPayload = {
  seatSelectorData: BookingDetailDTO['seatSection']['addSeatPage']['seatSelector'];
  /** The seat that was pressed. */
  seatReference: string;
  seatDesignator: string;
  /** Everybody on the flight. */
  selectedSeatsWithPassengers: readonly SelectedSeatWithPassengerDTO[];
  /** `isRemove` when the passenger has this very seat. */
  onSelectSeatPressed: (passengerNumber: number, isRemove: boolean) => void;
  clearAllSelectedSeats: () => void;
};

/** Asks whose seat it is to be. */
export const SeatSelector = () => {
  const {payload, hideSheet} = useBottomSheetV2(BottomSheetType.SEAT_SELECTOR);
  const {green} = useThemeV2().theme.semanticColors.icon.product;
  const {seatSelectorData: texts, seatReference, selectedSeatsWithPassengers: entries} = payload;
  // Holds the pressed seat but may not choose. Their row gets no button, since getAction gives
  // none for that case, and the button to clear all is left out as well. A holder who may choose
  // does not count here: the full list appears, with "remove" beside that name.
  const buyer = entries.find(entry => entry.seatReference === seatReference && !entry.isSeatSelectAllowed);
  // Seats of passengers who may not choose are ignored, so these alone do not bring up the button
  // to clear all.
  const hasChosenSeat = entries.some(entry => entry.isSeatSelectAllowed && entry.seatReference);
  // Looks at the whole flight and not at the pressed seat, so the warning also appears when an
  // adult is about to be seated.
  const hasChild = entries.some(({assignedPassenger}) => assignedPassenger?.type === PassengerTypeEnum.CHILD);

  // Clears first and closes after, the other way round from choosing a passenger.
  const clearAll = () => {
    payload.clearAllSelectedSeats();
    hideSheet();
  };

  return (
    <BottomSheet
      title={getKontentAITextWithParameter(texts.title, {seatNumber: payload.seatDesignator})}
      icon={IconsCatalog.Seat}
      iconColor={green}
      testIDs={{
        sheet: 'seat-selector-action-sheet',
        container: 'seat-selector-container',
        scrollView: 'seat-selector-scroll-view',
      }}
    >
      <Text
        testID="seat-selector-text"
        text={buyer ? texts.seatIsAlreadyBooked : texts.whichPassengerToAssign}
        presetV2={TypographyPresetsEnum.BodyMRegular}
      />
      {(buyer ? [buyer] : entries).map(entry => (
        <SeatAssignerItem
          key={entry.passengerNumber}
          texts={texts.seatAssigner}
          seatReference={seatReference}
          entry={entry}
          onPress={isRemove => {
            // Closes before reporting. The payload was read during this render, so the callback is
            // still at hand after the sheet is told to hide.
            hideSheet();
            payload.onSelectSeatPressed(entry.passengerNumber, isRemove);
          }}
        />
      ))}
      {hasChild && <AlertTemplates.Warning text={texts.childrenWarningAlertKontentAITypes.text} />}
      {!buyer && hasChosenSeat && (
        <Button
          type={ButtonTypesEnum.Tertiary}
          size={ButtonSizesEnum.Medium}
          label={texts.clearAll}
          onPress={clearAll}
        />
      )}
    </BottomSheet>
  );
};
