import {getCause} from '../../core/net/http.types';
import {HTTPCodes} from '../../core/net/httpConstants';
import {createAppAsyncThunk} from '../../core/store/createAppAsyncThunk';
import {keepEqual} from '../../core/store/keepEqual';
import {SLICE_NAME} from '../../core/store/sliceNames';
import {
  convertCabinLuggageAvailabilityApiToDto,
  convertHoldLuggageAvailabilityApiToDto,
  convertLoungeAvailabilityApiToDto,
} from '../convertAvailability';
import type {ProductSlot, ShoppingState} from '../shoppingState';
import type {UpdateProductsRequest} from '../wire/products';
import type {Session, SessionEnvelope} from '../wire/session';
import {askSession, getTokenType, type Question, takeData} from './askSession';

/** Reads what can be bought of one kind, puts some of it into the session, and takes it out again. */

export type ProductUpdateRequest = UpdateProductsRequest & {sessionId: string};
export type ProductDeleteRequest = {
  sessionId: string;
  flightIds: string[];
  productCode: string;
  passengerNumbers: number[];
};

type ProductKind<Availability> = {
  slot: ProductSlot;
  include: string;
  convert: (session: Session, live: ShoppingState['session']['data']) => Availability;
  names: {read: string; add: string; remove: string};
};

const createProductCalls = <Availability>({slot, include, convert, names}: ProductKind<Availability>) => {
  const createCall = <Request>(name: string, getQuestion: (request: Request) => Question) =>
    createAppAsyncThunk<Availability, Request>(
      `${SLICE_NAME.SHOPPING}/${name}`,
      async (request, {getState, dispatch, rejectWithValue}) => {
        const specificTokenType = getTokenType(getState());
        const answer = await askSession<SessionEnvelope>(dispatch, {
          ...getQuestion(request),
          specificTokenType,
        });
        const {productAvailability, session} = getState().shopping;
        const availability = takeData(answer, HTTPCodes.SUCCESS, data =>
          keepEqual(productAvailability[slot].data, convert(data, session.data)),
        );
        return availability ?? rejectWithValue(getCause(answer));
      },
    );
  return {
    slot,
    read: createCall<string>(names.read, sessionId => ({sessionId, path: `?include=${include}`})),
    add: createCall<ProductUpdateRequest>(names.add, ({sessionId, products}) => ({
      sessionId,
      method: 'post',
      path: `/products?include=${include}`,
      body: {products},
    })),
    remove: createCall<ProductDeleteRequest>(
      names.remove,
      ({sessionId, productCode, passengerNumbers, flightIds}) => {
        const passengers = passengerNumbers.map(number => `passengerNumbers=${number}&`).join('');
        const flights = flightIds.map(id => `flightIds=${encodeURIComponent(id)}&`).join('');
        return {
          sessionId,
          method: 'delete',
          path: `/products/${encodeURIComponent(productCode)}?${passengers}${flights}include=${include}`,
        };
      },
    ),
  };
};

const cabinLuggage = createProductCalls({
  slot: 'handLuggage',
  include: 'cabinluggageProducts,products',
  convert: convertCabinLuggageAvailabilityApiToDto,
  names: {
    read: 'getCabinLuggageAvailableProductsFromApi',
    add: 'updateCabinLuggageProductToApi',
    remove: 'deleteCabinLuggageFromApi',
  },
});
const holdLuggage = createProductCalls({
  slot: 'holdLuggage',
  include: 'holdLuggageProducts',
  convert: convertHoldLuggageAvailabilityApiToDto,
  names: {
    read: 'getHoldLuggageAvailableProductsFromApi',
    add: 'updateHoldLuggageProductToApi',
    remove: 'deleteHoldLuggageProductFromApi',
  },
});
const lounge = createProductCalls({
  slot: 'lounge',
  include: 'loungeProducts,products',
  convert: convertLoungeAvailabilityApiToDto,
  names: {
    read: 'getLoungeAvailableProductsFromApi',
    add: 'updateLoungeProductToApi',
    remove: 'deleteLoungeProductFromApi',
  },
});

export const PRODUCT_CALLS = {handLuggage: cabinLuggage, holdLuggage, lounge};

export const {
  read: getCabinLuggageAvailableProductsFromApi,
  add: updateCabinLuggageProductToApi,
  remove: deleteCabinLuggageProductFromApi,
} = cabinLuggage;
export const {
  read: getHoldLuggageAvailableProductsFromApi,
  add: updateHoldLuggageProductToApi,
  remove: deleteHoldLuggageProductFromApi,
} = holdLuggage;
export const {
  read: getLoungeAvailableProductsFromApi,
  add: updateLoungeProductToApi,
  remove: deleteLoungeProductFromApi,
} = lounge;
