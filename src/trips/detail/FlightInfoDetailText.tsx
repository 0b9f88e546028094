import {StyleSheet, View} from 'react-native';
import {COMMA_SEPARATOR_WITH_SPACE, DEFAULT_NO_INFO_TEXT, getTestIDsWithPrefix} from '../../common/general';
import {AccessibleView} from '../../ui/controls/speech/AccessibleView';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

const DEFAULT_TEST_ID_PREFIX = 'flight-info-detail-text';

const testIDs = getTestIDsWithPrefix(DEFAULT_TEST_ID_PREFIX, {
  code: 'code-text',
  time: 'time-text',
  airport: 'airport-text',
});

export type FlightEndpointText = {code?: string; time?: string; airport?: string};

/** Where and when a flight begins or ends. */
export const FlightInfoDetailText = ({
  code = DEFAULT_NO_INFO_TEXT,
  time = DEFAULT_NO_INFO_TEXT,
  airport = DEFAULT_NO_INFO_TEXT,
}: FlightEndpointText) => {
  const styles = useStyles(makeStyles);
  const {text} = useThemeV2().theme.semanticColors;
  return (
    <AccessibleView
      testID={DEFAULT_TEST_ID_PREFIX}
      accessibilityLabel={[airport, time].join(COMMA_SEPARATOR_WITH_SPACE)}
      style={styles.row}
    >
      <View style={styles.place}>
        <Text
          text={code}
          accessible={false}
          testID={testIDs.code}
          presetV2={TypographyPresetsEnum.HeadingSBold}
        />
        <Text
          text={airport}
          accessible={false}
          testID={testIDs.airport}
          presetV2={TypographyPresetsEnum.BodyXSRegular}
          color={text.neutral.secondary}
        />
      </View>
      <Text text={time} accessible={false} testID={testIDs.time} presetV2={TypographyPresetsEnum.BodyLBold} />
    </AccessibleView>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing[SpacingPresetsEnum.SP3],
    },
    place: {flexShrink: 1},
  });
