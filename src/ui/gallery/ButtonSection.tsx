/*
 * Lays out the buttons in their types, states and sizes, then long labels, loaders, check boxes
 * and rich text. The buttons come from nested loops: each type gets a shelf, and in it one button
 * for each state, then the sizes with a label, then the sizes as a picture alone. The check boxes
 * are the one part with state of its own; the rest only follows the theme.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import {Button} from '../controls/buttons/Button';
import {ButtonSizesEnum, ButtonStatesEnum, ButtonTypesEnum} from '../controls/buttons/useButton';
import {Divider} from '../controls/Divider';
import {CheckBox} from '../controls/fields/CheckBox';
import {LoaderSize, LoaderV2} from '../controls/LoaderV2';
import {HTML} from '../controls/texts/HTML';
import {useThemeV2} from '../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../theme/typography';
import {Shelf, Specimen} from './Specimen';

/**
 * Sets the order of the shelves. A new type shows up only once it is added here, while the states
 * are read from their enum and follow by themselves.
 */
const TYPES = [
  ButtonTypesEnum.Primary,
  ButtonTypesEnum.Secondary,
  ButtonTypesEnum.Tertiary,
  ButtonTypesEnum.Quaternary,
];
/**
 * Gone through twice for each type, so four sizes give eight buttons. The same keys can serve both
 * times, because React compares keys only within one list.
 */
const SIZES = [
  ButtonSizesEnum.Small,
  ButtonSizesEnum.Medium,
  ButtonSizesEnum.Large,
  ButtonSizesEnum.ExtraLarge,
];
const LOADERS = [LoaderSize.S, LoaderSize.M, LoaderSize.L, LoaderSize.XL, LoaderSize.XXL];

/**
 * Has a link within the label, so the box and the link are two things to press in one row. It is
 * shown both alone and next to a plain label.
 */
const CONDITIONS =
  '<div>I agree to the <a href="https://korbelund.example/conditions">conditions of carriage</a>.</div>';
/**
 * Being a template, it keeps the line breaks and indents between its blocks, so the HTML control
 * also gets white space between tags, which the single line above does not have.
 */
const RICH_TEXT = `<p>Your bag <strong>flies along</strong>, if it is:</p>
  <ul><li>at most 55 × 35 × 25 cm</li><li>no <em>heavier</em> than 10 kg</li></ul>
  <p>See <a href="https://korbelund.example/bags">what you may take</a>.</p>`;

/**
 * The four boxes that can be ticked share one state, so a press on one changes them all. The two
 * disabled ones stay out of it: one is given no isChecked, the other is ticked for good.
 */
const Checks = () => {
  const {surface} = useThemeV2().theme.semanticColors;
  const [isChecked, setIsChecked] = useState(false);
  // Turns round the value of the current render: from false a press sets true, and the render that
  // follows makes a new handler that sets false.
  const shared = {boxColor: surface.product.green, onCheck: () => setIsChecked(!isChecked)};
  return (
    <View style={styles.column}>
      <CheckBox
        {...shared}
        isChecked={isChecked}
        label="Sanne de Vries"
        labelInfo="+ infant"
        subLabel="Seat 12A"
      />
      <CheckBox {...shared} isChecked={isChecked} isError label="Must be ticked" />
      <CheckBox {...shared} disabled label="Not now" />
      <CheckBox {...shared} disabled isChecked label="Always" />
      <CheckBox {...shared} isChecked={isChecked} html={CONDITIONS} />
      <CheckBox {...shared} isChecked={isChecked} label="Conditions" html={CONDITIONS} />
    </View>
  );
};

/**
 * The long label comes three times: without a limit, then with one line and with two. The rich
 * text comes twice with the same HTML and colour, so what differs between the two is down to the
 * preset.
 */
export const ButtonSection = () => {
  const {text, surface} = useThemeV2().theme.semanticColors;
  return (
    <>
      {TYPES.map(type => (
        <Shelf key={type} title={ButtonTypesEnum[type]}>
          <View
            style={[
              styles.buttons,
              type === ButtonTypesEnum.Quaternary && {backgroundColor: surface.product.navy},
            ]}
          >
            {Object.values(ButtonStatesEnum).map(state => (
              <Button key={state} type={type} size={ButtonSizesEnum.Medium} state={state} label={state} />
            ))}
            {SIZES.map(size => (
              <Button
                key={size}
                type={type}
                size={size}
                label={ButtonSizesEnum[size]}
                leadingIcon={{name: IconsCatalog.Airplane}}
                trailingIcon={{name: IconsCatalog.ChevronRight}}
              />
            ))}
            {SIZES.map(size => (
              <Button
                key={size}
                type={type}
                size={size}
                isIconButton
                iconProps={{name: IconsCatalog.Plus}}
                accessibilityLabel={`Add, ${ButtonSizesEnum[size]}`}
              />
            ))}
          </View>
        </Shelf>
      ))}
      <Shelf title="Long labels">
        {[undefined, 1, 2].map(numberOfLines => (
          <Button
            key={numberOfLines}
            type={ButtonTypesEnum.Secondary}
            size={ButtonSizesEnum.Medium}
            label="Reserveer je stoel, koop bagage en check daarna meteen in voor je vlucht naar Amsterdam"
            leadingIcon={{name: IconsCatalog.Airplane}}
            numberOfLines={numberOfLines}
          />
        ))}
      </Shelf>
      <Shelf title="Loaders">
        {LOADERS.map(size => (
          <Specimen key={size} name={LoaderSize[size]} width={56}>
            <LoaderV2 size={size} color={text.neutral.primary} />
          </Specimen>
        ))}
      </Shelf>
      <Shelf title="Check boxes">
        <Checks />
      </Shelf>
      <Shelf title="Rich text">
        <View style={styles.column}>
          <HTML html={RICH_TEXT} preset={TypographyPresetsEnum.BodyMRegular} color={text.neutral.primary} />
          <Divider marginVertical={8} />
          <HTML html={RICH_TEXT} preset={TypographyPresetsEnum.BodySBold} color={text.neutral.primary} />
        </View>
      </Shelf>
    </>
  );
};

/**
 * Uses nothing from the theme, so it is made once, outside the components. The navy ground does
 * come from the theme and is added while rendering.
 */
const styles = StyleSheet.create({
  column: {width: '100%', gap: 16},
  // The last type is made for pictures.
  buttons: {width: '100%', flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 8, borderRadius: 8},
});
