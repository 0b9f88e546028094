/*
 * Lays out the title of a tab page and an optional plus button. The box is a hook of its own, so
 * that a placeholder can take the same height, padding and top inset as the header it stands for.
 */
import {StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import type {Theme} from '../theme/createTheme';
import {SpacingPresetsEnum} from '../theme/spacing';
import {useStyles, useThemeV2} from '../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../theme/typography';
import {reach} from './buttons/reach';
import {Touchable} from './buttons/Touchable';
import {Icon} from './pictures/Icon';
import {AccessibilityRoles} from './speech/AccessibilityRoles';
import {Text} from './texts/Text';
import {safeAreaEnumValues, useSafeAreaTopInset} from './useSafeAreaTopInset';

/**
 * Sets both the look of the title and the minimum height of the box, which therefore cannot drift
 * apart.
 */
const TITLE = TypographyPresetsEnum.HeadingXSBold;

/**
 * The union makes a label compulsory as soon as there is something to press, so the plus, which
 * has no text, can be announced.
 */
type Props = {
  title: string;
  viewTestId?: string;
  viewAccessibilityLabel?: string;
  textTestId?: string;
  textAccessibilityLabel?: string;
} & (
  | {onIconPress?: undefined}
  | {onIconPress: () => void; iconTestId?: string; iconAccessibilityLabel: string}
);

/** The box of the header, for the header itself and for what stands there while it loads. */
export const useTabHeaderStyle = () => {
  const {header} = useStyles(makeStyles);
  const paddingTop = useSafeAreaTopInset(safeAreaEnumValues.tabHeader, true);
  // The minimum height includes padding, so the inset is added to it. With an inset of 44 and a
  // header minimum of 40 the box is at least 84 high; without the sum the inset would take the
  // title's room.
  return [header, {paddingTop, minHeight: paddingTop + header.minHeight}];
};

/** The top of a tab page, with a plus when something can be added. */
export const TabHeader = ({
  title,
  viewTestId,
  viewAccessibilityLabel,
  textTestId,
  textAccessibilityLabel,
  ...adding
}: Props) => {
  // The props of the button stay together in one object, so that checking onIconPress also tells
  // TypeScript that the label is there.
  const {icon} = useThemeV2().theme.semanticColors;
  const {title: titleStyle} = useStyles(makeStyles);
  return (
    <View testID={viewTestId} accessibilityLabel={viewAccessibilityLabel} style={useTabHeaderStyle()}>
      <Text
        text={title}
        testID={textTestId}
        accessibilityRole={AccessibilityRoles.HEADER}
        accessibilityLabel={textAccessibilityLabel}
        presetV2={TITLE}
        extraStyle={titleStyle}
      />
      {adding.onIconPress && (
        <Touchable
          testID={adding.iconTestId}
          accessibilityLabel={adding.iconAccessibilityLabel}
          style={reach(10)}
          onPress={adding.onIconPress}
        >
          <Icon name={IconsCatalog.Plus} width={24} height={24} color={icon.product.navy} />
        </Touchable>
      )}
    </View>
  );
};

/**
 * The title may shrink, so a long one gives way to the plus instead of pushing it off the row.
 */
const makeStyles = ({spacing, typography}: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      // One line of the title, also while there is none, and the space below it.
      minHeight: typography[TITLE].lineHeight + spacing[SpacingPresetsEnum.SP4],
      paddingBottom: spacing[SpacingPresetsEnum.SP4],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
    title: {flexShrink: 1},
  });
