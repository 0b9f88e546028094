/*
 * Draws two overlapping cards from plain views, with a plane on the front one, so no image has to
 * be loaded.
 */
import {StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import {Icon} from '../../ui/controls/pictures/Icon';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';

/** The cards of the loyalty programme, fanned out. */
export const QuillmarkCards = () => {
  const styles = useStyles(makeStyles);
  const {icon} = useThemeV2().theme.semanticColors;
  // The order matters: the later view is painted over the earlier one, which puts the front card
  // on top.
  return (
    <View style={styles.picture}>
      <View style={[styles.card, styles.back]} />
      <View style={[styles.card, styles.front]}>
        <Icon name={IconsCatalog.Flight} width={20} height={20} color={icon.neutral.white} />
      </View>
    </View>
  );
};

/**
 * Both cards are taken out of the flow and centred by the picture, then turned 12 and -6 degrees,
 * which leaves 18 between them. Turned by 12 degrees, a card of 46 by 72 needs about 60 by 80,
 * which fits in 65 by 96.
 */
const makeStyles = ({radius, semanticColors: {icon}}: Theme) =>
  StyleSheet.create({
    picture: {width: 65, height: 96, alignItems: 'center', justifyContent: 'center'},
    card: {
      position: 'absolute',
      width: 46,
      height: 72,
      padding: 6,
      borderRadius: radius[RadiusPresetsEnum.R2],
    },
    back: {backgroundColor: icon.product.green, transform: [{rotate: '12deg'}]},
    front: {backgroundColor: icon.product.navy, transform: [{rotate: '-6deg'}]},
  });
