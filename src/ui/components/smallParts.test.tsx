/*
 * Checks three small parts as they end up in the page: how many views a Shadow wraps around its
 * content, which rows of a NavigatorCardItemWrapper get a line below them, and whether a Badge
 * lets a press through. Each test reads the drawn elements, not the props.
 */
import {fireEvent, render, screen} from '@testing-library/react';
import {Pressable} from '../controls/buttons/Pressable';
import {NavigatorCardItemVariantEnum} from '../controls/buttons/useNavigatorCardItem';
import {Text} from '../controls/texts/Text';
import {ShadowPresetsEnum as ThemeShadowPresetsEnum} from '../theme/shadows';
import {Badge} from './Badge';
import {NavigatorCardItemWrapper} from './NavigatorCardItemWrapper';
import {Shadow, ShadowPresetsEnum} from './Shadow';

// With md alone there are two layers, so the single layer of the last case shows that
// shadowPresetV2 goes before shadowPreset.
test.each([
  {name: 'no preset', presets: {}, layers: 0},
  {name: 'the first preset of the theme', presets: {shadowPresetV2: ThemeShadowPresetsEnum.XS}, layers: 1},
  {name: 'the first preset of before', presets: {shadowPreset: ShadowPresetsEnum.xs}, layers: 1},
  {name: 'two layers', presets: {shadowPreset: ShadowPresetsEnum.md}, layers: 2},
  {
    name: 'both presets',
    presets: {shadowPresetV2: ThemeShadowPresetsEnum.XS, shadowPreset: ShadowPresetsEnum.md},
    layers: 1,
  },
])('a shadow with $name has $layers views around its content', ({presets, layers}) => {
  render(
    <Shadow {...presets} testID="card">
      <Text text="Content" />
    </Shadow>,
  );
  // The query gives outer elements before inner ones, so two layers must read card-shadow-1,
  // card-shadow-0.
  expect(screen.queryAllByTestId(/^card-shadow-/).map(({dataset}) => dataset.testid)).toEqual(
    // The last layer is the outermost.
    Array.from({length: layers}, (_, index) => `card-shadow-${layers - 1 - index}`),
  );
});

// By default the line separates rows, so the last of three has none.
test.each([
  [NavigatorCardItemVariantEnum.DEFAULT, ['1px', '1px', '0px']],
  [NavigatorCardItemVariantEnum.MORE_PAGE, ['0px', '0px', '0px']],
])('lines between the rows of variant %s', (variant, expected) => {
  render(
    <NavigatorCardItemWrapper variant={variant}>
      {['One', 'Two', 'Three'].map(text => (
        <Text key={text} text={text} />
      ))}
    </NavigatorCardItemWrapper>,
  );
  // The line belongs to the wrapper's view around each row, hence the parent of the text.
  const lines = ['One', 'Two', 'Three'].map(text => {
    const row = screen.getByText(text).parentElement;
    return row && getComputedStyle(row).borderBottomWidth;
  });
  expect(lines).toEqual(expected);
});

// Exactly one call: the badge neither swallows the press nor doubles it.
test('a badge without a press of its own leaves it to the card around it', () => {
  const pressCard = jest.fn();
  render(
    <Pressable onPress={pressCard}>
      <Badge text="New" />
    </Pressable>,
  );
  fireEvent.click(screen.getByText('New'));
  expect(pressCard).toHaveBeenCalledTimes(1);
});
