import type {ComponentProps} from 'react';
import type {Price} from '../../common/prices';
import type {PaymentPageDTO} from '../../content/pages/payment';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {Text} from '../../ui/controls/texts/Text';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {PaymentBar} from '../PaymentBar';
import {AcceptedCards} from './AcceptedCards';
import {CreditCardInfo} from './CreditCardInfo';
import type {CardFormValues} from './cardForm';

type Props = Omit<
  ComponentProps<typeof CreditCardInfo>,
  'texts' | 'paymentAccessibilityDto' | 'buttonArea' | 'children'
> & {
  texts: PaymentPageDTO;
  price: Price;
  onPay: (values: CardFormValues) => void;
};

/** The cards that can be used, the form for one, and what it will pay. */
export const CreditCardPayment = ({texts, price, onPay, ...form}: Props) => {
  const {creditCard, paymentAccessibility, totalPriceArea} = texts;
  return (
    <CreditCardInfo
      {...form}
      texts={creditCard}
      paymentAccessibilityDto={paymentAccessibility}
      buttonArea={submit => (
        <PaymentBar
          texts={totalPriceArea}
          price={price}
          doubt={form.isPaymentDetailsError ? creditCard.feeUnknown : undefined}
          buttonLabel={totalPriceArea.payWithCreditCard}
          onPress={submit(onPay)}
          withoutAnimation
        />
      )}
    >
      <Text
        text={creditCard.title}
        accessibilityRole={AccessibilityRoles.HEADER}
        presetV2={TypographyPresetsEnum.BodyLBold}
      />
      <AcceptedCards label={paymentAccessibility.acceptedCardProviders} />
    </CreditCardInfo>
  );
};
