import {StyleSheet} from 'react-native';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

const testIDs = {container: 'version-info-container'};

export const VersionInfo = ({text, testID = testIDs.container}: {text: string; testID?: string}) => {
  const {version} = useStyles(makeStyles);
  return (
    <Text
      text={text}
      testID={testID}
      presetV2={TypographyPresetsEnum.BodyXSRegular}
      color={useThemeV2().theme.semanticColors.text.neutral.tertiary}
      extraStyle={version}
    />
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({version: {textAlign: 'center', marginVertical: spacing[SpacingPresetsEnum.SP6]}});
