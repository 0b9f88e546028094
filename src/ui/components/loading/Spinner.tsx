import {StyleSheet, View} from 'react-native';
import {LoaderSize, LoaderV2} from '../../controls/LoaderV2';
import {BusyView} from '../../controls/speech/BusyView';
import {Text} from '../../controls/texts/Text';
import type {Theme} from '../../theme/createTheme';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';

const testIDs = {container: 'spinner', text: 'spinner-text', desc: 'spinner-desc'};

export type SpinnerWords = {text?: string; desc?: string};

/** In the middle of the place that loads. */
export const Spinner = ({text, desc}: SpinnerWords) => {
  const styles = useStyles(makeStyles);
  const {icon, text: textColors} = useThemeV2().theme.semanticColors;
  return (
    <View testID={testIDs.container} style={styles.place}>
      <BusyView text={text}>
        <LoaderV2 size={LoaderSize.XXL} color={icon.product.green} />
      </BusyView>
      {Boolean(text) && (
        <Text
          text={text}
          testID={testIDs.text}
          presetV2={TypographyPresetsEnum.BodyLBold}
          extraStyle={styles.text}
        />
      )}
      {Boolean(desc) && (
        <Text
          text={desc}
          testID={testIDs.desc}
          presetV2={TypographyPresetsEnum.BodySRegular}
          // The colour of what is disabled would be too light to read.
          color={textColors.neutral.tertiary}
          extraStyle={styles.desc}
        />
      )}
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    place: {flex: 1, alignItems: 'center', justifyContent: 'center'},
    // Clear of the edges, also on pages without a margin.
    text: {maxWidth: '85%', marginTop: spacing[SpacingPresetsEnum.SP2], textAlign: 'center'},
    desc: {maxWidth: '85%', marginTop: spacing[SpacingPresetsEnum.SP3], textAlign: 'center'},
  });
