import {StyleSheet, View} from 'react-native';
import {SLASH} from '../../../common/general';
import {IconsCatalog} from '../../../common/IconsCatalog';
import type {DisruptionBannersAccessibilityLabelsDTO} from '../../../content/pages/generalLabels';
import {Text} from '../../controls/texts/Text';
import {TypographyPresetsEnum} from '../../theme/typography';
import {AlertIconButton} from './AlertIconButton';

type Props = {
  currentIndex: number;
  totalCount: number;
  goToPrev?: () => void;
  goToNext?: () => void;
  labels: DisruptionBannersAccessibilityLabelsDTO;
  /** What the screen reader says of the counter. */
  position: string;
  textColor: string;
  iconColor: string;
  disabledIconColor: string;
  gap: number;
};

const CHEVRON = {width: 20, height: 20};

/** Goes through a series of alerts. */
export const AlertPagination = ({
  currentIndex,
  totalCount,
  goToPrev,
  goToNext,
  labels,
  position,
  textColor,
  iconColor,
  disabledIconColor,
  gap,
}: Props) => {
  const isFirst = currentIndex === 0 || totalCount === 1;
  const isLast = currentIndex === totalCount - 1 || totalCount === 1;
  return (
    <View style={[styles.row, {gap}]}>
      <AlertIconButton
        {...CHEVRON}
        name={IconsCatalog.ChevronLeft}
        label={labels.previousButtonLabel}
        isDisabled={isFirst}
        color={isFirst ? disabledIconColor : iconColor}
        onPress={goToPrev}
      />
      <Text
        text={`${currentIndex + 1}${SLASH}${totalCount}`}
        accessibilityLabel={position}
        presetV2={TypographyPresetsEnum.BodySBold}
        color={textColor}
      />
      <AlertIconButton
        {...CHEVRON}
        name={IconsCatalog.ChevronRight}
        label={labels.nextButtonLabel}
        isDisabled={isLast}
        color={isLast ? disabledIconColor : iconColor}
        onPress={goToNext}
      />
    </View>
  );
};

const styles = StyleSheet.create({row: {flexDirection: 'row', marginLeft: 'auto'}});
