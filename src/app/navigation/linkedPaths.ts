import {BOTTOM_TAB_PATHS, MAIN_PATHS} from '../../common/routeNames';

/** The pages of the site that have a screen in the app, each under all its names. */
export const linkedPaths = {
  [MAIN_PATHS.WEB_VIEW]: ['destinations', 'aeroports'],
  [BOTTOM_TAB_PATHS.MANAGE_BOOKING_ENTRY]: ['my-korbelund', 'mon-korbelund'],
  [BOTTOM_TAB_PATHS.BOOKING_ENTRY]: [
    'book-a-flight/flights/search',
    'bookingtool/flights/deeplink',
    'reserva-un-vuelo/vuelos/buscar',
    'reservar-um-voo/voos/procurar',
    'reservez-un-vol/vols/rechercher',
  ],
};
