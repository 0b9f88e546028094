import {
  constant,
  contentRecord,
  extended,
  image,
  linked,
  plainText,
  required,
  text,
} from '../elements/contentRecord';
import {
  asModal,
  asStateBanner,
  DIALOG_IMAGE_SIZE,
  generalDialog,
  getWarningIcon,
  lastSearchedFlight,
  pnrLogin,
} from '../elements/generalItems';
import type {GeneralNewsItemDTO} from '../elements/newsItems';
import {contentOperation, getGeneralNewsItemsFromKontentAI} from './contentOperation';

const dialog = <Codename extends string>(codename: Codename) => linked(codename, generalDialog);

const loadingFailed = dialog('check_in_failed_to_load_flight');
const loginRequired = dialog('check_in_login');
const signedInImage = required(image('check_in_empty_case_logged_in_image', DIALOG_IMAGE_SIZE));
const signedOutImage = required(image('check_in_empty_case_not_logged_in_image', DIALOG_IMAGE_SIZE));
const checkInLabel = linked('check_in_check_in_button', text('text'));

export const checkIn = contentRecord({
  loading: text('check_in_loading'),
  header: contentRecord({
    bookingReference: text('check_in_booking_reference'),
    checkIn: checkInLabel,
    yourBooking: text('check_in_your_booking'),
  }),
  subHeader: contentRecord({
    readyForCheckIn: text('check_in_ready_for_check_in'),
    otherFlightsInThisBooking: text('check_in_other_flights'),
  }),
  tab: contentRecord({
    checkInOpen: text('check_in_check_in_open_tab'),
    upcoming: text('check_in_upcoming_tab'),
  }),
  preCheckIn: contentRecord({
    beforeYouCheckIn: text('check_in_before_check_in_title'),
    lastMomentToAddLuggage: text('check_in_before_check_in_text'),
    cabinLuggage: linked(
      'check_in_cabin_luggage',
      contentRecord({title: text('cabin_luggage_title'), detail: text('cabin_luggage_text')}),
    ),
    holdLuggage: linked(
      'check_in_hold_luggage',
      contentRecord({title: text('hold_luggage_title'), detail: text('hold_luggage_text')}),
    ),
    button: contentRecord({proceedToCheckIn: text('check_in_proceed_to_check_in_button')}),
  }),
  badge: contentRecord({
    checkInOpenInDays: text('check_in_check_in_open_in_days'),
    passengersCheckedIn: text('check_in_check_in_people'),
    checkInClosed: text('check_in_check_in_deadline_passed'),
    checkInWillOpenTomorrow: text('check_in_check_in_will_open_tomorrow'),
    checkInOpenAtTime: text('check_in_check_in_open_at_time'),
  }),
  button: contentRecord({
    checkIn: checkInLabel,
    viewBoardingPass: linked('check_in_boarding_pass_button', text('text')),
    checkInClosedButton: linked('check_in_check_in_closed_button', text('text')),
  }),
  dialog: contentRecord({
    loadingFailed,
    checkInConfirmation: dialog('check_in_confirmation'),
    loginRequired,
    outstandingPayment: dialog('check_in_outstanding_payment'),
  }),
  searchCheckIn: linked('check_in_pnr_login', pnrLogin),
  lastSearchedFlight: linked('my_korbelund_check_in_last_searched_flight', lastSearchedFlight),
  generalNewsItems: constant<GeneralNewsItemDTO[]>([]),
  loadingFailedStateBanner: asStateBanner(loadingFailed),
  noFlightForCheckInStateBanner: extended(asStateBanner(dialog('check_in_no_flight_for_check_in')), {
    image: signedInImage,
  }),
  noUpcomingForCheckInStateBanner: extended(
    asStateBanner(dialog('check_in_no_upcoming_flight_for_check_in')),
    {image: signedInImage},
  ),
  loginRequiredStateBanner: extended(asStateBanner(loginRequired), {image: signedOutImage}),
  doYouHaveMoreFlightsStateBanner: asStateBanner(dialog('check_in_do_you_have_more_flights')),
  checkInFailedGeneralInformationModal: asModal(dialog('check_in_check_in_failed'), getWarningIcon),
  warning: contentRecord({
    cantAddAncillaries: required(plainText('my_korbelund_check_in_ancillary_warning')),
  }),
});
export const INITIAL_CHECK_IN_DTO = checkIn.initial;
export type CheckInPageDTO = typeof INITIAL_CHECK_IN_DTO;
export const getCheckInData = contentOperation('getCheckInData', async (repositories, languageTag) => {
  const page = checkIn.read(await repositories.checkInKontentAIRepository.getItem(languageTag));
  const generalNewsItems = await getGeneralNewsItemsFromKontentAI(
    languageTag,
    'check_in',
    repositories.generalNewsItemsKontentAIRepository,
  );
  return {...page, generalNewsItems};
});
