/*
 * Draws a row with an optional icon, a title, an optional description and an arrow, and makes the
 * whole of it one touch target. The variant goes through `useNavigatorCardItem`, which gives back
 * colours, distances and the title's typography. A press runs the caller's action and then reports
 * it. Without an action the row is disabled and takes the role of text.
 */
import {StyleSheet, View} from 'react-native';
import {reportPress} from '../../../analytics/reportPress';
import {type IconName, IconsCatalog} from '../../../common/IconsCatalog';
import {TypographyPresetsEnum} from '../../theme/typography';
import {Icon} from '../pictures/Icon';
import {AccessibilityRoles} from '../speech/AccessibilityRoles';
import {AccessibleView} from '../speech/AccessibleView';
import {speakInTurn} from '../speech/speakInTurn';
import {Text} from '../texts/Text';
import {Touchable} from './Touchable';
import {NavigatorCardItemVariantEnum, useNavigatorCardItem} from './useNavigatorCardItem';

type Props = {
  title: string;
  /** Without it the row only tells something. */
  onPress?: () => void;
  desc?: string;
  icon?: IconName;
  iconWidth?: number;
  iconHeight?: number;
  showRightArrow?: boolean;
  /** Without one a press is not reported. */
  componentId?: string;
  variant?: NavigatorCardItemVariantEnum;
  accessibilityValueText?: string;
};

/** A row of a list that leads somewhere. */
export const NavigatorCardItem = ({
  title,
  onPress,
  desc,
  icon,
  iconWidth = 24,
  iconHeight = 24,
  showRightArrow = true,
  componentId,
  variant = NavigatorCardItemVariantEnum.DEFAULT,
  accessibilityValueText,
}: Props) => {
  // These are functions already bound to the theme. They need only the variant, so the row handles
  // no preset names for its distances.
  const {getColorPreset, getSpacingPreset, getTypographyPreset} = useNavigatorCardItem();
  const colors = getColorPreset(variant);
  const space = getSpacingPreset(variant);
  // The action comes first, so one that throws leaves no report. With the title "Contact" and the
  // id "contact" the report carries both; without an id the press only acts.
  const press = () => {
    onPress?.();
    if (componentId) reportPress(title, componentId);
  };
  // The row speaks for its parts: title and description are joined into one label, such as
  // "Contact. Day and night", and the texts within are marked as not accessible so that they are
  // not stops of their own. `Boolean(desc)` matters for an empty description: React Native does
  // not accept a bare string in a `View`, not even an empty one.
  return (
    <Touchable
      testID="navigator-card-item-button"
      accessibilityLabel={speakInTurn(title, desc)}
      accessibilityValue={accessibilityValueText ? {text: accessibilityValueText} : undefined}
      accessibilityRole={onPress ? undefined : AccessibilityRoles.TEXT}
      disabled={!onPress}
      onPress={press}
      style={[
        styles.row,
        {
          gap: space.gap,
          paddingTop: space.containerPaddingTop,
          paddingBottom: space.containerPaddingBottom,
          paddingLeft: space.containerPaddingLeft,
          paddingRight: space.containerPaddingRight,
        },
      ]}
    >
      <View style={[styles.start, {gap: space.gap}]}>
        {icon && (
          <AccessibleView
            testID="navigator-card-item-icon-container"
            style={[styles.icon, {width: iconWidth, height: iconHeight}]}
          >
            <Icon
              name={icon}
              testID="navigator-card-item-icon"
              width={iconWidth}
              height={iconHeight}
              color={colors.iconColor}
            />
          </AccessibleView>
        )}
        <AccessibleView style={[styles.texts, {gap: space.textContentGap}]}>
          <Text
            text={title}
            accessible={false}
            testID="navigator-card-item-title"
            presetV2={getTypographyPreset(variant)}
            color={colors.titleTextColor}
          />
          {Boolean(desc) && (
            <Text
              text={desc}
              accessible={false}
              testID="navigator-card-item-description"
              presetV2={TypographyPresetsEnum.BodySRegular}
              color={colors.descriptionTextColor}
            />
          )}
        </AccessibleView>
      </View>
      {showRightArrow && (
        <Icon
          name={IconsCatalog.ChevronRight}
          testID="navigator-card-item-chevron-icon"
          width={16}
          height={16}
          color={colors.chevronIconColor}
        />
      )}
    </Touchable>
  );
};

/**
 * `start` takes the width the arrow leaves, which keeps the arrow at the right edge. The icon does
 * not shrink, so a long title has to give way and not the picture. The gap of the variant is used
 * twice, between icon and texts and before the arrow.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  start: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  icon: {alignItems: 'center', justifyContent: 'center', flexShrink: 0},
  texts: {width: '75%', flexShrink: 1, justifyContent: 'center', alignItems: 'flex-start'},
});
