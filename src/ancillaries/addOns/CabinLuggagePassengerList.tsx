/*
 * Lists the passengers of one flight in a BoundArea, each with a check box for the same product.
 * For each passenger it looks the product up by its code and derives from it whether the row is
 * included, selected, open or sold out. Nothing is stored here: a toggle goes to the caller with
 * the passenger's number, and the new bound comes back as a prop.
 */
import type {ComponentProps} from 'react';
import {getFullName} from '../../common/general';
import type {Price} from '../../common/prices';
import type {PassengerProductsDTO} from '../../shopping/shoppingSlice';
import {BoundArea} from './BoundArea';
import {CabinLuggagePassenger} from './CabinLuggagePassenger';
import {type Bound, countPlaces, getPlacesText, getTotalAmount} from './productChoices';

type Row = {price?: Price; originalPrice?: Price; subLabel?: string};

/**
 * These four are not read here; they are gathered in the rest of the props and passed on to
 * BoundArea.
 */
type Props = Pick<ComponentProps<typeof BoundArea>, 'title' | 'iconName' | 'route' | 'totalText'> & {
  bound: Bound;
  /** What each passenger can have one of. */
  productCode: string;
  /** What a row says beside the name of a passenger who has it, or has not. */
  getRow: (passenger: PassengerProductsDTO, isTaken: boolean) => Row;
  placesTexts: Parameters<typeof getPlacesText>[2];
  includedText: string;
  infantText: string;
  handleSelectionToggle: (passengerNumber: number) => void;
};

/** Who is to have a cabin bag, or to go to the lounge. */
export const CabinLuggagePassengerList = ({
  bound,
  productCode,
  getRow,
  placesTexts,
  includedText,
  infantText,
  handleSelectionToggle,
  ...area
}: Props) => {
  // Counted once, for the whole flight rather than for each passenger.
  const hasPlaces = countPlaces(bound, productCode) > 0;
  return (
    <BoundArea
      {...area}
      warning={getPlacesText(bound, productCode, placesTexts)}
      total={getTotalAmount([bound])}
    >
      {bound.passengers.map(passenger => {
        const {passengerNumber, infant, products} = passenger;
        // A passenger without this product still gets a row, but a locked one, since nothing then
        // says they are eligible.
        const product = products.find(({code}) => code === productCode);
        const isIncluded = Boolean(product?.isBought);
        const isSelected = Boolean(product?.isSelected);
        // What getRow gives is spread first, so the props after it win. Sold out is meant only for
        // those who have none: with no places left, a passenger who has selected one keeps an open
        // row and can give it back, while the others read that it is sold out.
        return (
          <CabinLuggagePassenger
            key={passengerNumber}
            {...getRow(passenger, isSelected || isIncluded)}
            name={getFullName(passenger)}
            infantInfo={infant?.firstName && `${getFullName(infant)} - ${infantText}`}
            includedText={includedText}
            soldOutText={placesTexts.soldOut}
            isSelected={isSelected}
            isEnabled={Boolean(product?.isEligible)}
            isIncluded={isIncluded}
            isSoldOut={!hasPlaces && !isSelected && !isIncluded}
            handleSelectionToggle={() => handleSelectionToggle(passengerNumber)}
          />
        );
      })}
    </BoundArea>
  );
};
