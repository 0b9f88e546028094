import {useEffect, useEffectEvent} from 'react';
import {useAppDispatch, useAppSelector} from '../../core/store/hooks';
import {
  getPaymentStatusForResultFromApi,
  getStatusForSelectedMethodFromApi,
  updateAuthorizePaymentToApi,
} from '../paymentSlice';

/** Asks how a payment stands until that is known, and hands over what the traveller brings back from the bank. */
export const usePaymentQuestions = () => {
  const dispatch = useAppDispatch();
  const {transactionId, link, polling, redirect, authorizationResult} = useAppSelector(
    ({payment}) => payment.paymentStatus,
  );
  const askById = useEffectEvent(() => {
    if (transactionId) dispatch(getPaymentStatusForResultFromApi());
  });

  useEffect(() => {
    if (!polling?.enabled) return;
    const askAgain = () => {
      if (link && !redirect.isCompleted) dispatch(getStatusForSelectedMethodFromApi(link));
      else dispatch(getPaymentStatusForResultFromApi());
    };
    const timer = setTimeout(askAgain, polling.intervalTime);
    return () => clearTimeout(timer);
  }, [dispatch, polling, link, redirect.isCompleted]);

  useEffect(() => {
    if (link) dispatch(getStatusForSelectedMethodFromApi(link));
  }, [dispatch, link]);

  useEffect(() => {
    const isRefused = authorizationResult.isNecessary && authorizationResult.isFailed;
    if (!isRefused) askById();
  }, [authorizationResult]);

  useEffect(() => {
    if (redirect.result !== undefined) dispatch(updateAuthorizePaymentToApi());
    // Some banks say nothing, as after a cancel: then the status tells.
    else if (redirect.isCompleted) askById();
  }, [dispatch, redirect]);
};
