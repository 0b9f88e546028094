import {StyleSheet, View} from 'react-native';
import {COMMA_SEPARATOR_WITH_SPACE} from '../../../common/general';
import {Text} from '../../controls/texts/Text';
import type {Theme} from '../../theme/createTheme';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import {Indicator} from './Indicator';

const PREFIX = 'next-best-action-scrollable-wrapper';

export const testIDs = {
  headerContainer: PREFIX,
  title: `${PREFIX}-title`,
  indicatorsContainer: `${PREFIX}-indicators-container`,
  scrollView: `${PREFIX}-scroll-view`,
};

type Props = {
  title?: string;
  /** Said before the title. */
  labelPrefix?: string;
  slotCount: number;
  currentIndex: number;
  shouldHideIndicators: boolean;
};

/** The title of the row, and a dot for each slot. */
export const CarouselHeader = ({
  title,
  labelPrefix,
  slotCount,
  currentIndex,
  shouldHideIndicators,
}: Props) => {
  const styles = useStyles(makeStyles);
  return (
    <View testID={testIDs.headerContainer} style={styles.header}>
      {title && (
        <Text
          text={title}
          testID={testIDs.title}
          accessibilityLabel={[labelPrefix, title].filter(Boolean).join(COMMA_SEPARATOR_WITH_SPACE)}
          presetV2={TypographyPresetsEnum.BodyMBold}
          extraStyle={styles.title}
        />
      )}
      {!shouldHideIndicators && slotCount > 1 && (
        <View testID={testIDs.indicatorsContainer} style={styles.dots}>
          {Array.from({length: slotCount}, (_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place.
            <Indicator key={index} isSelected={index === currentIndex} />
          ))}
        </View>
      )}
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
    title: {flexShrink: 1},
    dots: {
      flexDirection: 'row',
      justifyContent: 'flex-end',
      marginLeft: 'auto',
      gap: spacing[SpacingPresetsEnum.SP1],
    },
  });
