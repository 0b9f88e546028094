import {StyleSheet, View} from 'react-native';
import {CheckBox} from '../../ui/controls/fields/CheckBox';
import {ErrorLine} from '../../ui/controls/fields/ErrorLine';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';

const testIDs = {
  checkBox: 'general-conditions-area-checkbox',
  error: 'general-conditions-area-error-text',
};

type Props = {
  /** Hears the new value. */
  onCheck: (isChecked: boolean) => void;
  isChecked: boolean;
  html: string;
  label?: string;
  error?: string;
  testId?: string;
};

export const GeneralConditionsArea = ({onCheck, isChecked, html, label, error, testId}: Props) => {
  const styles = useStyles(makeStyles);
  const {green} = useThemeV2().theme.semanticColors.surface.product;
  return (
    <View testID={testId} style={styles.area}>
      <CheckBox
        testID={testIDs.checkBox}
        label={label}
        html={html}
        isChecked={isChecked}
        onCheck={() => onCheck(!isChecked)}
        boxColor={green}
        isError={Boolean(error)}
      />
      {error && (
        <View testID={testIDs.error}>
          <ErrorLine text={error} />
        </View>
      )}
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({area: {marginTop: spacing[SpacingPresetsEnum.SP6]}});
