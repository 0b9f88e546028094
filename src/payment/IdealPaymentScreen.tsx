import {useTexts} from '../content/pages/useTexts';
import {useAppSelector} from '../core/store/hooks';
import {Page} from '../ui/components/pages/Page';
import {TotalPriceArea} from '../ui/components/TotalPriceArea';
import {useTryAgain} from '../ui/controls/buttons/useTryAgain';
import {IdealPaymentInfo} from './ideal/IdealPaymentInfo';
import {LoadingFailed} from './LoadingFailed';
import {PAYMENT_METHODS} from './paymentMethods';
import {payWithIdealApi} from './paymentSlice';
import {usePay} from './usePay';

/** For banks that have to be chosen before. Nothing in the app leads here: iDEAL asks for the bank itself. */
const IdealPaymentScreen = () => {
  const texts = useTexts('payment');
  const {dialogs, iDeal, selectPaymentMethod, totalPriceArea} = texts.data;
  const {paymentInit, paymentMethods} = useAppSelector(({payment}) => payment);
  const {balanceDue, currency} = useAppSelector(({shopping}) => shopping.session.data.financialSummary) ?? {};
  const {pay, payAgain} = usePay(dialogs.failedToLoad);
  const tryAgain = useTryAgain(payAgain);
  const hasFailed = paymentInit.error !== undefined;
  return (
    <Page texts={texts} title={selectPaymentMethod.iDeal} isList>
      {hasFailed && <LoadingFailed {...tryAgain} texts={dialogs.failedToLoad} />}
      {!hasFailed && balanceDue && currency ? (
        <IdealPaymentInfo
          texts={iDeal}
          issuers={paymentMethods.methods[PAYMENT_METHODS.ideal]?.issuers ?? []}
          buttonArea={submit => (
            <TotalPriceArea
              description={totalPriceArea.total}
              price={{amount: balanceDue, currency}}
              buttonLabel={totalPriceArea.payWithIDeal}
              onPress={submit(issuerId => pay(payWithIdealApi({issuerId})))}
            />
          )}
        />
      ) : null}
    </Page>
  );
};

export default IdealPaymentScreen;
