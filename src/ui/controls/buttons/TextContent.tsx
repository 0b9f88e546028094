/*
 * Lays out the inside of a button in one row: loader or leading icon, label, trailing icon. The
 * loader takes the place of the leading icon, while the trailing one stays during loading.
 */
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import type {TypographyPresetsEnum} from '../../theme/typography';
import {LoaderV2} from '../LoaderV2';
import {Icon, type IconProps} from '../pictures/Icon';
import {Text} from '../texts/Text';

/**
 * Spread before an icon's own props, as the content colour is, so an icon that brings a size or
 * colour keeps it.
 */
const ICON_SIZE = {width: 16, height: 16};

type Props = {
  /**
   * Only `undefined` leaves the text out; an empty string still takes its place in the row.
   */
  label?: string;
  textPreset: TypographyPresetsEnum;
  leadingIcon?: IconProps;
  trailingIcon?: IconProps;
  iconSpacing: number;
  contentColor: string;
  numberOfLines?: number;
  extraStyle?: StyleProp<TextStyle>;
  isLoading?: boolean;
};

/** The label of a button with what stands beside it. */
export const TextContent = ({
  label,
  textPreset,
  leadingIcon,
  trailingIcon,
  iconSpacing,
  contentColor,
  numberOfLines,
  extraStyle,
  isLoading = false,
}: Props) => (
  <View style={[styles.row, {gap: iconSpacing}]}>
    {isLoading && <LoaderV2 color={contentColor} />}
    {leadingIcon && !isLoading && <Icon {...ICON_SIZE} color={contentColor} {...leadingIcon} />}
    {label !== undefined && (
      <Text
        text={label}
        accessible={false}
        presetV2={textPreset}
        color={contentColor}
        numberOfLines={numberOfLines}
        extraStyle={[styles.label, extraStyle]}
      />
    )}
    {trailingIcon && <Icon {...ICON_SIZE} color={contentColor} {...trailingIcon} />}
  </View>
);

/**
 * The label may shrink, so a long one stays within the width of the button.
 */
const styles = StyleSheet.create({
  row: {maxWidth: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  label: {flexShrink: 1, textAlign: 'center'},
});
