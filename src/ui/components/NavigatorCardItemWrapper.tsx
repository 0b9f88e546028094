/*
 * Frames a group of rows as one menu for the screen reader, with an optional title above it. The
 * variant is turned into colours and borders by the functions of `useNavigatorCardItem`. The
 * children are made into a flat list first, because the border of a row depends on whether it is
 * the last.
 */
import {Children, type PropsWithChildren} from 'react';
import {type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle} from 'react-native';
import {NavigatorCardItemVariantEnum, useNavigatorCardItem} from '../controls/buttons/useNavigatorCardItem';
import {type AccessibilityRoleName, AccessibilityRoles} from '../controls/speech/AccessibilityRoles';
import {withAccessibility} from '../controls/speech/withAccessibility';
import {Text} from '../controls/texts/Text';
import type {Theme} from '../theme/createTheme';
import {SpacingPresetsEnum} from '../theme/spacing';
import {useStyles} from '../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../theme/typography';

// As an element of its own it would be read at once, and its rows could not be reached.
const Contents = (props: ViewProps) => <View {...props} accessible={false} />;
/**
 * `Contents` sets `accessible` after the spread, so whatever this wrapper passes down cannot
 * switch it on again.
 */
const Menu = withAccessibility(Contents, AccessibilityRoles.MENU);

const testIDs = {container: 'navigator-card-item-wrapper-container'};

type Props = PropsWithChildren<{
  /**
   * For the outer view, title included.
   */
  extraStyle?: StyleProp<ViewStyle>;
  /**
   * For the frame around the rows, which is a plain view. It comes last in the list and so wins
   * over the colours and border of the variant.
   */
  scrollViewExtraStyle?: StyleProp<ViewStyle>;
  /**
   * Also the spoken label of the menu. No title is drawn when it is empty.
   */
  sectionTitle?: string;
  sectionTitleAccessibilityRole?: AccessibilityRoleName;
  variant?: NavigatorCardItemVariantEnum;
}>;

/** Rows that lead somewhere, under one title. */
export const NavigatorCardItemWrapper = ({
  children,
  extraStyle,
  scrollViewExtraStyle,
  sectionTitle,
  sectionTitleAccessibilityRole = AccessibilityRoles.HEADER,
  variant = NavigatorCardItemVariantEnum.DEFAULT,
}: Props) => {
  const styles = useStyles(makeStyles);
  const rules = useNavigatorCardItem();
  const {wrapperBorderColor, wrapperBackgroundColor} = rules.getColorPreset(variant);
  const {sectionTitleTextColor} = rules.getSectionTitleColorPreset(variant);
  // `toArray` drops null, undefined and booleans, so a row switched off by a condition leaves no
  // empty frame and the last row is found correctly: a row, `false` and a row give two entries,
  // with index 1 the last. It also gives elements keys, which a single row needs as it is rendered
  // without a wrapper. A fragment counts as one row.
  const rows = Children.toArray(children);
  return (
    <View testID={testIDs.container} style={extraStyle}>
      {Boolean(sectionTitle) && (
        <Text
          text={sectionTitle ?? ''}
          accessibilityRole={sectionTitleAccessibilityRole}
          presetV2={TypographyPresetsEnum.BodyMBold}
          color={sectionTitleTextColor}
          extraStyle={styles.title}
        />
      )}
      <Menu
        accessibilityLabel={sectionTitle}
        style={[
          {borderColor: wrapperBorderColor, backgroundColor: wrapperBackgroundColor},
          rules.getWrapperBorderPreset(variant),
          scrollViewExtraStyle,
        ]}
      >
        {rows.length === 1
          ? rows
          : rows.map((row, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the row has its own key inside.
              <View key={index} style={rules.getItemBorderPreset(variant, index === rows.length - 1)}>
                {row}
              </View>
            ))}
      </Menu>
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({title: {marginBottom: spacing[SpacingPresetsEnum.SP4]}});
