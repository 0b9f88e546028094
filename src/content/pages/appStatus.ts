import {IconsCatalog} from '../../common/IconsCatalog';
import {contentRecord, converted, image, text} from '../elements/contentRecord';
import {getKontentAIIcon} from '../elements/contentTexts';
import {pageOperation} from './contentOperation';

export const updateAppVersion = contentRecord({
  imageUri: image('general_asset_from_bynder__kontent_asset', {width: 654, height: 654}),
  text: contentRecord({title: text('update_title'), description: text('update_text')}),
  button: contentRecord({update: text('update_update'), postpone: text('update_postpone')}),
});
export const INITIAL_UPDATE_APP_VERSION_DTO = updateAppVersion.initial;
export const getUpdateAppVersionData = pageOperation(
  'getUpdateAppData',
  'updateAppVersionKontentAIRepository',
  updateAppVersion,
);

export const maintenance = contentRecord({
  icon: converted(
    text('maintenance_icon'),
    IconsCatalog.Maintanance,
    name => getKontentAIIcon(name) ?? IconsCatalog.Maintanance,
  ),
  text: contentRecord({title: text('maintenance_title'), description: text('maintenance_text')}),
});
export const INITIAL_MAINTENANCE_DTO = maintenance.initial;
export const getMaintenanceData = pageOperation(
  'getMaintenanceData',
  'maintenancePageKontentAIRepository',
  maintenance,
);
