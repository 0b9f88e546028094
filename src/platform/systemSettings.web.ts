import type {OpenSystemSettings} from './systemSettings.types';

/** The settings of a played phone stand on the sandbox's control page. */
export const openSystemSettings: OpenSystemSettings = async () => {
  window.open('/sandbox', '_blank', 'noopener');
};
