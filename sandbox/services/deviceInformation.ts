import type {Route} from '../route';

export const deviceInformationRoutes: Route[] = [
  [
    'GET',
    '/backend/device-information/v1/versions',
    ({url}, {updateAction}) => ({json: {data: {updateAction, appStoreUrl: `${url.origin}/app-store`}}}),
  ],
];
