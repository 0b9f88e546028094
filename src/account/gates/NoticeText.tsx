import {StyleSheet} from 'react-native';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

/** The words below the picture of a first page. */
export const NoticeText = ({title, description}: {title: string; description: string}) => {
  const styles = useStyles(makeStyles);
  return (
    <>
      <Text
        text={title}
        accessibilityRole={AccessibilityRoles.HEADER}
        presetV2={TypographyPresetsEnum.HeadingSBold}
        extraStyle={styles.title}
      />
      <Text text={description} presetV2={TypographyPresetsEnum.BodyMRegular} />
    </>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    title: {marginTop: spacing[SpacingPresetsEnum.SP6], marginBottom: spacing[SpacingPresetsEnum.SP2]},
  });
