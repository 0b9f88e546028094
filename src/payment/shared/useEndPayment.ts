import {useMemo} from 'react';
import {useNavigationUtils} from '../../core/navigation/useNavigationUtils';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {clearShopping, setStoredSession} from '../../shopping/shoppingSlice';
import {resetPaymentFromStore} from '../paymentSlice';

/**
 * The ways out of a payment. All of them end on the booking, which tells what has been paid. They forget and
 * leave at once, or the pages below would wake up.
 */
export const useEndPayment = () => {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(({auth}) => auth.tokens.isLoggedIn);
  const {resetStackToManageBookingEntry} = useNavigationUtils();
  return useMemo(() => {
    const endPayment = () => {
      dispatch(resetPaymentFromStore());
      dispatch(clearShopping());
      resetStackToManageBookingEntry(isLoggedIn);
    };
    /** The bank may still finish, and needs the session for it: nobody ends that one any more. */
    const forgetPayment = () => {
      dispatch(setStoredSession({}));
      dispatch(resetPaymentFromStore());
      dispatch(clearShopping());
    };
    return {
      /** When it has been paid. */
      endPayment,
      forgetPayment,
      /** When nobody knows yet how it ends. */
      leaveToBank: () => {
        forgetPayment();
        resetStackToManageBookingEntry(isLoggedIn);
      },
    };
  }, [dispatch, isLoggedIn, resetStackToManageBookingEntry]);
};
