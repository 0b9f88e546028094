import {convertSeatTypeToDto, SeatTypeEnum} from '../../common/seatTypes';
import {INITIAL_ALERT_KONTENT_AI_TYPES} from '../elements/componentTexts';
import {
  choiceName,
  contentRecord,
  converted,
  type Field,
  html,
  linked,
  list,
  plainText,
  text,
} from '../elements/contentRecord';
import {asModal, asStateBanner, generalDialog, getWarningIcon} from '../elements/generalItems';
import {toAlert} from './luggage';

const seat = <Value, Elements>(field: Field<Value, Elements>) => linked('detail_seat', field);
const dialog = <Codename extends string>(codename: Codename) => seat(linked(codename, generalDialog));
const button = <Codename extends string>(codename: Codename) => linked(codename, text('text'));

const error = dialog('seat_selection_assign_failed');
const notAssignable = dialog('seat_selection_not_assignable');

const seatGroup = contentRecord({
  text: plainText('seat_group_description'),
  type: converted(choiceName('seat_group_type'), SeatTypeEnum.NON_EXISTENT, convertSeatTypeToDto),
});

/** Written for all pages together, and fetched with another item. */
export const departureToDestinationLabel: Field<string> = text('departure_to_destination_label');

/** Read from the page of a booking, which links the item for seats. */
export const seatSection = contentRecord({
  seatsLabel: text('detail_seats_title'),
  baggagesLabel: text('detail_baggages_title'),
  title: seat(text('seat_title')),
  seatSelected: seat(text('seat_seat_selected')),
  seatNotSelected: seat(text('seat_no_seat_selected')),
  addSeatButtonText: button('my_korbelund_detail_add_seat_button'),
  addSeatPage: contentRecord({
    header: contentRecord({title: seat(button('seat_add_button')), departureToDestinationLabel}),
    seatGroups: seat(list('seat_groups', seatGroup)),
    seatMap: seat(contentRecord({exit: text('seat_seatmap_exit')})),
    exitRow: seat(
      contentRecord({
        button: text('seat_exit_row_agreement_button'),
        title: text('seat_exit_row_condition_title'),
        conditions: html('seat_exit_row_condition_text'),
      }),
    ),
    seatSelector: seat(
      contentRecord({
        title: text('seat_selection_name'),
        whichPassengerToAssign: text('seat_selection_text'),
        seatIsAlreadyBooked: text('seat_selection_already_booked'),
        seatAssigner: contentRecord({
          baby: text('seat_selection_infant_label'),
          assigned: text('seat_selection_assigned'),
          selectSeat: text('seat_selection_select_seat'),
          changeSeat: text('seat_selection_change_seat'),
          removeSeat: text('seat_selection_remove_seat'),
        }),
        childrenWarningAlertKontentAITypes: converted(
          text('seat_selection_children_text'),
          INITIAL_ALERT_KONTENT_AI_TYPES,
          toAlert,
        ),
        clearAll: text('seat_selection_clear_all_seats_button'),
      }),
    ),
    totalPriceArea: seat(
      contentRecord({
        seatNotSelected: text('seat_no_seat_selected'),
        singleSeatSelected: text('seat_selection_single_selected'),
        multipleSeatSelected: text('seat_selection_plural_selected'),
        selectAtLeastOneSeat: text('seat_selection_selection_required'),
        button: contentRecord({
          complete: button('seat_complete_button'),
          continue: button('seat_continue_button'),
          goToPayment: button('seat_go_to_payment_button'),
        }),
      }),
    ),
    dialog: contentRecord({
      success: dialog('seat_selection_assign_successful'),
      error,
      discard: dialog('seat_selection_will_be_discarded'),
      timeout: dialog('seat_session_timed_out'),
      notAssignable,
    }),
    loading: text('detail_loading_label'),
    seatNotAssignableErrorGeneralInformationModal: asModal(notAssignable, getWarningIcon),
    seatErrorStateBanner: asStateBanner(error, {secondButtonLabel: 'primaryButtonText'}),
  }),
});
