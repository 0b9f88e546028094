import {getKontentAIIcon} from '../../content/elements/contentTexts';
import type {GeneralDialogDTO} from '../../content/elements/generalItems';
import {GeneralInformationModal} from '../../ui/components/messages/GeneralInformationModal';
import {useThemeV2} from '../../ui/theme/ThemeProviderV2';

type Props = {isVisible: boolean; data: GeneralDialogDTO; onButtonPress: () => void};

/** The airline has given up what it kept for the booking. There is one way on, however it is closed. */
export const SessionTimeoutWarning = ({isVisible, data, onButtonPress}: Props) => (
  <GeneralInformationModal
    isVisible={isVisible}
    title={data.title}
    description={data.text}
    icon={{
      name: getKontentAIIcon(data.icon),
      color: useThemeV2().theme.semanticColors.icon.system.info.primary,
    }}
    firstButtonLabel={data.primaryButtonText}
    firstButtonConfig={{onPress: onButtonPress}}
    handleClose={onButtonPress}
  />
);
