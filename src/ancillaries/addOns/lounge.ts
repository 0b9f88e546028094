import {ProductCodeEnum} from '../../common/enums';
import {EMPTY_STRING, SPACE} from '../../common/general';
import type {PassengerProductsDTO} from '../../shopping/shoppingSlice';

const PROGRAMME = 'Quillmark';

const LOUNGE_UNAVAILABLE_REASON_CODES = [
  'NoLoungeAirport',
  'NoLoungeTerminal',
  'NotAvailableInAirport',
  'NotAvailableInTerminal',
];

/** There is no lounge where the flight leaves from. */
export const isLoungeClosed = (passengers: readonly PassengerProductsDTO[]) =>
  passengers.some(({products}) =>
    products.some(
      ({code, reasonCode = EMPTY_STRING}) =>
        code === ProductCodeEnum.Lounge && LOUNGE_UNAVAILABLE_REASON_CODES.includes(reasonCode),
    ),
  );

/** As what a member of the loyalty programme travels. */
export const getTierLabel = (tier?: string) => {
  if (!tier) return undefined;
  return tier === 'Unmapped' ? PROGRAMME : PROGRAMME + SPACE + tier;
};

/** Where travellers join the programme for a booking. */
export const getQuillmarkURL = (
  template = EMPTY_STRING,
  bookingReference = EMPTY_STRING,
  languageTag = 'en-EU',
) =>
  template
    .replace('<LOCALE>', () => encodeURIComponent(languageTag))
    .replace('<RECORDLOCATOR>', () => encodeURIComponent(bookingReference));
