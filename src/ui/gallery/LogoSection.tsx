/*
 * Shows logos, flags and the picture component on three shelves. Logos and flags are read from
 * their catalogues, so new entries turn up by themselves. A logo also gets a plate behind it,
 * whose colour is worked out from its key, and the picture is shown both with a source and without
 * one.
 */
import {StyleSheet, View} from 'react-native';
import flag from '../../../assets/flags/unitedKingdom.png';
import {FlagCatalog} from '../../common/FlagCatalog';
import {LogoCatalog} from '../../common/LogoCatalog';
import {Flag} from '../controls/pictures/Flag';
import {Image} from '../controls/pictures/Image';
import {Logo} from '../controls/pictures/Logo';
import type {Theme} from '../theme/createTheme';
import {useStyles} from '../theme/ThemeProviderV2';
import {Shelf, Specimen} from './Specimen';

export const LogoSection = () => {
  const styles = useStyles(makeStyles);
  // The order of the checks counts: a key with White or Korbelund in it, in that exact case, gets
  // green even if it has a Brand twin. With Foo and FooBrand in the catalogue, Foo gets no colour,
  // as undefined in a style array is skipped, and FooBrand gets white, since there is no
  // FooBrandBrand.
  const plateOf = (key: string) => {
    if (/White|Korbelund/.test(key)) return styles.green;
    // A mark that also comes in its brand's colour has that of the texts around it.
    return `${key}Brand` in LogoCatalog ? undefined : styles.white;
  };
  return (
    <>
      <Shelf title="Logos">
        {Object.entries(LogoCatalog).map(([key, name]) => (
          <Specimen key={key} name={key} width={name === LogoCatalog.LogoWhiteLarge ? 216 : 136}>
            <View style={[styles.plate, plateOf(key)]}>
              <Logo name={name} />
            </View>
          </Specimen>
        ))}
      </Shelf>
      <Shelf title="Flags">
        {Object.entries(FlagCatalog).map(([key, name]) => (
          <Specimen key={key} name={key} width={104}>
            <Flag name={name} />
          </Specimen>
        ))}
      </Shelf>
      <Shelf title="Pictures">
        <Specimen name="With a picture" width={136}>
          <Image
            source={flag}
            accessibilityLabel="A flag"
            width={120}
            height={80}
            borderRadius={8}
            resizeMode="cover"
          />
        </Specimen>
        <Specimen name="Without one" width={136}>
          <Image width={120} height={80} />
        </Specimen>
      </Shelf>
    </>
  );
};

const makeStyles = ({semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    plate: {padding: 8, borderRadius: 8},
    white: {backgroundColor: surface.neutral.primary},
    green: {backgroundColor: surface.product.green},
  });
