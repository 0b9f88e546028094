import {getCause} from '../../core/net/http.types';
import {HTTPCodes} from '../../core/net/httpConstants';
import {createAppAsyncThunk} from '../../core/store/createAppAsyncThunk';
import {keepEqual} from '../../core/store/keepEqual';
import {SLICE_NAME} from '../../core/store/sliceNames';
import type {AvailabilityDTO} from '../convertAvailability';
import {PRODUCTS, type ProductSlot} from '../products';
import type {UpdateProductsRequest} from '../wire/products';
import type {SessionEnvelope} from '../wire/session';
import {callSession, getTokenType, type SessionCall, takeData} from './callSession';

/** Reads what can be bought of one kind, puts some of it into the session, and takes it out again. */

export type ProductUpdateRequest = UpdateProductsRequest & {sessionId: string};
export type ProductDeleteRequest = {
  sessionId: string;
  flightIds: string[];
  productCode: string;
  passengerNumbers: number[];
};

type Names = {read: string; add: string; remove: string};

const createProductCalls = (slot: ProductSlot, names: Names) => {
  const {convert} = PRODUCTS[slot];
  const include = PRODUCTS[slot].include.join();
  const createCall = <Request>(name: string, getCall: (request: Request) => SessionCall) =>
    createAppAsyncThunk<AvailabilityDTO, Request>(
      `${SLICE_NAME.SHOPPING}/${name}`,
      async (request, {getState, dispatch, rejectWithValue}) => {
        const specificTokenType = getTokenType(getState());
        const answer = await callSession<SessionEnvelope>(dispatch, {
          ...getCall(request),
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

export const PRODUCT_CALLS = {
  handLuggage: createProductCalls('handLuggage', {
    read: 'getCabinLuggageAvailableProductsFromApi',
    add: 'updateCabinLuggageProductToApi',
    remove: 'deleteCabinLuggageFromApi',
  }),
  holdLuggage: createProductCalls('holdLuggage', {
    read: 'getHoldLuggageAvailableProductsFromApi',
    add: 'updateHoldLuggageProductToApi',
    remove: 'deleteHoldLuggageProductFromApi',
  }),
  lounge: createProductCalls('lounge', {
    read: 'getLoungeAvailableProductsFromApi',
    add: 'updateLoungeProductToApi',
    remove: 'deleteLoungeProductFromApi',
  }),
} satisfies Record<ProductSlot, unknown>;

export const {
  read: getCabinLuggageAvailableProductsFromApi,
  add: updateCabinLuggageProductToApi,
  remove: deleteCabinLuggageProductFromApi,
} = PRODUCT_CALLS.handLuggage;
export const {
  read: getHoldLuggageAvailableProductsFromApi,
  add: updateHoldLuggageProductToApi,
  remove: deleteHoldLuggageProductFromApi,
} = PRODUCT_CALLS.holdLuggage;
export const {
  read: getLoungeAvailableProductsFromApi,
  add: updateLoungeProductToApi,
  remove: deleteLoungeProductFromApi,
} = PRODUCT_CALLS.lounge;
