import {StyleSheet} from 'react-native';
import type {Theme} from '../../theme/createTheme';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {TypographyPresetsEnum} from '../../theme/typography';

/** Measures of the More tab, for the page and for what stands there while it loads. */
export const makeMoreLayout = ({spacing, typography}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, paddingHorizontal: spacing[SpacingPresetsEnum.SP6]},
    title: {justifyContent: 'center', minHeight: typography[TypographyPresetsEnum.HeadingXSBold].lineHeight},
    account: {
      paddingBottom: spacing[SpacingPresetsEnum.SP6],
      marginBottom: spacing[SpacingPresetsEnum.SP8],
      borderBottomWidth: 1,
    },
    section: {marginBottom: spacing[SpacingPresetsEnum.SP8]},
    /** What stands under a title. */
    rows: {marginTop: spacing[SpacingPresetsEnum.SP4]},
  });
