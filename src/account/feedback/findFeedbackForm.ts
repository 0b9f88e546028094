import {EnvironmentKey, getEnvironmentValue} from '../../common/environment';
import {settings} from '../../platform/settings';

/**
 * The address of the form that the feedback service shows for an event. The service decides which forms there
 * are; without an answer, or without a deployment in this build, there is none.
 */
export const findFeedbackForm = async (event: string, metaData: Readonly<Record<string, string>>) => {
  const deployment = getEnvironmentValue(EnvironmentKey.MOPINION_DEPLOYMENT_ID);
  if (!deployment || !settings.FEEDBACK_URL) return undefined;
  const path = [deployment, 'events', event].map(encodeURIComponent).join('/');
  try {
    const answer = await fetch(`${settings.FEEDBACK_URL}/${path}`);
    if (!answer.ok) return undefined;
    const {form}: {form?: string} = await answer.json();
    return form && `${form}?${new URLSearchParams(metaData)}`;
  } catch {
    return undefined;
  }
};
