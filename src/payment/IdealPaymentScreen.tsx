import {useTexts} from '../content/pages/useTexts';
import {useAppSelector} from '../core/store/hooks';
import {Page} from '../ui/components/pages/Page';
import {useTryAgain} from '../ui/controls/buttons/useTryAgain';
import {IdealPaymentInfo} from './ideal/IdealPaymentInfo';
import {LoadingFailed} from './LoadingFailed';
import {NothingDue} from './NothingDue';
import {PaymentBar} from './PaymentBar';
import {PAYMENT_METHODS} from './paymentMethods';
import {payWithIdealApi} from './paymentSlice';
import {usePay} from './usePay';

/** For banks that have to be chosen before. Nothing in the app leads here: iDEAL asks for the bank itself. */
const IdealPaymentScreen = () => {
  const texts = useTexts('payment');
  const {dialogs, iDeal, selectPaymentMethod, totalPriceArea} = texts.data;
  const {paymentInit, paymentMethods} = useAppSelector(({payment}) => payment);
  const {balanceDue, currency} = useAppSelector(({shopping}) => shopping.session.data.financialSummary) ?? {};
  const {pay, payAgain} = usePay(dialogs.progress, dialogs.failedToLoad);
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
            <PaymentBar
              texts={totalPriceArea}
              price={{amount: balanceDue, currency}}
              buttonLabel={totalPriceArea.payWithIDeal}
              onPress={submit(issuerId => pay(payWithIdealApi({issuerId})))}
            />
          )}
        />
      ) : null}
      <NothingDue texts={texts.data} />
    </Page>
  );
};

export default IdealPaymentScreen;
