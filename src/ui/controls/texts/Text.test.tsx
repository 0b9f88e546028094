import {render, screen} from '@testing-library/react';
import type {ComponentProps} from 'react';
import {TextPresetsEnum} from '../../theme/legacyTextStyles';
import {TypographyPresetsEnum} from '../../theme/typography';
import {Text} from './Text';

const cases: {name: string; props: ComponentProps<typeof Text>; expected: Partial<CSSStyleDeclaration>}[] = [
  {
    name: 'without a preset',
    props: {},
    expected: {fontSize: '16px', fontFamily: 'Nexa-Regular', fontWeight: '400', color: 'rgb(0, 0, 0)'},
  },
  {
    name: 'with the first preset of the theme, which goes before the older kind',
    props: {
      presetV2: TypographyPresetsEnum.HeadingXXLBold,
      preset: TextPresetsEnum.TextSm,
      isSemiBold: false,
    },
    expected: {fontSize: '60px', fontFamily: 'Sohne-Halbfett', fontWeight: '600', color: 'rgb(34, 34, 34)'},
  },
  {
    name: 'with the first of the older presets',
    props: {preset: TextPresetsEnum.Display2xl, isSemiBold: true},
    expected: {fontSize: '72px', fontFamily: 'Nexa-Regular', fontWeight: '800'},
  },
  {
    name: 'with a style that goes before its colour',
    props: {presetV2: TypographyPresetsEnum.BodySRegular, color: 'red', extraStyle: {color: 'blue'}},
    expected: {fontSize: '14px', color: 'rgb(0, 0, 255)'},
  },
];

test.each(cases)('a text $name', ({props, expected}) => {
  render(<Text {...props} text="Gate" />);
  expect(getComputedStyle(screen.getByText('Gate'))).toMatchObject(expected);
});
