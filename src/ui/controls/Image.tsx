/*
 * Shows a Picture when there is a source or a URL, and otherwise a tinted box of the same size
 * with an icon in its middle. Both take the same look, so a missing picture does not shift the
 * layout.
 */
import type {ComponentProps} from 'react';
import {type DimensionValue, type ImageStyle, StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import type {Theme} from '../theme/createTheme';
import {useStyles, useThemeV2} from '../theme/ThemeProviderV2';
import {Icon} from './Icon';
import {Picture} from './Picture';

type Props = Omit<ComponentProps<typeof Picture>, 'width' | 'height' | 'source'> & {
  url?: string;
  /** Goes before `url`. */
  source?: ComponentProps<typeof Picture>['source'];
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: ImageStyle['borderRadius'];
  /** Size of the icon that stands there when no picture is given. */
  iconSize?: number;
};

export const Image = ({url, source, width, height, borderRadius, style, iconSize = 40, ...others}: Props) => {
  const {theme} = useThemeV2();
  const {placeholder} = useStyles(makeStyles);
  // An empty URL counts as none and leads to the placeholder.
  const picture = source ?? (url ? {uri: url} : undefined);
  // The caller's style comes second and wins over width, height and borderRadius.
  const look = [{width, height, borderRadius}, style];
  // A testID among the other props replaces the default one. The placeholder gets none of those
  // props.
  if (picture) return <Picture testID="atom-image" {...others} source={picture} style={look} />;
  return (
    <View testID="atom-image-placeholder" style={[placeholder, look]}>
      <Icon
        name={IconsCatalog.Image}
        testID="atom-image-icon"
        width={iconSize}
        height={iconSize}
        color={theme.semanticColors.icon.neutral.quaternary}
      />
    </View>
  );
};

const makeStyles = ({semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    placeholder: {alignItems: 'center', justifyContent: 'center', backgroundColor: surface.neutral.tertiary},
  });
