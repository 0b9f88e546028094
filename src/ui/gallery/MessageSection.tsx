/*
 * Shows messages in three settings: single alerts, the news of a page, and banners that take the
 * place of a page. Alerts are first drawn from the whole template record with the same texts, then
 * twice more with props of their own. The news list is held in state so that it can be handed out
 * afresh, and the demo store surrounds everything. The handlers given to alerts and state banners
 * do nothing.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Provider} from 'react-redux';
import {AlertTypesEnum, AlertVariantEnum} from '../../content/elements/componentTexts';
import type {GeneralNewsItemDTO} from '../../content/elements/newsItems';
import {AlertTemplates} from '../components/messages/AlertTemplates';
import {DisruptionBanners} from '../components/messages/DisruptionBanners';
import {StateBannerTemplates} from '../components/messages/StateBannerTemplates';
import {Button} from '../controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../controls/buttons/useButton';
import {demoStore} from './demoStore';
import {Shelf} from './Specimen';
import {WindowWide} from './WindowWide';

const ignore = () => {};

const NEWS: GeneralNewsItemDTO[] = [
  {
    type: AlertTypesEnum.INFORMATION,
    title: 'Affluence à Schiphol',
    text: '<p>Si vous partez de Schiphol cette semaine, arrivez <strong>trois heures</strong> avant le départ.</p>',
    readMoreText: 'Bien préparer son voyage',
    url: 'https://korbelund.example/service',
  },
  {
    type: AlertTypesEnum.PROMOTION,
    title: '',
    text: '<p>Vous voyagez souvent\u202f? Les membres Quillmark paient moins. <a href="https://korbelund.example/quillmark">Adhérez gratuitement</a></p>',
  },
  {
    type: AlertTypesEnum.WARNING,
    title: 'Grève en France',
    text: '<p>Les contrôleurs aériens français sont en grève. Si votre vol change, nous vous prévenons aussitôt.</p>',
    readMoreText: 'Voir tous les vols',
    url: 'https://korbelund.example/flight-status',
  },
];

/**
 * The state matters for its identity, not its content. The copy has the same items in the same
 * order but is a new array, so React renders again and whatever depends on the list sees a change.
 * Setting NEWS itself would equal the starting state, and React would skip the update.
 */
const Banners = () => {
  const [news, setNews] = useState(NEWS);
  return (
    <>
      <WindowWide>
        <DisruptionBanners generalNewsItems={news} />
      </WindowWide>
      <Button
        type={ButtonTypesEnum.Secondary}
        size={ButtonSizesEnum.Small}
        label="All again"
        onPress={() => setNews([...NEWS])}
      />
    </>
  );
};

/**
 * A template added to AlertTemplates appears here without further work, provided it can be drawn
 * from a title, a text and a close handler. The promotion below needs isHTML because its text is
 * markup, and its href is in single quotes because the attribute around it uses double ones. The
 * state banners vary in their buttons: both, just the first with a type of its own, both again,
 * and just the second.
 */
export const MessageSection = () => (
  <Provider store={demoStore}>
    <Shelf title="Alerts">
      {Object.entries(AlertTemplates).map(([name, Template]) => (
        <View key={name} style={styles.whole}>
          <Template
            title="Aucun salon disponible"
            text="Malaga-Costa del Sol : aucun salon n’est disponible pour votre vol."
            onPressClose={ignore}
          />
        </View>
      ))}
      <View style={styles.whole}>
        <AlertTemplates.Information text="Je kunt per passagier 32 kg ruimbagage meenemen, verdeeld over maximaal twee koffers." />
      </View>
      <WindowWide>
        <AlertTemplates.Promotion
          isHTML
          text="<p>Vous voyagez souvent ? Les membres Quillmark paient moins. <a href='https://korbelund.example/quillmark'>Adhérez gratuitement</a></p>"
          hyperlinkText="Bien préparer son voyage"
          onPressClose={ignore}
          variant={AlertVariantEnum.FULL_WIDTH}
        />
      </WindowWide>
    </Shelf>
    <Shelf title="News of a page">
      <Banners />
    </Shelf>
    <Shelf title="In the place of a page">
      <StateBannerTemplates.Information
        title="Wat-je-ook-zoekt-aan-zee: je hebt nog geen reizen"
        desc="Connectez-vous pour retrouver vos réservations, ou ajoutez un voyage avec son numéro."
        firstButtonLabel="Se connecter"
        secondButtonLabel="Ajouter un voyage"
        image="/cms/pictures/lounge-2"
        onPressFirstButton={ignore}
        onPressSecondButton={ignore}
      />
      <StateBannerTemplates.Information
        title="Vous ne voyez pas votre réservation ?"
        desc="Ajoutez-la avec son numéro."
        firstButtonLabel="Ajouter un voyage"
        firstButton={{type: ButtonTypesEnum.Secondary}}
        onPressFirstButton={ignore}
        isLogoutUserTripExists
      />
      <StateBannerTemplates.PrimaryError
        title="Er ging iets mis"
        desc="Nous n’avons pas pu charger vos voyages. Vérifiez votre connexion et réessayez."
        firstButtonLabel="Opnieuw proberen"
        secondButtonLabel="Retour à l’accueil"
        onPressFirstButton={ignore}
        onPressSecondButton={ignore}
      />
      <StateBannerTemplates.SecondaryError
        title="Er ging iets mis"
        desc="Nous n’avons pas pu charger vos voyages."
        secondButtonLabel="Opnieuw proberen"
        onPressSecondButton={ignore}
      />
    </Shelf>
  </Provider>
);

/**
 * A percentage counts from the parent, so these alerts are as wide as their shelf, unlike those
 * inside WindowWide.
 */
const styles = StyleSheet.create({whole: {width: '100%'}});
