import {SeatStatusEnum, SeatTypeEnum} from '../../common/seatTypes';
import type {PassengerDTO, SeatDTO} from '../../shopping/shoppingSlice';
import {getPassengerInitials, getPriceRange, getSeatPrice, getSeatType} from './describeSeat';

const {AVAILABLE, UNAVAILABLE} = SeatStatusEnum;
const {REGULAR, LEGROOM, DISABLED, NON_EXISTENT} = SeatTypeEnum;
const euros = (amount: number) => ({amount, currency: 'EUR'});
const noor = {firstName: 'noor', lastName: 'de Vries'} as PassengerDTO;

test.each([
  {name: 'free', seat: {price: euros(12.5)}, type: REGULAR, price: '€12.5'},
  {name: 'free of charge', seat: {price: {amount: 0, currency: ''}}, type: REGULAR, price: '€0'},
  {name: 'sold in francs', seat: {price: {amount: 9, currency: 'chf'}}, type: REGULAR, price: 'CHF9'},
  {name: 'of an unknown kind', seat: {type: NON_EXISTENT}, type: REGULAR, price: '€8'},
  {name: 'taken by others', seat: {type: LEGROOM, status: UNAVAILABLE}, type: DISABLED, price: ''},
  {
    name: 'taken by the booking itself',
    seat: {type: LEGROOM, status: UNAVAILABLE},
    holder: noor,
    type: LEGROOM,
    price: '',
  },
  {name: 'for the crew', seat: {type: DISABLED}, type: DISABLED, price: ''},
])('a seat $name', ({seat, holder, type, price}) => {
  const whole = {status: AVAILABLE, type: REGULAR, price: euros(8), ...seat} as SeatDTO;
  expect([getSeatType(whole, holder), getSeatPrice(whole)]).toEqual([type, price]);
});

test.each([
  {type: REGULAR, lowestPrice: euros(10), highestPrice: euros(25), text: '€10-25'},
  {type: REGULAR, lowestPrice: euros(10), highestPrice: euros(10), text: '€10'},
  {
    type: REGULAR,
    lowestPrice: {amount: 0, currency: ''},
    highestPrice: {amount: 0, currency: ''},
    text: '€0',
  },
  {type: DISABLED, lowestPrice: euros(10), highestPrice: euros(25), text: ''},
])('prices from $lowestPrice.amount to $highestPrice.amount read "$text"', ({text, ...legend}) => {
  expect(getPriceRange(legend)).toBe(text);
});

test('only who has two names has initials', () => {
  expect([getPassengerInitials(noor), getPassengerInitials({...noor, lastName: ''})]).toEqual(['N.D.', '']);
});
