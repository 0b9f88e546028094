/*
 * Shows the success page twice, once with many parameters and once with only a title and a button.
 * Both stand in a `Provider` with a small store whose reducer gives the same labels whatever the
 * action, so the page doesn't depend on the store of the app.
 */
import {configureStore} from '@reduxjs/toolkit';
import {Provider} from 'react-redux';
import {IconsCatalog} from '../../common/IconsCatalog';
import type {CommonSuccessPageParams} from '../../core/navigation/RootParamList';
import CommonSuccessPage from '../components/pages/CommonSuccessPage';
import {DemoScreen} from './DemoScreen';
import {Shelf} from './Specimen';

const ignore = () => {};

/**
 * The second page borrows `primaryButtonConfig` from here, so a change to that button shows in
 * both. Every handler is `ignore`, so a press leaves the gallery as it is.
 */
const WHOLE: CommonSuccessPageParams = {
  header: 'Votre enregistrement est terminé',
  imageUrl: '/cms/pictures/lounge-2',
  title: 'Votre enregistrement est terminé',
  details: 'Vos cartes d’embarquement sont prêtes. Vous les retrouvez dans l’app, même sans réseau.',
  primaryButtonConfig: {
    label: 'Voir la réservation',
    leadingIcon: {name: IconsCatalog.Airplane},
    onPress: ignore,
  },
  secondaryButtonConfig: {
    label: 'Retour à l’accueil',
    leadingIcon: {name: IconsCatalog.Home},
    onPress: ignore,
  },
  customOnGoBack: ignore,
};

/** What the header asks of the store. */
const store = configureStore({
  reducer: {kontentAI: () => ({generalLabels: {data: {accessibility: {back: 'Retour'}}}})},
});

export const SuccessSection = () => (
  <Provider store={store}>
    <Shelf title="Everything">
      <DemoScreen component={CommonSuccessPage} params={WHOLE} height={800} />
    </Shelf>
    <Shelf title="A text and a button">
      <DemoScreen
        component={CommonSuccessPage}
        params={{title: 'Je stoelen zijn gereserveerd', primaryButtonConfig: WHOLE.primaryButtonConfig}}
        height={480}
      />
    </Shelf>
  </Provider>
);
