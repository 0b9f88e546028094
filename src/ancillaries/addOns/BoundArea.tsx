/*
 * Draws the bordered card of one flight: a heading, whatever rows the caller nests in it, and a
 * row with the total at the bottom. It holds no state and works nothing out beyond the text of the
 * price, so titles, warning and total have to come ready from the caller. The nested rows are
 * turned into a flat list first, because the dividers between them depend on each row's position
 * in that list. Warning and total are optional, and each leaves no gap behind when it is missing.
 */
import {Children, Fragment, type PropsWithChildren} from 'react';
import {StyleSheet, View} from 'react-native';
import {COMMA_SEPARATOR_WITH_SPACE} from '../../common/general';
import {type IconName, IconsCatalog} from '../../common/IconsCatalog';
import {getPriceText, type Price} from '../../common/prices';
import {Divider} from '../../ui/controls/Divider';
import {Icon} from '../../ui/controls/pictures/Icon';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {AccessibleView} from '../../ui/controls/speech/AccessibleView';
import {InfoTextBadge} from '../../ui/controls/texts/InfoTextBadge';
import {Text} from '../../ui/controls/texts/Text';
import {InfoTextBadgeSize, InfoTextBadgeType} from '../../ui/controls/texts/useInfoTextBadge';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

type Props = PropsWithChildren<{
  title: string;
  iconName: IconName;
  /** From where to where. */
  route: string;
  /** That not everybody can have one. */
  warning?: string;
  /**
   * Has an effect only together with a total: the price decides whether the row is drawn, so a
   * text alone shows nothing.
   */
  totalText?: string;
  /** Without one the flight has no total. */
  total?: Price;
}>;

/** One flight of a booking, with what can be had for it. */
export const BoundArea = ({title, iconName, route, warning, totalText, total, children}: Props) => {
  const styles = useStyles(makeStyles);
  const {text, icon} = useThemeV2().theme.semanticColors;
  // Worked out once because the total row uses it twice, in the label for screen readers and in
  // the visible text.
  const totalPrice = getPriceText(total);
  // Children.toArray drops null, undefined and booleans before the index is counted, so a row left
  // out by a condition leaves no stray divider: of three children with null in the middle, two
  // remain, with one divider above the second. The two texts of the total are not accessible by
  // themselves, since the view around them speaks both as one phrase.
  return (
    <View style={styles.box}>
      <View style={styles.heading}>
        <Icon name={iconName} width={24} height={24} color={icon.product.green} />
        <View style={styles.titles}>
          <Text
            text={title}
            accessibilityRole={AccessibilityRoles.HEADER}
            presetV2={TypographyPresetsEnum.BodyMBold}
          />
          <Text text={route} presetV2={TypographyPresetsEnum.BodySRegular} color={text.neutral.secondary} />
        </View>
        {Boolean(warning) && (
          <View style={styles.warning}>
            <InfoTextBadge
              text={warning ?? ''}
              type={InfoTextBadgeType.ALERT}
              size={InfoTextBadgeSize.S}
              iconName={IconsCatalog.WarningCircular}
            />
          </View>
        )}
      </View>
      {Children.toArray(children).map((child, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: nobody joins a booking or leaves it.
        <Fragment key={index}>
          {index > 0 && <Divider />}
          {child}
        </Fragment>
      ))}
      {total && (
        <AccessibleView
          accessibilityRole={AccessibilityRoles.TEXT}
          accessibilityLabel={`${totalText}${COMMA_SEPARATOR_WITH_SPACE}${totalPrice}`}
          style={styles.total}
        >
          <Text
            text={totalText}
            accessible={false}
            presetV2={TypographyPresetsEnum.BodySRegular}
            extraStyle={styles.totalText}
          />
          <Text text={totalPrice} accessible={false} presetV2={TypographyPresetsEnum.BodyMBold} />
        </AccessibleView>
      )}
    </View>
  );
};

/**
 * The titles ask for 120 points before they grow or shrink. With the icon's 24 that makes 144 and
 * two gaps, and a badge that does not fit in what is left wraps below. Its maximum width of 100%
 * then keeps a long warning inside the card.
 */
const makeStyles = ({spacing, radius, semanticColors: {border}}: Theme) =>
  StyleSheet.create({
    box: {
      gap: spacing[SpacingPresetsEnum.SP4],
      padding: spacing[SpacingPresetsEnum.SP4],
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.R3],
      borderColor: border.neutral.secondary,
    },
    // On a small phone the warning takes a line of its own.
    heading: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      gap: spacing[SpacingPresetsEnum.SP3],
    },
    titles: {flexGrow: 1, flexShrink: 1, flexBasis: 120},
    warning: {maxWidth: '100%'},
    total: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing[SpacingPresetsEnum.SP2],
      paddingTop: spacing[SpacingPresetsEnum.SP4],
      borderTopWidth: 1,
      borderColor: border.neutral.secondary,
    },
    totalText: {flexShrink: 1},
  });
