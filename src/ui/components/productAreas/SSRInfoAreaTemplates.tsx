/*
 * Each template draws one SSRInfoArea with the icon, segment and button that fit its subject, so a
 * screen passes only texts and handlers. Content texts are spread first, the caller's remaining
 * props next where a template takes them, and the fixed props last, so a later value replaces an
 * earlier one of the same name. SSRInfoAreaTemplates gathers them, and the lounge area made
 * elsewhere, under one object.
 */
import {View} from 'react-native';
import {ProductCodeEnum, SegmentButtonKeyEnum} from '../../../common/enums';
import {type IconName, IconsCatalog} from '../../../common/IconsCatalog';
import type {SSRInfoAreaKontentProps} from '../../../content/elements/componentTexts';
import {ButtonStatesEnum} from '../../controls/buttons/useButton';
import {useThemeV2} from '../../theme/ThemeProviderV2';
import {LoungeSSRInfoArea} from './LoungeSSRInfoArea';
import {ButtonTypeEnum, SSRInfoArea, type SSRInfoAreaProps} from './SSRInfoArea';

type Data = {data: SSRInfoAreaKontentProps};

type ProductProps = Data &
  Pick<SSRInfoAreaProps, 'passengerList' | 'headerTestId' | 'passengerContainerTestId'> & {
    isButtonVisible?: boolean;
    onButtonPress?: () => void;
  };

/**
 * The color comes from a hook called among the props, so this has to be rendered as a component
 * and not called as a plain function. The button is passed even when there is no onButtonPress.
 */
const OutstandingPaymentSSRInfoArea = ({data, onButtonPress}: Data & {onButtonPress?: () => void}) => (
  <SSRInfoArea
    {...data}
    icon={{
      name: IconsCatalog.WarningCircle,
      color: useThemeV2().theme.semanticColors.icon.system.error.primary,
    }}
    button={{label: data.buttonLabel, onPress: onButtonPress}}
    buttonType={ButtonTypeEnum.Primary}
  />
);

const PendingPaymentSSRInfoArea = ({data}: Data) => (
  <SSRInfoArea
    {...data}
    icon={{
      name: IconsCatalog.WarningTriangular,
      color: useThemeV2().theme.semanticColors.icon.system.warning.primary,
    }}
  />
);

/**
 * The product is set after both spreads, so neither texts nor caller can replace it. It matters to
 * describeProduct, which counts the kilos of a baby only when the product contains this code.
 */
const HoldLuggageSSRInfoArea = ({
  data,
  isButtonVisible,
  onButtonPress,
  ...others
}: ProductProps & Pick<SSRInfoAreaProps, 'holdLuggageInfantInfo' | 'holdLuggageMaximumWeightInfoText'>) => (
  <SSRInfoArea
    {...data}
    {...others}
    icon={{name: IconsCatalog.HoldLuggageB}}
    product={ProductCodeEnum.HoldLuggage}
    segmentedButtonType={SegmentButtonKeyEnum.Baggage}
    button={isButtonVisible ? {label: data.buttonLabel, onPress: onButtonPress} : undefined}
  />
);

/**
 * isButtonDisabled counts only together with isButtonVisible: without the latter the button is
 * undefined, whatever its state would have been.
 */
const HandLuggageSSRInfoArea = ({
  data,
  isButtonVisible,
  isButtonDisabled,
  onButtonPress,
  onPressExtraIcon,
  ...others
}: ProductProps & {
  isButtonDisabled?: boolean;
  shouldHideButtonIcon?: boolean;
  onPressExtraIcon?: () => void;
}) => (
  <SSRInfoArea
    {...data}
    {...others}
    icon={{name: IconsCatalog.HandLuggageA}}
    extraIconPressAction={onPressExtraIcon}
    segmentedButtonType={SegmentButtonKeyEnum.Baggage}
    badgeConfig={{text: data.badgeText}}
    button={
      isButtonVisible
        ? {
            label: data.buttonLabel,
            state: isButtonDisabled ? ButtonStatesEnum.Disabled : ButtonStatesEnum.Default,
            onPress: onButtonPress,
          }
        : undefined
    }
  />
);

const SeatSSRInfoArea = ({data, isButtonVisible, onButtonPress, ...others}: ProductProps) => (
  <View testID="seat-ssr-info-area">
    <SSRInfoArea
      {...data}
      {...others}
      icon={{name: IconsCatalog.Seat}}
      segmentedButtonType={SegmentButtonKeyEnum.Seats}
      button={isButtonVisible ? {label: data.buttonLabel, onPress: onButtonPress} : undefined}
    />
  </View>
);

/**
 * The caller picks the icon, as this one template serves more than one kind of luggage.
 */
const PreCheckInLuggageSSRInfoArea = ({
  data,
  iconName,
}: {
  data: Pick<SSRInfoAreaProps, 'title' | 'subtitle'>;
  iconName: IconName;
}) => <SSRInfoArea {...data} icon={{name: iconName}} />;

/** The areas of a booking by what they are about. */
export const SSRInfoAreaTemplates = {
  OutstandingPayment: OutstandingPaymentSSRInfoArea,
  PendingPayment: PendingPaymentSSRInfoArea,
  HoldLuggage: HoldLuggageSSRInfoArea,
  HandLuggage: HandLuggageSSRInfoArea,
  Seat: SeatSSRInfoArea,
  PreCheckInLuggage: PreCheckInLuggageSSRInfoArea,
  Lounge: LoungeSSRInfoArea,
};
