/*
 * Gives the gallery its layout: titled shelves that wrap their children, and samples with a
 * caption below. `OpenerShelf` is a shelf whose buttons come from a record, in the order of its
 * keys; the key is both label and React key, so labels can't repeat.
 */
import type {PropsWithChildren} from 'react';
import {StyleSheet, View} from 'react-native';
import {Button} from '../controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../controls/buttons/useButton';
import {AccessibilityRoles} from '../controls/speech/AccessibilityRoles';
import {Text} from '../controls/texts/Text';
import {TypographyPresetsEnum} from '../theme/typography';

/** Things of one kind under a title, side by side. */
export const Shelf = ({title, children}: PropsWithChildren<{title: string}>) => (
  <View style={styles.shelf}>
    <Text
      text={title}
      accessibilityRole={AccessibilityRoles.HEADER}
      presetV2={TypographyPresetsEnum.BodyLBold}
    />
    <View style={styles.row}>{children}</View>
  </View>
);

/** What a page can't show at rest: each opens at the press of its button. */
export const OpenerShelf = ({title, openers}: {title: string; openers: Record<string, () => void>}) => (
  <Shelf title={title}>
    {Object.entries(openers).map(([label, onPress]) => (
      <Button
        key={label}
        type={ButtonTypesEnum.Secondary}
        size={ButtonSizesEnum.Medium}
        label={label}
        onPress={onPress}
      />
    ))}
  </Shelf>
);

/** One thing above its name. */
export const Specimen = ({name, width = 80, children}: PropsWithChildren<{name: string; width?: number}>) => (
  <View style={[styles.specimen, {width}]}>
    {children}
    <Text text={name} presetV2={TypographyPresetsEnum.CaptionBody2XSRegular} extraStyle={styles.name} />
  </View>
);

/**
 * Four specimens of the default width need 4 × 80 + 3 × 8 = 344 to stand in one row; in less, the
 * last wraps. `name` has the full width because `alignItems` would otherwise shrink it to its
 * words.
 */
const styles = StyleSheet.create({
  shelf: {gap: 12, marginBottom: 16},
  row: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 16},
  specimen: {alignItems: 'center', gap: 4},
  name: {textAlign: 'center', width: '100%'},
});
