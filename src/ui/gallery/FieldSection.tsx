/*
 * Shows text inputs and counters whose values live in small wrappers: the control reports a
 * change, the wrapper stores it and passes it back as the new value. Field serves the inputs that
 * differ only in their props, SearchField adds an icon that depends on the text, and Passengers
 * keeps a count within bounds. The last counter has no state, as both its buttons are disabled.
 */
import {type ComponentProps, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import {Counter} from '../controls/fields/Counter';
import {TextInput} from '../controls/fields/TextInput';
import {TextInputVariantEnum} from '../controls/fields/useTextInput';
import {Shelf} from './Specimen';

/**
 * The caller's value is renamed because it merely seeds the state. In the TextInput, value and
 * onValueChange come after the spread, so the state wins over anything passed in and the field can
 * be typed in.
 */
const Field = ({value: start = '', ...others}: Partial<ComponentProps<typeof TextInput>>) => {
  const [value, setValue] = useState(start);
  return (
    <View style={styles.whole}>
      <TextInput {...others} value={value} onValueChange={setValue} />
    </View>
  );
};

/**
 * The cross exists only while there is text: it is there at the start, and pressing it empties the
 * value, so the icon goes in the same render as the text. Typing brings it back.
 */
const SearchField = () => {
  const [value, setValue] = useState('Lis');
  return (
    <View style={styles.whole}>
      <TextInput
        variant={TextInputVariantEnum.SEARCH}
        value={value}
        onValueChange={setValue}
        placeholder="Zoek op land, stad of luchthaven"
        leadingIcon={{name: IconsCatalog.Search, width: 16, height: 16}}
        trailingIcon={value ? {name: IconsCatalog.Cross, accessibilityLabel: 'Wissen'} : undefined}
        handleTrailingIconPress={() => setValue('')}
      />
    </View>
  );
};

const MOST = 9;

/**
 * The bounds are kept by disabling the buttons, as the handlers themselves check nothing.
 * Comparing for equality is enough because the count starts at 1 and moves by 1, so it cannot jump
 * past 0 or MOST. From 8 an increment gives 9 and disables that button; a decrement then gives 8
 * and enables it again.
 */
const Passengers = () => {
  const [count, setCount] = useState(1);
  return (
    <View style={styles.whole}>
      <Counter
        title="Enfants"
        description="De 2 à 11 ans, à la date du dernier vol du voyage"
        count={count}
        decrementDisabled={count === 0}
        incrementDisabled={count === MOST}
        onDecrement={() => setCount(count - 1)}
        onIncrement={() => setCount(count + 1)}
      />
    </View>
  );
};

export const FieldSection = () => (
  <>
    <Shelf title="Text fields">
      <Field label="Boekingsnummer" placeholder="Bijvoorbeeld AB12CD" />
      <Field label="Achternaam" value="De Vries" hintText="Zoals in het paspoort" />
      <Field
        label="Numéro de réservation"
        value="AB12"
        isErrorOccurred
        errorText="Le numéro de réservation se compose de six caractères : des lettres et des chiffres."
        trailingIcon={{name: IconsCatalog.InfoCircular, accessibilityLabel: 'Où le trouver'}}
        handleTrailingIconPress={() => {}}
      />
      <Field label="Kaartnummer" value="4111 1111" trailingLogo={{name: 'visa', width: 32, height: 22}} />
      <Field label="E-mail" value="sanne@example.com" isDisabled leadingIcon={{name: IconsCatalog.Lock}} />
      <SearchField />
    </Shelf>
    <Shelf title="Counters">
      <Passengers />
      <View style={styles.whole}>
        <Counter
          title="Bébés"
          description="Jusqu’à 2 ans"
          count={0}
          decrementDisabled
          incrementDisabled
          onDecrement={() => {}}
          onIncrement={() => {}}
        />
      </View>
    </Shelf>
  </>
);

const styles = StyleSheet.create({whole: {width: '100%'}});
