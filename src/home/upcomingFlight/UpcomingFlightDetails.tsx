import {StyleSheet, View} from 'react-native';
import {getTime} from '../../common/dates';
import {type IconName, IconsCatalog} from '../../common/IconsCatalog';
import {DottedLine} from '../../ui/components/DottedLine';
import {Touchable} from '../../ui/controls/buttons/Touchable';
import {Icon} from '../../ui/controls/pictures/Icon';
import {Image} from '../../ui/controls/pictures/Image';
import {AccessibleView} from '../../ui/controls/speech/AccessibleView';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import type {UpcomingFlightDTO} from '../nextBestAction/convertRecommendations';

const DOTS = 8;

type Props = {item: UpcomingFlightDTO; accessibilityLabel: string; onPress: () => void};

/** From where to where, and when. */
export const UpcomingFlightDetails = ({item, accessibilityLabel, onPress}: Props) => {
  const styles = useStyles(makeStyles);
  const {icon, text} = useThemeV2().theme.semanticColors;
  const arrow = (name: IconName) => <Icon name={name} width={16} height={16} color={icon.product.green} />;
  const stop = (name: string | undefined, time: string | undefined) => (
    <View>
      <Text
        text={name ?? ''}
        accessible={false}
        numberOfLines={1}
        presetV2={TypographyPresetsEnum.BodyMBold}
      />
      <Text
        text={getTime(time)}
        accessible={false}
        presetV2={TypographyPresetsEnum.BodySRegular}
        color={text.neutral.secondary}
      />
    </View>
  );
  return (
    <Touchable
      testID="upcoming-flight-details"
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={styles.details}
    >
      <Image
        url={item.imageUrl}
        width={86}
        height={106}
        iconSize={24}
        resizeMode="cover"
        accessible={false}
        style={styles.picture}
      />
      <View style={styles.way}>
        {arrow(IconsCatalog.ArrowUpRight)}
        <DottedLine lineLength={DOTS} />
        {arrow(IconsCatalog.ArrowDownRight)}
      </View>
      <AccessibleView style={styles.stops}>
        {stop(item.departureAirportName, item.scheduledTimeDeparture)}
        {stop(item.arrivalAirportName, item.scheduledTimeArrival)}
      </AccessibleView>
    </Touchable>
  );
};

const makeStyles = ({spacing, radius}: Theme) =>
  StyleSheet.create({
    details: {flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP3]},
    picture: {borderRadius: radius[RadiusPresetsEnum.R3]},
    way: {alignItems: 'center', justifyContent: 'center'},
    stops: {flex: 1, alignSelf: 'stretch', justifyContent: 'space-between'},
  });
