/*
 * Shows price bars and whole pages under one Redux store that answers with a fixed label. Both
 * come from tables in which the key is the title of the shelf and the value is either the props of
 * a bar or a ready-made page component. The bars are drawn directly in a window-wide frame, while
 * the pages go through a navigator.
 */
import {configureStore} from '@reduxjs/toolkit';
import type {ComponentProps} from 'react';
import {Provider} from 'react-redux';
import {Page} from '../components/pages/Page';
import {TotalPriceArea} from '../components/TotalPriceArea';
import {Button} from '../controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../controls/buttons/useButton';
import {Text} from '../controls/texts/Text';
import {TypographyPresetsEnum} from '../theme/typography';
import {DemoScreen} from './DemoScreen';
import {Shelf} from './Specimen';
import {WindowWide} from './WindowWide';

const ignore = () => {};

/** What the header asks of the store. */
const store = configureStore({
  reducer: {kontentAI: () => ({generalLabels: {data: {accessibility: {back: 'Terug'}}}})},
});

const BODY = Array(12)
  .fill('Ruimbagage mag 20 kilo wegen en gaat mee in het ruim van het vliegtuig.')
  .join(' ');

/**
 * Returns a component, not an element, because DemoScreen takes a component type. It is called at
 * module level so that each page keeps one identity; called during a render it would give a new
 * type each time, and React would mount the page afresh and lose its state.
 */
const demoPage = (isMissing: boolean, isLoading: boolean) => () => (
  <Page
    texts={{data: undefined, isMissing, isLoading}}
    title={isMissing ? '' : 'Ruimbagage'}
    onBack={ignore}
    buttons={
      <Button
        type={ButtonTypesEnum.Primary}
        size={ButtonSizesEnum.Large}
        label="Naar betalen"
        onPress={ignore}
      />
    }
  >
    <Text text={BODY} presetV2={TypographyPresetsEnum.BodyMRegular} />
  </Page>
);

/**
 * Missing texts have two meanings that the loading flag tells apart: with it the texts are still
 * on their way, without it they have failed. The title is empty in both cases.
 */
const PAGES = {
  'With its texts': demoPage(false, false),
  'While they load': demoPage(true, true),
  'When they are lost': demoPage(true, false),
};

/**
 * These props are spread before buttonLabel and withoutAnimation, so an entry cannot change those
 * two.
 */
const PRICE_BARS: Record<string, ComponentProps<typeof TotalPriceArea>> = {
  'With a price': {description: 'Totaal', price: {amount: 45.5, currency: 'EUR'}, onPress: ignore},
  'With a price that is due, and an error': {
    description: 'Montant total restant dû pour cette réservation',
    price: {amount: 1245.5, currency: 'EUR'},
    priceTextColor: 'crimson',
    isErrorVisible: true,
    errorLabel: 'Choisissez au moins un siège, ou revenez en arrière pour continuer sans en choisir.',
    onPress: ignore,
  },
  'With nothing to pay': {price: {}, shouldAlwaysVisible: true, isButtonDisabled: true, onPress: ignore},
};

export const FrameSection = () => (
  <Provider store={store}>
    {Object.entries(PRICE_BARS).map(([name, bar]) => (
      <Shelf key={name} title={name}>
        <WindowWide>
          <TotalPriceArea {...bar} buttonLabel="Verder" withoutAnimation />
        </WindowWide>
      </Shelf>
    ))}
    {Object.entries(PAGES).map(([name, component]) => (
      <Shelf key={name} title={name}>
        <DemoScreen component={component} height={480} />
      </Shelf>
    ))}
  </Provider>
);
