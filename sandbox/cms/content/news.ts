import {link, news as newsItem, site} from '../writing';

/** A title and what to do: on a small phone the boarding pass stands below them. The page behind says the rest. */
export const news = [
  newsItem('news_strike_france', {
    type: 'warning',
    areas: ['homepage', 'my_trips'],
    title: {nl: 'Staking in Frankrijk', en: 'Strike in France', fr: 'Grève en France'},
    readMore: link(
      {nl: 'Check je vlucht', en: 'Check your flight', fr: 'Vérifier mon vol'},
      {url: site('/flight-status')},
    ),
  }),
  newsItem('news_busy_at_schiphol', {
    type: 'info',
    areas: ['homepage', 'search_flight'],
    title: {nl: 'Drukte op Schiphol', en: 'Schiphol is busy', fr: 'Affluence à Schiphol'},
    readMore: link(
      {nl: 'Kom drie uur van tevoren', en: 'Arrive three hours early', fr: 'Arriver trois heures avant'},
      {url: site('/service/at-the-airport')},
    ),
  }),
];
