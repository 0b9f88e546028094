import {StyleSheet} from 'react-native';
import type {IconName} from '../../../common/IconsCatalog';
import type {Theme} from '../../theme/createTheme';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles} from '../../theme/ThemeProviderV2';
import {Icon} from '../pictures/Icon';
import {AccessibleView} from '../speech/AccessibleView';
import {Text} from './Text';
import {type InfoTextBadgeSize, type InfoTextBadgeType, useInfoTextBadge} from './useInfoTextBadge';

const testIDs = {
  container: 'info-badge-container',
  icon: 'info-badge-icon',
  text: 'info-badge-text',
};

type Props = {
  text: string;
  type?: InfoTextBadgeType;
  size?: InfoTextBadgeSize;
  iconName?: IconName;
  /** Stands before each test id of the badge. */
  testID?: string;
};

export const InfoTextBadge = ({text, type, size, iconName, testID}: Props) => {
  const styles = useStyles(makeStyles);
  const rules = useInfoTextBadge();
  const idOf = (part: keyof typeof testIDs) => (testID ? `${testID}-${testIDs[part]}` : testIDs[part]);
  const iconSize = rules.getIconSize(size);
  return (
    <AccessibleView
      testID={idOf('container')}
      accessibilityLabel={text}
      style={[
        styles.badge,
        rules.getBorderPreset(type),
        rules.getSpacingValues(size),
        {backgroundColor: rules.getBackgroundColor(type)},
      ]}
    >
      {iconName && (
        <Icon
          name={iconName}
          testID={idOf('icon')}
          width={iconSize}
          height={iconSize}
          color={rules.getIconColor(type)}
        />
      )}
      <Text
        text={text}
        accessible={false}
        testID={idOf('text')}
        presetV2={rules.getTextPreset(size)}
        color={rules.getTextColor(type)}
        extraStyle={styles.text}
      />
    </AccessibleView>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    badge: {
      maxWidth: '100%',
      flexShrink: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing[SpacingPresetsEnum.SP2],
    },
    text: {flexShrink: 1},
  });
