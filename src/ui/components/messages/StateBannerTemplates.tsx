/*
 * Turns content texts and press handlers into the props of `StateBanner`, in one form for
 * information and two for errors. A label and its handler are first joined by `getButton`, and if
 * either is missing the banner gets undefined and draws no button. Both error forms go through
 * `ErrorStateBanner`, which adds the coloured icon and announces the title.
 */
import {type IconName, IconsCatalog} from '../../../common/IconsCatalog';
import type {StateBannerKontentProps} from '../../../content/elements/componentTexts';
import type {ButtonTypesEnum} from '../../controls/buttons/useButton';
import {useAnnouncement} from '../../controls/speech/useAnnouncement';
import {useThemeV2} from '../../theme/ThemeProviderV2';
import {StateBanner, type StateBannerButton, type StateBannerProps} from './StateBanner';

type ErrorProps = Partial<StateBannerKontentProps> &
  Pick<StateBannerProps, 'containerStyle' | 'buttonContainerStyle'> & {
    onPressFirstButton?: () => void;
    onPressSecondButton?: () => void;
  };

type InformationProps = ErrorProps &
  Pick<StateBannerProps, 'isLogoutUserTripExists'> & {
    /**
     * Changes the look of a button but cannot create one: it is ignored unless the label and
     * handler are both there.
     */
    firstButton?: {type?: ButtonTypesEnum};
    secondButton?: {type?: ButtonTypesEnum};
  };

/** A button needs both: some texts have labels for which a screen has no use. */
const getButton = (label?: string, onPress?: () => void): StateBannerButton | undefined =>
  label && onPress ? {label, onPress} : undefined;

const InformationStateBanner = ({
  image,
  firstButtonLabel,
  secondButtonLabel,
  onPressFirstButton,
  onPressSecondButton,
  firstButton,
  secondButton,
  ...others
}: InformationProps) => {
  // Done before the override is merged, so that `{type}` alone does not count as a button. A label
  // "Log in" without a handler gives undefined, and the `&&` below passes that on.
  const first = getButton(firstButtonLabel, onPressFirstButton);
  const second = getButton(secondButtonLabel, onPressSecondButton);
  return (
    <StateBanner
      {...others}
      imageUrl={image}
      firstButton={first && {...first, ...firstButton}}
      secondButton={second && {...second, ...secondButton}}
    />
  );
};

const ErrorStateBanner = ({iconName, ...others}: StateBannerProps & {iconName: IconName}) => {
  const {icon} = useThemeV2().theme.semanticColors;
  // Hands over the title alone, so the description is not part of what is announced. The
  // information banner has no such call.
  useAnnouncement(others.title);
  return (
    <StateBanner
      {...others}
      icon={{name: iconName, width: 32, height: 32, color: icon.system.error.primary}}
    />
  );
};

/**
 * `image` is taken out of the rest so that it is not passed on: an error shows its icon in place
 * of a picture.
 */
const PrimaryErrorStateBanner = ({
  image: _,
  firstButtonLabel,
  secondButtonLabel,
  onPressFirstButton,
  onPressSecondButton,
  ...others
}: ErrorProps) => (
  <ErrorStateBanner
    {...others}
    iconName={IconsCatalog.WarningCircle}
    firstButton={getButton(firstButtonLabel, onPressFirstButton)}
    secondButton={getButton(secondButtonLabel, onPressSecondButton)}
  />
);

/** Has one button, which the second label is for. */
const SecondaryErrorStateBanner = ({
  image: _,
  firstButtonLabel: _label,
  secondButtonLabel,
  onPressFirstButton: _onPress,
  onPressSecondButton,
  ...others
}: ErrorProps) => (
  <ErrorStateBanner
    {...others}
    iconName={IconsCatalog.WarningCircular}
    firstButton={getButton(secondButtonLabel, onPressSecondButton)}
  />
);

/**
 * SecondaryError puts the second label and handler in the first place of the banner, so its button
 * gets the primary look and not the tertiary one.
 */
export const StateBannerTemplates = {
  Information: InformationStateBanner,
  PrimaryError: PrimaryErrorStateBanner,
  SecondaryError: SecondaryErrorStateBanner,
};
