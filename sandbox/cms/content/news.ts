import {link, news as newsItem, site} from '../writing';

export const news = [
  newsItem('news_strike_france', {
    type: 'warning',
    areas: ['homepage', 'my_trips'],
    title: {nl: 'Staking in Frankrijk', en: 'Strike in France', fr: 'Grève en France'},
    message: {
      nl: '<p>De Franse luchtverkeersleiding staakt. Verandert je vlucht, dan hoor je dat meteen van ons.</p>',
      en: '<p>French air traffic control is on strike. If your flight changes, we’ll let you know right away.</p>',
      fr: '<p>Les contrôleurs aériens français sont en grève. Si votre vol change, nous vous prévenons aussitôt.</p>',
    },
    readMore: link(
      {nl: 'Bekijk alle vluchten', en: 'See all flights', fr: 'Voir tous les vols'},
      {url: site('/flight-status')},
    ),
  }),
  newsItem('news_busy_at_schiphol', {
    type: 'info',
    areas: ['homepage', 'search_flight'],
    title: {nl: 'Drukte op Schiphol', en: 'Schiphol is busy', fr: 'Affluence à Schiphol'},
    message: {
      nl: '<p>Vlieg je deze week vanaf Schiphol? Zorg dat je er drie uur voor vertrek bent.</p>',
      en: '<p>Flying from Schiphol this week? Please arrive three hours before departure.</p>',
      fr: '<p>Si vous partez de Schiphol cette semaine, arrivez trois heures avant le départ.</p>',
    },
    readMore: link(
      {nl: 'Goed voorbereid op reis', en: 'Get ready for your trip', fr: 'Bien préparer son voyage'},
      {url: site('/service/at-the-airport')},
    ),
  }),
];
