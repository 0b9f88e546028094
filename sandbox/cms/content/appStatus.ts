/*
 * Writes two pages about the state of the app itself: one asks for an update, the other tells that
 * the app is being worked on. Both are plain pages without dialogs, and they go into the content
 * as one list.
 */
import type {maintenance, updateAppVersion} from '../../../src/content/pages/appStatus';
import {icon, image, page} from '../writing';
import {notNow} from './words';

/**
 * The picture stands on the update page directly, without the part that the onboarding wraps
 * around it. The maintenance text names the website and the airport, so that somebody who flies
 * today still knows where to check in.
 */
export const appStatus = [
  // The same words for an update that can wait and for one that cannot.
  page<typeof updateAppVersion>('mobile___update_app_version', {
    general_asset_from_bynder__kontent_asset: image('freshPaint'),
    update_title: {
      nl: 'Er is een nieuwe versie',
      en: 'There’s a new version',
      fr: 'Une nouvelle version est disponible',
    },
    update_text: {
      nl: 'Werk de app bij en reis verder met de nieuwste verbeteringen.',
      en: 'Update the app and travel with the latest improvements.',
      fr: 'Mettez l’application à jour pour profiter des dernières améliorations.',
    },
    update_update: {nl: 'Nu bijwerken', en: 'Update now', fr: 'Mettre à jour'},
    update_postpone: notNow,
  }),
  page<typeof maintenance>('mobile___maintenance', {
    maintenance_icon: icon('maintanance'),
    maintenance_title: {nl: 'We zijn zo terug', en: 'We’ll be right back', fr: 'Nous revenons très vite'},
    maintenance_text: {
      nl: 'We werken aan de app. Vlieg je vandaag? Inchecken kan op onze website of op de luchthaven.',
      en: 'We’re working on the app. Flying today? You can check in on our website or at the airport.',
      fr: 'Nous travaillons sur l’application. Si vous partez aujourd’hui, enregistrez-vous sur notre site ou à l’aéroport.',
    },
  }),
];
