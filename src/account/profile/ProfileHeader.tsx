import {type Animated, StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import {ScrollableHeader} from '../../ui/components/pages/ScrollableHeader';
import {TextSkeleton, TextSkeletonType} from '../../ui/components/skeletons/TextSkeleton';
import {Icon} from '../../ui/controls/pictures/Icon';
import {AccessibilityRoles} from '../../ui/controls/speech/AccessibilityRoles';
import {Text} from '../../ui/controls/texts/Text';
import {useDeviceInsets} from '../../ui/controls/useSafeAreaTopInset';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {StaticHeader} from './StaticHeader';

const testIDs = {
  container: 'profile-header-context',
  icon: 'profile-header-context-icon',
  text: 'profile-header-context-text',
};

/** Below what the device keeps for itself. */
export const HEADER_HEIGHTS = {max: 200, min: 56};

type Props = {
  scrollOffsetY: Animated.Value;
  /** None while it loads. */
  username?: string;
  /** Without the name, for a page that has nothing to show. */
  isSmall?: boolean;
};

/** Takes the room that it always has, and lies over the page with the rest. */
export const ProfileHeader = ({scrollOffsetY, username, isSmall = false}: Props) => {
  const styles = useStyles(makeStyles);
  const {surface, icon, text} = useThemeV2().theme.semanticColors;
  const {top} = useDeviceInsets();
  const min = HEADER_HEIGHTS.min + top;
  return (
    <View style={[styles.place, {height: min}]}>
      <ScrollableHeader
        headerMaxHeight={isSmall ? min : HEADER_HEIGHTS.max + top}
        headerMinHeight={min}
        value={scrollOffsetY}
        backgroundColor={surface.product.green}
        staticHeaderElement={<StaticHeader />}
        scrollableHeaderElement={
          <View testID={testIDs.container} style={styles.context}>
            <Icon
              name={IconsCatalog.LogIn}
              testID={testIDs.icon}
              width={64}
              height={64}
              color={icon.neutral.white}
            />
            {username === undefined ? (
              <TextSkeleton type={TextSkeletonType.MEDIUM} color={surface.alpha.white80} />
            ) : (
              <Text
                text={username}
                testID={testIDs.text}
                accessibilityRole={AccessibilityRoles.HEADER}
                numberOfLines={1}
                presetV2={TypographyPresetsEnum.HeadingXSBold}
                color={text.neutral.white}
              />
            )}
          </View>
        }
      />
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    place: {zIndex: 1},
    context: {
      alignItems: 'center',
      gap: spacing[SpacingPresetsEnum.SP2],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
    },
  });
