import {View} from 'react-native';
import type {GeneralDialogDTO} from '../../content/elements/generalItems';
import {StateBannerTemplates} from '../../ui/components/messages/StateBannerTemplates';
import {useTroubleTexts} from '../../ui/components/messages/useTroubleTexts';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {makePassLayout} from './passLayout';

type Props = {
  texts: Pick<GeneralDialogDTO, 'title' | 'text'> & {primaryButtonText?: string};
  /** None when there is nothing to ask for, or it was asked for often enough. */
  onRetryPress?: () => void;
};

/** In the place of a pass that did not come. It does its work also when the texts did not come either. */
export const BoardingPassFailedToLoad = ({texts, onRetryPress}: Props) => {
  const layout = useStyles(makePassLayout);
  const trouble = useTroubleTexts();
  return (
    <View testID="boarding-pass-failed" style={layout.pass}>
      <View style={layout.band} />
      <View style={[layout.body, {justifyContent: 'center'}]}>
        <StateBannerTemplates.PrimaryError
          title={texts.title || trouble.loadingFailed}
          desc={texts.text || trouble.loadingAdvice}
          firstButtonLabel={texts.primaryButtonText || trouble.tryAgain}
          onPressFirstButton={onRetryPress}
        />
      </View>
    </View>
  );
};
