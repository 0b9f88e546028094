import {LogoCatalog, type LogoName} from '../common/LogoCatalog';

/** As the service names them, also in its addresses. */
export const PAYMENT_METHODS = {ideal: 'ideal', card: 'card'} as const;

type Brand = {code: string; name: string; title: string; logo: LogoName};

/** In the order in which the cards are shown. */
const BRANDS: readonly Brand[] = [
  {code: 'AX', name: 'amex', title: 'Amex', logo: LogoCatalog.Amex},
  {code: 'MC', name: 'mc', title: 'MasterCard', logo: LogoCatalog.Mastercard},
  {code: 'VI', name: 'visa', title: 'Visa', logo: LogoCatalog.Visa},
  {code: 'CB', name: 'cartebancaire', title: 'Cartes Bancaires', logo: LogoCatalog.Cb},
  {code: 'BM', name: 'bcmc', title: 'BanContact', logo: LogoCatalog.Bancontact},
  {code: 'TP', name: 'uatp', title: 'UATP', logo: LogoCatalog.Uatp},
];

type Table<Value> = Readonly<Partial<Record<string, Value>>>;

const tableOf = <Value>(toEntry: (brand: Brand) => [key: string, value: Value]): Table<Value> =>
  Object.fromEntries(BRANDS.map(toEntry));

export const CARD_PAYMENT_METHOD_CODES = tableOf(({code, title}) => [code, title]);
export const CARD_PAYMENT_METHOD_NAME_TO_CODE = tableOf(({name, title}) => [name, title]);
export const DEFAULT_CARD_PAYMENT_METHOD_ICON_MAPPER = tableOf(({name, logo}) => [name, logo]);
