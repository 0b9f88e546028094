/*
 * Mounts two carousels on one demo screen, one with the full list of offers and one that starts
 * without the first. The parent holds the state and hands each carousel its slots and a press
 * handler. A press in the upper one writes the title of its slot below it; a press in the lower
 * one shortens its list, which renders that carousel again with fewer cards.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {INITIAL_GENERAL_LABELS_DTO} from '../../content/pages/generalLabels';
import {CarouselWrapper} from '../components/carousel/CarouselWrapper';
import {Pressable} from '../controls/buttons/Pressable';
import {Text} from '../controls/texts/Text';
import type {Theme} from '../theme/createTheme';
import {RadiusPresetsEnum} from '../theme/radius';
import {SpacingPresetsEnum} from '../theme/spacing';
import {useStyles} from '../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../theme/typography';
import {DemoScreen} from './DemoScreen';
import {Shelf} from './Specimen';

const OFFERS = [
  {
    title: 'Cap sur les îles grecques',
    text: 'Villages blancs, eaux claires et toujours une taverne au coin.',
  },
  {title: 'Un long week-end ailleurs', text: 'Lisbonne, Porto ou Séville, du vendredi au lundi.'},
  {
    title: 'Zon op de Canarische Eilanden',
    text: 'Het hele jaar door strandweer. Je slippers mogen altijd mee.',
  },
  {title: 'Besoin d’inspiration', text: 'De l’Algarve aux Alpes, découvrez toutes nos destinations.'},
];

/**
 * At both levels the spread comes before the overrides, so the labels named here win and the
 * others keep their initial values. Without the inner spread the nested object would replace the
 * whole accessibility group. The double braces are plain text at this point, not a template.
 */
const accessibility = {
  campaignBannerTitle: 'Offres',
  campaignBannerCarouselAnnouncement: 'Balayez vers le haut ou le bas pour changer d’offre',
  generalLabels: {
    ...INITIAL_GENERAL_LABELS_DTO,
    accessibility: {
      ...INITIAL_GENERAL_LABELS_DTO.accessibility,
      stepper: '{{current_order_number}} sur {{total_number}}',
      carousel: 'Carrousel',
      nextItem: 'Suivant',
      previousItem: 'Précédent',
      activateItem: 'Ouvrir',
    },
  },
};

/**
 * The two paddings differ, so a layout that mixes up its start and its end shows at once.
 */
const START = 24;
const END = 40;

type Slot = {title: string; text?: string};

/**
 * The items and the children come from the same array in the same order, so the two stay in step
 * when a slot is removed. Titles serve as React keys and must therefore be unique within a list.
 * The card speaks through its own label, which is why its texts are not accessible by themselves.
 */
const Slots = ({slots, onPress}: {slots: Slot[]; onPress: (slot: Slot) => void}) => {
  const styles = useStyles(makeStyles);
  return (
    <CarouselWrapper
      pagePaddingStart={START}
      pagePaddingEnd={END}
      items={slots}
      title="Envie d’évasion"
      disclaimer="Prix par personne pour un aller simple, dans la limite des places disponibles."
      accessibility={accessibility}
    >
      {slots.map(slot => (
        <Pressable
          key={slot.title}
          accessibilityLabel={slot.title}
          onPress={() => onPress(slot)}
          style={styles.card}
        >
          <Text text={slot.title} accessible={false} presetV2={TypographyPresetsEnum.BodyMBold} />
          <Text text={slot.text} accessible={false} presetV2={TypographyPresetsEnum.BodySRegular} />
        </Pressable>
      ))}
    </CarouselWrapper>
  );
};

const Carousels = () => {
  const styles = useStyles(makeStyles);
  const [pressed, setPressed] = useState('');
  // Starts with three of the four offers; slice copies, so OFFERS stays whole. A removal compares
  // slots by identity and filter returns a new array, so React sees the change. Three presses
  // leave an empty list, which the carousel is then given.
  const [searches, setSearches] = useState(OFFERS.slice(1));
  return (
    <View style={styles.page}>
      <Slots slots={OFFERS} onPress={({title}) => setPressed(title)} />
      <Text text={`Pressed: ${pressed}`} presetV2={TypographyPresetsEnum.BodySRegular} />
      {/* A press takes the slot away. */}
      <Slots slots={searches} onPress={slot => setSearches(searches.filter(other => other !== slot))} />
    </View>
  );
};

export const CarouselSection = () => (
  <Shelf title="Carousel">
    <DemoScreen component={Carousels} height={600} />
  </Shelf>
);

/**
 * The height of a card is a minimum, so a longer text makes it taller instead of being cut off.
 */
const makeStyles = ({spacing, radius, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, gap: spacing[SpacingPresetsEnum.SP6], backgroundColor: surface.neutral.primary},
    card: {
      flexGrow: 1,
      minHeight: 120,
      gap: spacing[SpacingPresetsEnum.SP2],
      padding: spacing[SpacingPresetsEnum.SP4],
      borderRadius: radius[RadiusPresetsEnum.R4],
      backgroundColor: surface.neutral.tertiary,
    },
  });
