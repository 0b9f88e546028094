/*
 * Shows segmented buttons and dropdown fields, with each selection kept in a small stateful
 * wrapper that passes it down and takes changes back. The list of a dropdown is a bottom sheet, so
 * the section also mounts a SheetProvider that knows which component draws that sheet. The safe
 * area provider around it all starts from the initial window metrics, so its children can render
 * without waiting for a first measurement.
 */
import {type ComponentProps, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {IconsCatalog} from '../../common/IconsCatalog';
import {LogoCatalog} from '../../common/LogoCatalog';
import {DropdownField} from '../components/DropdownField';
import {SegmentedButtons} from '../components/SegmentedButtons';
import type {DropdownOption} from '../controls/fields/DropdownFieldItem';
import {DropdownFieldSelector} from '../controls/fields/DropdownFieldSelector';
import {BottomSheetType} from '../controls/windows/SheetPayloads';
import {SheetProvider} from '../controls/windows/SheetProvider';
import {Shelf} from './Specimen';

/**
 * Ties the sheet type to the component that draws it. As a module constant it keeps one identity
 * between renders.
 */
const sheets = {[BottomSheetType.DROPDOWN_FIELD_SELECTOR]: DropdownFieldSelector};

/**
 * The label doubles as the value for the options after the first: index 2 gives 20 kg as both.
 * Index 0 takes the other branch, so the value of that option differs from its label.
 */
const WEIGHTS: DropdownOption[] = ['Geen ruimbagage', '15 kg', '20 kg', '30 kg'].map((label, index) => ({
  label,
  value: index === 0 ? '' : label,
}));
/**
 * The last card has no logo, so the list of logos also has a row without one.
 */
const CARDS: DropdownOption[] = [
  {label: 'Visa', value: 'visa', logo: LogoCatalog.Visa},
  {label: 'Mastercard', value: 'mastercard', logo: LogoCatalog.Mastercard},
  {label: 'Carte bancaire sans logo', value: 'other'},
];

/**
 * The selected prop is just a starting point: it is taken out of the props and seeds the state on
 * mount, after which the state decides. Left out, the field starts with no option chosen. The two
 * selection props follow the spread, so they override any that a caller passes.
 */
const Field = ({selected, ...others}: ComponentProps<typeof DropdownField> & {selected?: DropdownOption}) => {
  const [selectedOption, setSelectedOption] = useState(selected);
  return (
    <View style={styles.whole}>
      <DropdownField {...others} selectedOption={selectedOption} onOptionSelected={setSelectedOption} />
    </View>
  );
};

const Segments = ({buttons}: Pick<ComponentProps<typeof SegmentedButtons>, 'buttons'>) => {
  // The state holds a key, not an index, so keys must be unique within a row. The first button
  // starts selected, and the fallback keeps the state a string when the list is empty.
  const [selected, setSelected] = useState(buttons[0]?.key ?? '');
  return (
    <View style={styles.whole}>
      <SegmentedButtons
        buttons={buttons}
        selectedButtonKey={selected}
        onChange={setSelected}
        accessibilityHint="{{current_order}} sur {{total_count}}"
      />
    </View>
  );
};

export const ChoiceSection = () => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <Shelf title="Segmented buttons">
      <Segments
        buttons={[
          {key: 'Upcoming', text: 'Voyages à venir'},
          {key: 'Past', text: 'Voyages passés'},
        ]}
      />
      <Segments
        buttons={[
          {key: 'departure', text: 'Date de départ', subtext: '24 déc. 2026', placeHolder: 'Choisir'},
          {key: 'return', text: 'Date de retour', placeHolder: 'Sélectionnez une date'},
        ]}
      />
      <Segments
        buttons={[
          {key: 'Seats', text: 'Stoelen'},
          {key: 'Baggage', text: 'Bagages et équipements'},
          {key: 'Lounge', text: 'Lounge'},
        ]}
      />
    </Shelf>
    <Shelf title="Fields with a list">
      <Field
        label={'Marie-Antoinette van den Heuvel-Dupont\nJean-Baptiste (bébé)'}
        subLabel="23 kg de bagages en soute inclus"
        placeholder="Choisissez un poids"
        options={WEIGHTS}
        hint="Valable pour le vol aller"
      />
      <Field
        label="Mois d’expiration"
        placeholder="Sélectionnez le mois d’expiration"
        options={WEIGHTS}
        error="Ce champ est obligatoire pour poursuivre votre paiement"
        leadingIcon={{name: IconsCatalog.Calendar}}
        bottomSheetIcon={{name: IconsCatalog.Calendar}}
        isStickyHeader
      />
      <Field
        bottomSheetTitle="Choisissez votre carte"
        isInputAreaLabelHidden
        isLogoDataType
        options={CARDS}
        selected={CARDS[0]}
      />
      <Field label="Ruimbagage" options={WEIGHTS} selected={WEIGHTS[2]} isDisabled />
    </Shelf>
    <SheetProvider sheets={sheets} />
  </SafeAreaProvider>
);

const styles = StyleSheet.create({whole: {width: '100%'}});
