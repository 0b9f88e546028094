import {useMemo} from 'react';
import {useNavigationUtils} from '../../core/navigation/useNavigationUtils';
import {useAppDispatch} from '../../core/store/hooks';
import {giveUpSession} from '../../shopping/shared/giveUpSession';
import {resetPaymentFromStore} from '../paymentSlice';

/**
 * The ways out of a payment, also when nobody knows yet how it ends: the booking tells what has been paid. They
 * forget and leave at once, or the pages below would wake up.
 */
export const useEndPayment = () => {
  const dispatch = useAppDispatch();
  const {resetStackToManageBookingEntry} = useNavigationUtils();
  return useMemo(() => {
    const forgetPayment = () => {
      dispatch(resetPaymentFromStore());
      dispatch(giveUpSession());
    };
    return {
      forgetPayment,
      /** And goes to the booking. */
      endPayment: () => {
        forgetPayment();
        resetStackToManageBookingEntry();
      },
    };
  }, [dispatch, resetStackToManageBookingEntry]);
};
