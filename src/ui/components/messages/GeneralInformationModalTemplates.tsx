/*
 * Two ready-made forms of `GeneralInformationModal`, one for a failure and one for a success. Both
 * take flat props as the content delivers them and reshape them into the icon object and the
 * button handlers that the modal expects. What they don't reshape goes through unchanged, spread
 * first so that the props set here win.
 */
import {IconsCatalog} from '../../../common/IconsCatalog';
import type {GeneralInformationModalKontentProps} from '../../../content/elements/componentTexts';
import {useThemeV2} from '../../theme/ThemeProviderV2';
import {GeneralInformationModal, type GeneralInformationModalProps} from './GeneralInformationModal';

/**
 * The texts are partial, so a template can be rendered while some of them are absent.
 */
type Props = Partial<GeneralInformationModalKontentProps> &
  Pick<
    GeneralInformationModalProps,
    'isVisible' | 'handleClose' | 'isCloseable' | 'isFullPage' | 'testID'
  > & {
    onFirstButtonPress?: () => void;
    onSecondButtonPress?: () => void;
  };

/**
 * Passes no colour, which leaves the modal's own error colour in place. The content may replace
 * the icon, but an absent `iconName` falls back to WarningCircular.
 */
export const ErrorGeneralInformationModal = ({
  iconName = IconsCatalog.WarningCircular,
  onFirstButtonPress,
  onSecondButtonPress,
  onTertiaryButtonPress,
  ...others
}: Props & {onTertiaryButtonPress?: () => void}) => (
  <GeneralInformationModal
    {...others}
    icon={{name: iconName}}
    firstButtonConfig={onFirstButtonPress && {onPress: onFirstButtonPress}}
    secondButtonPress={onSecondButtonPress}
    tertiaryButtonPress={onTertiaryButtonPress}
  />
);

/**
 * `iconName` is taken out and dropped, so the content cannot replace the check mark. The theme
 * hook is called inside the JSX, which is allowed because it runs unconditionally on every render.
 */
export const SuccessGeneralInformationModal = ({
  iconName: _,
  onFirstButtonPress,
  onSecondButtonPress,
  ...others
}: Props) => (
  <GeneralInformationModal
    {...others}
    icon={{
      name: IconsCatalog.CheckmarkCircular,
      color: useThemeV2().theme.semanticColors.icon.product.green,
    }}
    firstButtonConfig={onFirstButtonPress && {onPress: onFirstButtonPress}}
    secondButtonPress={onSecondButtonPress}
  />
);

/** By how something ended. */
export const GeneralInformationModalTemplates = {
  Error: ErrorGeneralInformationModal,
  Success: SuccessGeneralInformationModal,
};
