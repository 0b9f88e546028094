/*
 * Draws a wrapping row of two pairs of icon and text: the dates of the flight and the number of
 * passengers. Both pairs go through the same small component, which adds nothing of its own but
 * colours and size. The texts arrive formatted; only the two dates are joined here, and an empty
 * return date is left out together with its dash. '7 Mar' and '14 Mar' become '7 Mar - 14 Mar',
 * while '7 Mar' and an empty text stay '7 Mar'.
 */
import {StyleSheet, View} from 'react-native';
import {type IconName, IconsCatalog} from '../../../common/IconsCatalog';
import {Icon} from '../../../ui/controls/pictures/Icon';
import {usePassengersLabel} from '../../../ui/controls/speech/usePassengersLabel';
import {Text} from '../../../ui/controls/texts/Text';
import type {Theme} from '../../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../../ui/theme/typography';

/**
 * The label is what a screen reader says in place of the text. The dates come without one; a bare
 * number needs it to make sense.
 */
type InfoProps = {icon: IconName; text: string; label?: string};

const HomePageNextBestActionBookingMetaInfo = ({icon, text, label}: InfoProps) => {
  const styles = useStyles(makeStyles);
  const {semanticColors} = useThemeV2().theme;
  return (
    <View testID="homepage-next-best-action-booking-meta-info-container" style={styles.info}>
      <Icon name={icon} width={20} height={20} color={semanticColors.icon.neutral.tertiary} />
      <Text
        text={text}
        accessibilityLabel={label}
        testID="homepage-next-best-action-booking-meta-info-text"
        numberOfLines={1}
        presetV2={TypographyPresetsEnum.BodyXSRegular}
        color={semanticColors.text.neutral.tertiary}
      />
    </View>
  );
};

type Props = {
  outboundFlightDate: string;
  /** Empty for one way. */
  inboundFlightDate: string;
  /**
   * A number as text, also handed to usePassengersLabel.
   */
  passengerCount: string;
};

/** When it goes, and for how many. */
export const HomePageNextBestActionBookingMetaInfos = ({
  outboundFlightDate,
  inboundFlightDate,
  passengerCount,
}: Props) => (
  <View testID="homepage-next-best-action-booking-meta-infos-container" style={useStyles(makeStyles).infos}>
    <HomePageNextBestActionBookingMetaInfo
      icon={IconsCatalog.Calendar}
      text={[outboundFlightDate, inboundFlightDate].filter(Boolean).join(' - ')}
    />
    <HomePageNextBestActionBookingMetaInfo
      icon={IconsCatalog.Profile}
      text={passengerCount}
      label={usePassengersLabel(passengerCount)}
    />
  </View>
);

/**
 * rowGap only shows once the second pair has wrapped onto a line of its own.
 */
const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    // French dates leave no room beside them on the narrowest phones.
    infos: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: spacing[SpacingPresetsEnum.SP3],
      rowGap: spacing[SpacingPresetsEnum.SP1],
    },
    info: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP1]},
  });
