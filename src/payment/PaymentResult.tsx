import {useEffect, useEffectEvent} from 'react';
import {useAnalyticsEvents} from '../analytics/useAnalyticsEvents';
import {ProductCategoryEnum} from '../common/enums';
import {useTexts} from '../content/pages/useTexts';
import {useAppDispatch, useAppSelector} from '../core/store/hooks';
import {storeReview} from '../platform/storeReview';
import {setSelectedPaymentSession} from '../shopping/shoppingSlice';
import {Page} from '../ui/components/pages/Page';
import {SuccessMessage} from '../ui/components/pages/SuccessMessage';
import {useEndPayment} from './shared/useEndPayment';

const REPORTED: readonly (ProductCategoryEnum | undefined)[] = [
  ProductCategoryEnum.Seat,
  ProductCategoryEnum.HoldLuggage,
  ProductCategoryEnum.CabinLuggage,
];

type SuccessProps = {
  title: string;
  desc: string;
  buttonLabel: string;
  onPress: () => void;
  imageUrl?: string;
};

const PaymentSuccess = ({title, desc, buttonLabel, onPress, imageUrl}: SuccessProps) => (
  <SuccessMessage
    imageUrl={imageUrl}
    title={title}
    details={desc}
    buttons={[{label: buttonLabel, onPress}]}
  />
);

/** Thanks for a payment that went through. */
const PaymentResult = () => {
  const dispatch = useAppDispatch();
  const texts = useTexts('payment');
  const {session, selectedPaymentSession, productAvailability} = useAppSelector(({shopping}) => shopping);
  const {trackRevenue} = useAnalyticsEvents();
  const {endPayment} = useEndPayment();
  const {title, text, image, primaryButtonText} = texts.data.dialogs.success;

  const report = useEffectEvent(() => {
    if (!selectedPaymentSession || !REPORTED.includes(selectedPaymentSession)) return;
    const {holdLuggage, handLuggage} = productAvailability;
    trackRevenue(session.data, selectedPaymentSession, holdLuggage.data, handLuggage.data);
    dispatch(setSelectedPaymentSession(undefined));
  });
  useEffect(() => {
    storeReview.ask();
    report();
  }, []);

  return (
    <Page texts={texts} title={title} bar={{hideLeftIcon: true}} onBack={endPayment}>
      <PaymentSuccess
        title={title}
        desc={text}
        buttonLabel={primaryButtonText}
        imageUrl={image}
        onPress={endPayment}
      />
    </Page>
  );
};

export default PaymentResult;
