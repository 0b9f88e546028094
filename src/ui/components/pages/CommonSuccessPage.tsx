import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import {useEffect, useEffectEvent} from 'react';
import {StyleSheet} from 'react-native';
import type {RootParamList} from '../../../core/navigation/RootParamList';
import type {Theme} from '../../theme/createTheme';
import {useStyles} from '../../theme/ThemeProviderV2';
import {Page} from './Page';
import {SuccessMessage} from './SuccessMessage';

type Props = Pick<NativeStackScreenProps<RootParamList, 'common-success'>, 'route' | 'navigation'>;

/** Confirms what was done. Whoever opens it gives every text, and says where its buttons lead. */
const CommonSuccessPage = ({route: {params = {}}, navigation}: Props) => {
  const {header, imageUrl, title, details, primaryButtonConfig, secondaryButtonConfig, customOnGoBack} =
    params;
  const styles = useStyles(makeStyles);

  const tellOfView = useEffectEvent(() => params.onScreenView?.());
  useEffect(() => tellOfView(), []);

  return (
    <Page
      texts={[]}
      title={header || undefined}
      bar={{hideLeftIcon: !customOnGoBack}}
      onBack={customOnGoBack ?? navigation.goBack}
      pageStyle={styles.page}
    >
      <SuccessMessage
        imageUrl={imageUrl}
        title={title}
        details={details}
        buttons={[primaryButtonConfig, secondaryButtonConfig]}
      />
    </Page>
  );
};

export default CommonSuccessPage;

const makeStyles = ({semanticColors: {border}}: Theme) =>
  StyleSheet.create({page: {borderWidth: 1, borderColor: border.neutral.secondary}});
