import {PassengerPreviousProductCodeEnum, ProductCodeEnum} from '../../../common/enums';
import {EMPTY_STRING, PLUS} from '../../../common/general';

/** A passenger as the booking knows them, with what they have of the product that an area is about. */
export type PassengerEntry = {
  firstName?: string;
  lastName?: string;
  infant?: {firstName?: string; lastName?: string};
  passengerBoughtProduct?: {
    code: string;
    isBought?: boolean;
    /** The number of a seat, the kilos of a bag. */
    value?: number | string;
    previousCode?: string;
  };
};

export type ProductTexts = {
  /** Code of the product that the area is about. */
  product?: string;
  productSelectedText?: string;
  holdLuggageInfantInfo?: string;
  holdLuggageMaximumWeightInfoText?: string;
};

/** What a baby adds to the hold luggage of the passenger it travels with. */
const BABY_KILOS = 10;
/** Nobody may lift a heavier bag. */
const MAXIMUM_KILOS = 32;

const EARLIER_CODES: readonly string[] = Object.values(PassengerPreviousProductCodeEnum);

/** What to say of the product that a passenger has, and what to know about it. */
export const describeProduct = ({
  infant,
  passengerBoughtProduct,
  product,
  productSelectedText = EMPTY_STRING,
  holdLuggageInfantInfo,
  holdLuggageMaximumWeightInfoText,
}: PassengerEntry & ProductTexts) => {
  const {code = EMPTY_STRING, isBought = false, value, previousCode} = passengerBoughtProduct ?? {};
  const isSeat = code === ProductCodeEnum.Seat;
  const isHoldLuggage = code.includes(ProductCodeEnum.HoldLuggage);
  const babyKilos = infant && product?.includes(ProductCodeEnum.HoldLuggage) ? BABY_KILOS : 0;
  const babyNote = babyKilos ? holdLuggageInfantInfo : undefined;

  const getText = () => {
    if (isSeat) return String(value ?? EMPTY_STRING);
    if (!isHoldLuggage) return productSelectedText;
    const bag = `${value} ${productSelectedText}`;
    return babyNote ? `${bag} ${PLUS} ${babyKilos} ${productSelectedText}` : bag;
  };
  const isHeavy = isHoldLuggage && Number.parseFloat(String(value)) + babyKilos > MAXIMUM_KILOS;
  return {
    /** Nothing for a passenger without the product. */
    boughtText: isBought ? getText() : undefined,
    notes: [babyNote, isHeavy ? holdLuggageMaximumWeightInfoText : undefined].filter(note => note),
    isOfEarlierProduct: !isSeat && !isHoldLuggage && EARLIER_CODES.includes(previousCode ?? EMPTY_STRING),
  };
};
