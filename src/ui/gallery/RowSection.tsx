/*
 * Sets out navigation rows, badges, dotted lines and shadows on shelves, with sample texts short
 * and long. Where a shelf shows a whole enum, it runs over the numbers and looks each name up in
 * the same enum, so a new member appears without a change here. Presses end in one empty handler,
 * so nothing leaves the gallery.
 */
import {StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import {Badge} from '../components/Badge';
import {DirectionEnum, DottedLine} from '../components/DottedLine';
import {NavigatorCardItemWrapper} from '../components/NavigatorCardItemWrapper';
import {ShadowPresetsEnum as LegacyShadowPresetsEnum, Shadow} from '../components/Shadow';
import {NavigatorCardItem} from '../controls/buttons/NavigatorCardItem';
import {NavigatorCardItemVariantEnum} from '../controls/buttons/useNavigatorCardItem';
import {InfoTextBadge} from '../controls/texts/InfoTextBadge';
import {Text} from '../controls/texts/Text';
import {InfoTextBadgeSize, InfoTextBadgeType} from '../controls/texts/useInfoTextBadge';
import {ShadowPresetsEnum} from '../theme/shadows';
import {TypographyPresetsEnum} from '../theme/typography';
import {Shelf} from './Specimen';

const ignore = () => {};

/**
 * One wrapper for each variant, with three rows that differ in what they leave out: a short title
 * with an icon, a long title with a description and a 32 by 32 icon, and a title with neither icon
 * nor arrow.
 */
const Rows = ({variant}: {variant: NavigatorCardItemVariantEnum}) => (
  <NavigatorCardItemWrapper
    variant={variant}
    sectionTitle={NavigatorCardItemVariantEnum[variant]}
    extraStyle={styles.whole}
  >
    <NavigatorCardItem variant={variant} title="Contact" icon={IconsCatalog.Faq} onPress={ignore} />
    <NavigatorCardItem
      variant={variant}
      title="Louer une voiture à votre arrivée"
      desc="Jusqu’à 15 % de réduction chez nos partenaires, annulation gratuite"
      icon={IconsCatalog.Car}
      iconWidth={32}
      iconHeight={32}
      onPress={ignore}
    />
    <NavigatorCardItem
      variant={variant}
      title="Algemene voorwaarden"
      showRightArrow={false}
      onPress={ignore}
    />
  </NavigatorCardItemWrapper>
);

const Raised = ({text}: {text?: string}) => (
  <Text text={text} presetV2={TypographyPresetsEnum.BodySRegular} extraStyle={styles.raised} />
);

/**
 * The numbers alone, without the names that a numeric enum also lists among its values: `{A: 0, 0:
 * 'A'}` gives [0].
 */
const numbersOf = <Value extends number>(values: Record<string, string | Value>) =>
  Object.values(values).filter((value): value is Value => typeof value === 'number');

/**
 * The status badges cross each type with each size, so three types and two sizes would make six,
 * and `flatMap` keeps them in one flat list. On the last shelf the theme's preset goes in as
 * `shadowPresetV2` and the legacy ones as `shadowPreset`; the final `Shadow` gets neither, for
 * comparison.
 */
export const RowSection = () => (
  <>
    <Shelf title="Rows">
      {numbersOf(NavigatorCardItemVariantEnum).map(variant => (
        <Rows key={variant} variant={variant} />
      ))}
    </Shelf>
    <Shelf title="Status badges">
      {numbersOf(InfoTextBadgeType).flatMap(type =>
        numbersOf(InfoTextBadgeSize).map(size => (
          <InfoTextBadge
            key={`${type}${size}`}
            type={type}
            size={size}
            iconName={IconsCatalog.CheckmarkCircular}
            text={`${InfoTextBadgeType[type]} ${InfoTextBadgeSize[size]}`}
          />
        )),
      )}
      <View style={styles.row}>
        <Text text="AMS – FAO" presetV2={TypographyPresetsEnum.BodySBold} />
        <InfoTextBadge
          iconName={IconsCatalog.Airplane}
          text="Modification gratuite de votre vol jusqu’à deux heures avant le départ"
        />
      </View>
    </Shelf>
    <Shelf title="Badges">
      <Badge text="Overmorgen" />
      <Badge text="Français" icon={IconsCatalog.Language} onPress={ignore} />
    </Shelf>
    <Shelf title="Dotted lines">
      <DottedLine lineLength={8} />
      <DottedLine lineLength={8} direction={DirectionEnum.Horizontal} color="#CC1800" width={5} height={5} />
    </Shelf>
    <Shelf title="Shadows">
      <Shadow shadowPresetV2={ShadowPresetsEnum.XS} borderRadius={16} backgroundColor="white">
        <Raised text="XS" />
      </Shadow>
      {numbersOf(LegacyShadowPresetsEnum).map(preset => (
        <Shadow key={preset} shadowPreset={preset} borderRadius={16} backgroundColor="white">
          <Raised text={LegacyShadowPresetsEnum[preset]} />
        </Shadow>
      ))}
      <Shadow>
        <Raised text="None" />
      </Shadow>
    </Shelf>
  </>
);

/**
 * `whole` and `row` take the full width because a shelf sets its children side by side and would
 * otherwise put others next to them. In `raised`, 72 less 16 of padding on both sides leaves 40
 * for the text.
 */
const styles = StyleSheet.create({
  whole: {width: '100%'},
  row: {width: '100%', flexDirection: 'row', gap: 8},
  raised: {width: 72, padding: 16},
});
