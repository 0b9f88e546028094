import {HTTPCodes} from '../../core/net/httpConstants';
import {httpService} from '../../core/net/httpService';
import {createAppAsyncThunk} from '../../core/store/createAppAsyncThunk';
import {
  convertPaymentDetailsApiToDto,
  convertPaymentMethodsApiToDto,
  type PaymentDetailsDTO,
  type PaymentMethodsDTO,
} from '../convertPayment';
import type {PaymentDetailsEnvelope, PaymentMethods} from '../wire/answers';
import {describeSession, forPayer, getPaymentAddress} from './askPaymentService';
import type {Hidden} from './pay';

/** What can be paid with, where the traveller lives. */
export const getPaymentMethodsFromApi = createAppAsyncThunk<PaymentMethodsDTO, void>(
  'payment/getPaymentMethods',
  async (_, {getState, rejectWithValue}) => {
    const {pointOfSale} = describeSession(getState());
    const {status, data} = await httpService.get<PaymentMethods>(
      getPaymentAddress(`methods?pointOfSale=${pointOfSale}`),
      forPayer(),
    );
    return status === HTTPCodes.SUCCESS && data
      ? convertPaymentMethodsApiToDto(data)
      : rejectWithValue({status});
  },
);

/** The brands and the fee of a card, by the digits that are known so far. */
export const getPaymentMethodDetailsFromApi = createAppAsyncThunk<
  PaymentDetailsDTO,
  Hidden<{cardNumber: string}>
>('payment/getPaymentMethodDetails', async (card, {getState, rejectWithValue}) => {
  const {selectedPaymentType} = getState().payment.paymentInit;
  const {status, data} = await httpService.post<PaymentDetailsEnvelope>(
    getPaymentAddress(`${selectedPaymentType}/details`),
    {...describeSession(getState()), ...card()},
    forPayer({bypassConcurrencyCheck: true}),
  );
  return status === HTTPCodes.SUCCESS && data
    ? convertPaymentDetailsApiToDto(data)
    : rejectWithValue({status});
});
