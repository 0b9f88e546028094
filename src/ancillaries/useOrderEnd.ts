import {useNavigation} from '@react-navigation/native';
import type {ProductCategoryEnum} from '../common/enums';
import {getNumberWithTwoDecimals} from '../common/prices';
import {MAIN_PATHS, MANAGE_BOOKING_PATHS, SUBROUTED_MAIN_PATHS} from '../common/routeNames';
import type {GeneralDialogDTO} from '../content/elements/generalItems';
import {goTo} from '../core/navigation/goTo';
import {useAppDispatch} from '../core/store/hooks';
import {useEndPayment} from '../payment/shared/useEndPayment';
import {setSelectedPaymentSession} from '../shopping/shoppingSlice';

/**
 * Leads on from an order: to the payment, which says when it takes something else than the page has shown, or to thanks
 * where nothing is due, by default those for any payment.
 */
export const useOrderEnd = (category: ProductCategoryEnum, thanks?: GeneralDialogDTO) => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const {endPayment} = useEndPayment();
  return (next: 'due' | 'paid', shownAmount: number) => {
    const {PAYMENT, PAYMENT_RESULT} = MANAGE_BOOKING_PATHS;
    dispatch(setSelectedPaymentSession(category));
    if (next === 'due')
      goTo(navigation, SUBROUTED_MAIN_PATHS.MANAGE_BOOKING, {
        screen: PAYMENT,
        params: {shownAmount: getNumberWithTwoDecimals(shownAmount)},
      });
    else if (!thanks) goTo(navigation, SUBROUTED_MAIN_PATHS.MANAGE_BOOKING, {screen: PAYMENT_RESULT});
    else
      goTo(navigation, MAIN_PATHS.COMMON_SUCCESS, {
        header: thanks.title,
        title: thanks.title,
        imageUrl: thanks.image,
        details: thanks.text,
        primaryButtonConfig: {label: thanks.primaryButtonText, onPress: endPayment},
        customOnGoBack: endPayment,
      });
  };
};
