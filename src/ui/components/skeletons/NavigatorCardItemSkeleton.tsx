/*
 * Draws the placeholder of a card row from plain filled views: an icon box, then up to two text
 * bars. Theme spacings and radii go into makeSkeletonStyles, which comes from the module of the
 * row's own hook, and the colour is laid over the resulting styles while drawing.
 */
import {View} from 'react-native';
import {makeSkeletonStyles} from '../../controls/buttons/useNavigatorCardItem';
import {RadiusPresetsEnum} from '../../theme/radius';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useThemeV2} from '../../theme/ThemeProviderV2';

type Props = {
  /** Of the icon. */
  skeletonBorderRadius?: RadiusPresetsEnum;
  showTitle?: boolean;
  showDescription?: boolean;
  iconSize?: number;
};

export const NavigatorCardItemSkeleton = ({
  skeletonBorderRadius = RadiusPresetsEnum.R2,
  showTitle = true,
  showDescription = true,
  iconSize = 32,
}: Props) => {
  // The loading colour is the same for the icon and both bars, so it is one object added to each
  // shape. A changed colour then leaves the measurements alone.
  const {spacing, radius, componentColors} = useThemeV2().theme;
  const fill = {backgroundColor: componentColors.textInput.icon.default.loading};
  // Only the icon takes the caller's radius; the bars stay at R2 whatever is passed.
  const styles = makeSkeletonStyles({
    skeletonPadding: spacing[SpacingPresetsEnum.SP4],
    skeletonIconMarginRight: spacing[SpacingPresetsEnum.SP4],
    skeletonIconBorderRadius: radius[skeletonBorderRadius],
    skeletonIconSize: iconSize,
    skeletonMargin: spacing[SpacingPresetsEnum.SP1],
    skeletonBorderRadius: radius[RadiusPresetsEnum.R2],
  });
  return (
    <View style={styles.container}>
      <View style={styles.iconBox}>
        <View style={[styles.icon, fill]} />
      </View>
      <View style={styles.textAreaBox}>
        <View style={styles.textArea}>
          {showTitle && <View style={[styles.shortBar, fill]} />}
          {showDescription && <View style={[styles.longBar, fill]} />}
        </View>
      </View>
    </View>
  );
};
