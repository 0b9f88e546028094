import type {KontentAIContentItem} from '../access/contentItem';
import {INITIAL_SSR_INFO_AREA_KONTENT_PROPS, type SSRInfoAreaKontentProps} from '../elements/componentTexts';
import {type Content, contentRecord, linked, plainText, text} from '../elements/contentRecord';
import {asStateBanner, generalDialog} from '../elements/generalItems';
import {checkIn} from './checkIn';
import {contentOperation, type RepositoryName} from './contentOperation';
import {cabinLuggageSection, failedToLoadDialog, holdLuggageSection} from './luggage';
import {departureToDestinationLabel, seatSection} from './seats';

const button = <Codename extends string>(codename: Codename) => linked(codename, text('text'));

export const bookingDetail = contentRecord({
  mainSection: contentRecord({
    title: text('detail_title'),
    manageYourTripSectionTitle: text('detail_manage_your_trip_title'),
    extraServicesSectionTitle: text('detail_extra_services_title'),
    bookingReference: text('detail_booking_reference'),
    outboundFlightTab: text('detail_tab_outbound_flight'),
    inboundFlightTab: text('detail_tab_inbound_flight'),
    checkInOpenInDays: text('detail_check_in_open_in_days'),
    numberOfPassengersCheckedIn: text('detail_check_in_people'),
    checkInButton: button('detail_check_in_button'),
    boardingPassButton: button('detail_boarding_pass_button'),
    pastFlightButton: button('detail_past_flight_button'),
    babyLabel: text('detail_baby_label'),
    departureToDestinationLabel,
  }),
  seatSection,
  cabinLuggageSection,
  holdLuggageSection,
  changeBookingSection: contentRecord({
    title: text('detail_change_your_booking_title'),
    description: text('detail_change_your_booking_text'),
  }),
  resellTicketSection: contentRecord({
    title: plainText('detail_resell_tickets_title'),
    description: plainText('detail_resell_tickets_text'),
  }),
  loadAndErrorSection: contentRecord({
    failedToLoadGeneralDialogDto: failedToLoadDialog,
    loading: text('detail_loading_label'),
  }),
  outstandingPaymentDialog: linked('detail_outstanding_payment', generalDialog),
  checkInDto: linked('detail_check_in', checkIn),
  failedToLoadErrorStateBanner: asStateBanner(failedToLoadDialog, {secondButtonLabel: 'primaryButtonText'}),
});

export const addButtons = contentRecord({
  cabinLuggage: button('my_korbelund_detail_add_cabin_luggage_button'),
  holdLuggage: button('my_korbelund_detail_add_hold_luggage_button'),
});

type Areas = {
  seatSSRInfoAreaKontent: SSRInfoAreaKontentProps;
  holdLuggageSSRInfoAreaKontent: SSRInfoAreaKontentProps;
  handLuggageSSRInfoAreaKontent: SSRInfoAreaKontentProps;
  outstandingPaymentSSRInfoAreaKontent: SSRInfoAreaKontentProps;
};
export type BookingDetailDTO = Content<typeof bookingDetail> & Areas;

export const INITIAL_BOOKING_DETAIL_DTO: BookingDetailDTO = {
  ...bookingDetail.initial,
  seatSSRInfoAreaKontent: INITIAL_SSR_INFO_AREA_KONTENT_PROPS,
  holdLuggageSSRInfoAreaKontent: INITIAL_SSR_INFO_AREA_KONTENT_PROPS,
  handLuggageSSRInfoAreaKontent: INITIAL_SSR_INFO_AREA_KONTENT_PROPS,
  outstandingPaymentSSRInfoAreaKontent: INITIAL_SSR_INFO_AREA_KONTENT_PROPS,
};

/** The texts of each kind of product, gathered from the sections. */
const toAreas = (page: Content<typeof bookingDetail>, addButton: Content<typeof addButtons>): Areas => {
  const {mainSection, seatSection, cabinLuggageSection, holdLuggageSection, outstandingPaymentDialog} = page;
  const {babyLabel} = mainSection;
  const {passengerCabinLuggageProducts: cabin, addCabinLuggagePage} = cabinLuggageSection;
  return {
    seatSSRInfoAreaKontent: {
      title: seatSection.title,
      productNotSelected: seatSection.seatNotSelected,
      productSelectedText: seatSection.seatSelected,
      buttonLabel: seatSection.addSeatButtonText,
      babyLabel,
    },
    holdLuggageSSRInfoAreaKontent: {
      title: holdLuggageSection.title,
      productNotSelected: holdLuggageSection.passengerHoldLuggageProducts.notSelected,
      productSelectedText: 'kg',
      buttonLabel: addButton.holdLuggage,
      babyLabel,
    },
    handLuggageSSRInfoAreaKontent: {
      title: cabinLuggageSection.title,
      productNotSelected: cabin.overHeadLuggageNotIncluded,
      productSelectedText: cabin.overHeadLuggageIncluded,
      defaultProductText: cabin.underSeatLuggageIncluded,
      buttonLabel: addButton.cabinLuggage,
      badgeText: addCabinLuggagePage.includedAndExtraOptions.notGuaranteed,
      babyLabel,
    },
    outstandingPaymentSSRInfoAreaKontent: {
      ...INITIAL_SSR_INFO_AREA_KONTENT_PROPS,
      title: outstandingPaymentDialog.title,
      description: outstandingPaymentDialog.text,
      buttonLabel: outstandingPaymentDialog.primaryButtonText,
    },
  };
};

const convertBookingDetailResponseToDTO = (
  item: KontentAIContentItem,
  labels?: KontentAIContentItem,
): BookingDetailDTO => {
  const all = {...item, elements: {...labels?.elements, ...item.elements}};
  const page = bookingDetail.read(all);
  return {...page, ...toAreas(page, addButtons.read(all))};
};

const bookingDetailOperation = (name: string, repository: RepositoryName, needsLabels: boolean) =>
  contentOperation(name, async (repositories, languageTag) => {
    const item = await repositories[repository].getItem(languageTag);
    const labels = needsLabels
      ? await repositories.bookingLabelsKontentAIRepository.getItem(languageTag)
      : undefined;
    return convertBookingDetailResponseToDTO(item, labels);
  });

export const getBookingDetailsData = bookingDetailOperation(
  'getBookingDetailsData',
  'bookingDetailKontentAIRepository',
  true,
);

// The pages that sell one kind of product ask for less, and the page of a booking asks for all again.
export const getAncillarySeatData = bookingDetailOperation(
  'getAncillarySeatData',
  'ancillarySeatKontentAIRepository',
  true,
);
export const getAncillaryCabinLuggageData = bookingDetailOperation(
  'getAncillaryCabinLuggageData',
  'ancillaryCabinLuggageKontentAIRepository',
  false,
);
export const getAncillaryHoldLuggageData = bookingDetailOperation(
  'getAncillaryHoldLuggageData',
  'ancillaryHoldLuggageKontentAIRepository',
  false,
);
