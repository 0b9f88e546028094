import type {DeviceInformationResponse, UpdateDeviceRequest} from '../../src/account/deviceInformationApi';
import {type Ask, json, type Route} from '../route';
import {vary} from '../schedule';
import {bearerOf} from '../tokens';
import type {World} from '../world';

/** What the airline keeps of an installed app. Whom it recognises lies in the token of each call. */
export type InstalledApp = Omit<DeviceInformationResponse, 'appDeviceId' | 'recognized' | 'userId'>;

const createInstalledApp = (id: string): InstalledApp => ({
  krId: `kr-${id}`,
  krConsents: [],
  krConsentStatus: 'Initial',
  pushTokenStatus: 'None',
  marketingDataId: `marketing-${id}`,
});

/** Says nothing about the person to who does not know them. */
const getCustomerNumber = (personId: string) => String(Math.floor(vary(personId) * 1e9));

const tell = ({headers}: Ask, appDeviceId: string, app: InstalledApp) => {
  const token = bearerOf(headers);
  const person =
    token?.kind === 'login'
      ? {recognized: true, userId: getCustomerNumber(token.holder)}
      : {recognized: false};
  return {json: {data: {appDeviceId, ...app, ...person}}};
};

/** An app that was enrolled before the sandbox was started anew still knows its id, so it is taken back. */
const findApp = ({installedApps}: World, id: string) => {
  installedApps[id] ??= createInstalledApp(id);
  return installedApps[id];
};

const DEVICE = '/backend/device-information/v1/devices/:id';

export const deviceInformationRoutes: Route[] = [
  [
    'POST',
    '/backend/device-information/v1/devices',
    (ask, world) => {
      const id = `${Date.now()}-${Object.keys(world.installedApps).length}`;
      const {locale} = json<{locale: string}>(ask);
      return tell(ask, id, Object.assign(findApp(world, id), {locale}));
    },
  ],
  ['GET', DEVICE, (ask, world) => tell(ask, ask.params.id ?? '', findApp(world, ask.params.id ?? ''))],
  [
    'PATCH',
    DEVICE,
    (ask, world) => {
      const {id = ''} = ask.params;
      const {pushToken, ...changes} = json<UpdateDeviceRequest>(ask);
      const app = Object.assign(findApp(world, id), changes);
      if (changes.krConsents) app.krConsentStatus = 'Updated';
      if (pushToken) app.pushTokenStatus = 'Active';
      return tell(ask, id, app);
    },
  ],
  [
    'GET',
    '/backend/device-information/v1/versions',
    ({url}, {updateAction}) => ({json: {data: {updateAction, appStoreUrl: `${url.origin}/app-store`}}}),
  ],
];
