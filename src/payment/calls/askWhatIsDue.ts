import {PaymentStatusEnum} from '../../common/enums';
import {EMPTY_STRING} from '../../common/general';
import {HTTPCodes} from '../../core/net/httpConstants';
import type {AppDispatch, RootState} from '../../core/store/RootState';
import {readFinancialSummary} from '../../shopping/shoppingSlice';

type Due = {
  /** There is something to pay, and no bank is dealing with it. */
  isDue: boolean;
  /** Nothing is due any more, or the bank still deals with an earlier payment, or the session has gone. */
  isSettled: boolean;
  status: number;
};

/** Neither of the two when nobody tells. */
export const askWhatIsDue =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<Due> => {
    const {sessionId = EMPTY_STRING} = getState().shopping.session.data;
    const {status, money} = await dispatch(readFinancialSummary(sessionId));
    const isPending = money?.incompletePayments?.some(
      ({paymentStatus}) => paymentStatus === PaymentStatusEnum.Pending,
    );
    const isDue = money !== undefined && money.balanceDue > 0 && !isPending;
    // What was chosen in a session goes with it.
    return {isDue, isSettled: !isDue && (money !== undefined || status === HTTPCodes.NOT_FOUND), status};
  };
