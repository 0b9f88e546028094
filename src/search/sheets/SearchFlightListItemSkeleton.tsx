import {StyleSheet, View} from 'react-native';
import {IconSkeleton} from '../../ui/components/skeletons/IconSkeleton';
import {TextSkeleton, TextSkeletonType} from '../../ui/components/skeletons/TextSkeleton';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {ICON_SIZE, makeAirportRowStyles} from './SearchFlightListItem';

export const SearchFlightListItemSkeleton = () => {
  const styles = useStyles(makeAirportRowStyles);
  const color = useThemeV2().theme.componentColors.textInput.icon.default.loading;
  return (
    <View style={styles.row}>
      <IconSkeleton width={ICON_SIZE} height={ICON_SIZE} borderRadius={RadiusPresetsEnum.R2} color={color} />
      <View style={[styles.texts, lines]}>
        <TextSkeleton type={TextSkeletonType.MEDIUM} color={color} />
        <TextSkeleton
          type={TextSkeletonType.SHORT_MEDIUM_WIDTH}
          textPreset={TypographyPresetsEnum.BodySRegular}
          color={color}
        />
      </View>
    </View>
  );
};

const {lines} = StyleSheet.create({lines: {gap: 4}});
