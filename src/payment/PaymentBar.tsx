import {type ComponentProps, useState} from 'react';
import type {Price} from '../common/prices';
import type {PaymentPageDTO} from '../content/pages/payment';
import {TotalPriceArea} from '../ui/components/TotalPriceArea';

type Props = Pick<
  ComponentProps<typeof TotalPriceArea>,
  'price' | 'buttonLabel' | 'onPress' | 'withoutAnimation'
> & {
  texts: PaymentPageDTO['totalPriceArea'];
  /** Why it may take something else. */
  doubt?: string;
  /** By the page before. */
  shownAmount?: number;
};

/** What a payment will take. When that is no longer what was shown at the last press, it says so. */
export const PaymentBar = ({
  texts: {total, amountChanged},
  price,
  doubt,
  shownAmount,
  onPress,
  ...others
}: Props) => {
  const [agreed, setAgreed] = useState<Price['amount']>(shownAmount);
  return (
    <TotalPriceArea
      {...others}
      description={total}
      price={price}
      errorLabel={doubt ?? amountChanged}
      isErrorVisible={doubt !== undefined || (agreed !== undefined && agreed !== price.amount)}
      onPress={press => {
        setAgreed(price.amount);
        onPress(press);
      }}
    />
  );
};
