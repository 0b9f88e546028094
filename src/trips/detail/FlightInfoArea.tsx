import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {DEFAULT_NO_INFO_TEXT, getTestIDsWithPrefix} from '../../common/general';
import {type IconName, IconsCatalog} from '../../common/IconsCatalog';
import {DottedLineWithEllipse} from '../../ui/components/DottedLineWithEllipse';
import {Button} from '../../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonStatesEnum, ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import {Icon} from '../../ui/controls/pictures/Icon';
import {InfoTextBadge} from '../../ui/controls/texts/InfoTextBadge';
import {Text} from '../../ui/controls/texts/Text';
import {InfoTextBadgeSize, type InfoTextBadgeType} from '../../ui/controls/texts/useInfoTextBadge';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {type FlightEndpointText, FlightInfoDetailText} from './FlightInfoDetailText';

const DEFAULT_TEST_ID_PREFIX = 'flight-info-area';

const testIDs = getTestIDsWithPrefix(DEFAULT_TEST_ID_PREFIX, {
  date: 'date',
  flightNumber: 'flight-number',
  duration: 'flight-duration',
  primaryButton: 'primary-button',
  secondaryButton: 'secondary-button',
});

export type InfoBadgeConfig = {text: string; type?: InfoTextBadgeType; iconName?: IconName};

export type FlightInfoAreaProps = {
  date?: string;
  flightNumber?: string;
  duration?: string;
  canRenderFlightDuration?: boolean;
  departure?: FlightEndpointText;
  arrival?: FlightEndpointText;
  infoBadgeConfig?: InfoBadgeConfig;
  /** Without it there is no such button. */
  primaryButtonLabel?: string;
  isPrimaryButtonDisabled?: boolean;
  onPressPrimaryButton?: () => void;
  isBoardingPassAvailable?: boolean;
  secondaryButtonLabel?: string;
  onPressSecondaryButton?: () => void;
};

const InfoTextWithIcon = ({text, icon, testId}: {text: string; icon: IconName; testId: string}) => {
  const styles = useStyles(makeStyles);
  const colors = useThemeV2().theme.semanticColors;
  // All three stand in one line, on the smallest phone too.
  const size = useWindowDimensions().width < 360 ? 16 : 20;
  return (
    <View testID={testId} style={styles.item}>
      <Icon name={icon} width={size} height={size} color={colors.icon.neutral.secondary} />
      <Text
        text={text}
        testID={`${testId}-text`}
        presetV2={TypographyPresetsEnum.BodySBold}
        color={colors.text.neutral.secondary}
      />
    </View>
  );
};

/** A flight of a booking, and what to do next for it. */
export const FlightInfoArea = ({
  date = DEFAULT_NO_INFO_TEXT,
  flightNumber = DEFAULT_NO_INFO_TEXT,
  duration = DEFAULT_NO_INFO_TEXT,
  canRenderFlightDuration = true,
  departure,
  arrival,
  infoBadgeConfig,
  primaryButtonLabel,
  isPrimaryButtonDisabled = false,
  onPressPrimaryButton,
  isBoardingPassAvailable = false,
  secondaryButtonLabel = '',
  onPressSecondaryButton,
}: FlightInfoAreaProps) => {
  const styles = useStyles(makeStyles);
  return (
    <View testID={DEFAULT_TEST_ID_PREFIX} style={styles.area}>
      <View style={styles.summary}>
        <InfoTextWithIcon text={date} icon={IconsCatalog.Calendar} testId={testIDs.date} />
        <InfoTextWithIcon text={flightNumber} icon={IconsCatalog.Flight} testId={testIDs.flightNumber} />
        {canRenderFlightDuration && (
          <InfoTextWithIcon text={duration} icon={IconsCatalog.FlightDuration} testId={testIDs.duration} />
        )}
      </View>
      <View style={styles.route}>
        <DottedLineWithEllipse />
        <View style={styles.ends}>
          <FlightInfoDetailText {...departure} />
          <FlightInfoDetailText {...arrival} />
        </View>
      </View>
      {infoBadgeConfig && (
        <InfoTextBadge iconName={IconsCatalog.InfoCircular} {...infoBadgeConfig} size={InfoTextBadgeSize.M} />
      )}
      {Boolean(primaryButtonLabel) && (
        <Button
          testID={testIDs.primaryButton}
          type={ButtonTypesEnum.Primary}
          size={ButtonSizesEnum.Large}
          state={isPrimaryButtonDisabled ? ButtonStatesEnum.Disabled : ButtonStatesEnum.Default}
          label={primaryButtonLabel ?? ''}
          onPress={onPressPrimaryButton}
        />
      )}
      {isBoardingPassAvailable && (
        <Button
          testID={testIDs.secondaryButton}
          type={ButtonTypesEnum.Secondary}
          size={ButtonSizesEnum.Large}
          label={secondaryButtonLabel}
          onPress={onPressSecondaryButton}
        />
      )}
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    area: {gap: spacing[SpacingPresetsEnum.SP4]},
    summary: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      columnGap: spacing[SpacingPresetsEnum.SP1],
      rowGap: spacing[SpacingPresetsEnum.SP1],
    },
    item: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP1]},
    route: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP4]},
    ends: {flex: 1, gap: spacing[SpacingPresetsEnum.SP2]},
  });
