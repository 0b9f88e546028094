/*
 * Draws a row of section names and, below it, the section that is chosen. The sections form a
 * record from name to component, the gallery's own merged with those handed in; the chosen name is
 * state, and looking it up gives the component to mount. The theme provider wraps Pages from
 * outside, so that the hooks in Pages and its choices can read the theme and switch its colour
 * scheme.
 */
import {type ComponentType, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Pressable} from '../controls/buttons/Pressable';
import {AccessibilityRoles} from '../controls/speech/AccessibilityRoles';
import {Text} from '../controls/texts/Text';
import type {Theme} from '../theme/createTheme';
import {RadiusPresetsEnum} from '../theme/radius';
import {SpacingPresetsEnum} from '../theme/spacing';
import {ThemeProviderV2, useStyles, useThemeV2} from '../theme/ThemeProviderV2';
import {ThemeColorScheme} from '../theme/themeSchemes';
import {TypographyPresetsEnum} from '../theme/typography';
import {sections as ownSections} from './sections';

type Props = {
  /** What features draw for themselves. */
  featureSections: Record<string, ComponentType>;
};

/**
 * Being chosen shows in the accessibility state as well as in the colours. The chosen style comes
 * second in the array, so its border colour overrides the base one; when it does not apply, the
 * array holds false, which React Native skips.
 */
const Choice = ({text, isChosen, onPress}: {text: string; isChosen: boolean; onPress: () => void}) => {
  const styles = useStyles(makeStyles);
  const {theme} = useThemeV2();
  return (
    <Pressable
      accessibilityLabel={text}
      accessibilityState={{selected: isChosen}}
      onPress={onPress}
      style={[styles.choice, isChosen && styles.chosen]}
    >
      <Text
        text={text}
        accessible={false}
        presetV2={TypographyPresetsEnum.BodySBold}
        color={isChosen ? theme.semanticColors.text.neutral.white : undefined}
      />
    </Pressable>
  );
};

const Pages = ({featureSections}: Props) => {
  // A feature section with the name of an own section replaces it but keeps its place in the row,
  // since spreading over an existing key does not move it.
  const sections = {...ownSections, ...featureSections};
  const styles = useStyles(makeStyles);
  const {setThemeVariants} = useThemeV2();
  const [isDark, setIsDark] = useState(false);
  // The first name starts chosen, which is an own section as long as there is one, because those
  // are spread first.
  const [name, setName] = useState(Object.keys(sections)[0] ?? '');
  // The capital matters: JSX takes a lower-case tag for the name of a built-in element. Choosing a
  // section with another component unmounts the old one, so its local state is lost.
  const Section = sections[name];
  // Both calls read isDark as it was in this render, before the flip: from false, the flag becomes
  // true and the dark scheme is requested. The flag just marks the choice, while the provider is
  // what gets the scheme.
  const changeScheme = () => {
    setIsDark(!isDark);
    setThemeVariants({color: isDark ? ThemeColorScheme.light : ThemeColorScheme.dark});
  };
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} role="main">
      <Text
        text="Gallery"
        accessibilityRole={AccessibilityRoles.HEADER}
        presetV2={TypographyPresetsEnum.HeadingMBold}
      />
      <View style={styles.choices}>
        <Choice text="Dark" isChosen={isDark} onPress={changeScheme} />
      </View>
      <View style={styles.choices} role="group" aria-label="Sections">
        {Object.keys(sections).map(section => (
          <Choice key={section} text={section} isChosen={section === name} onPress={() => setName(section)} />
        ))}
      </View>
      {Section && <Section />}
    </ScrollView>
  );
};

/** Everything the app is drawn with, for those who build it. */
export const Gallery = (props: Props) => (
  <ThemeProviderV2>
    <Pages {...props} />
  </ThemeProviderV2>
);

const makeStyles = ({spacing, radius, semanticColors: {canvas, surface, border}}: Theme) =>
  StyleSheet.create({
    // The first canvas is white in the dark scheme too.
    page: {flex: 1, backgroundColor: canvas.secondary},
    content: {padding: spacing[SpacingPresetsEnum.SP4], gap: spacing[SpacingPresetsEnum.SP4]},
    choices: {flexDirection: 'row', flexWrap: 'wrap', gap: spacing[SpacingPresetsEnum.SP2]},
    choice: {
      paddingVertical: spacing[SpacingPresetsEnum.SP2],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP4],
      borderRadius: radius[RadiusPresetsEnum.Full],
      borderWidth: 1,
      borderColor: border.neutral.primary,
    },
    chosen: {backgroundColor: surface.product.navy, borderColor: surface.product.navy},
  });
