import {HttpService} from '@kontent-ai/core-sdk';
import {createDeliveryClient as createClient} from '@kontent-ai/delivery-sdk';
import {EnvironmentKey, getEnvironmentValue} from '../../common/environment';
import {EMPTY_STRING} from '../../common/general';
import {getPropertyName} from './contentItem';

// The client library is heavy: only the first question to the CMS loads this file.

const TIME_LIMIT = 30_000;

type RawItem = {elements: Record<string, unknown>};
type RawAnswer = {item?: RawItem; items?: RawItem[]; modular_content?: Record<string, RawItem>};

class ContentHttpService extends HttpService {
  constructor() {
    // It would print failed requests, the preview key with them.
    super({logErrorsToConsole: false, axiosRequestConfig: {timeout: TIME_LIMIT}});
  }

  override async getAsync<Answer>(...call: Parameters<HttpService['getAsync']>) {
    const response = await super.getAsync<Answer>(...call);
    const {item, items = [], modular_content = {}} = response.data as RawAnswer;
    for (const found of [...(item ? [item] : items), ...Object.values(modular_content)])
      found.elements = Object.fromEntries(
        Object.entries(found.elements).map(([codename, element]) => [getPropertyName(codename), element]),
      );
    return response;
  }
}

export const createDeliveryClient = (defaultLanguage: string) => {
  const previewApiKey = getEnvironmentValue(EnvironmentKey.KONTENT_AI_PREVIEW_API_KEY);
  return createClient({
    environmentId: getEnvironmentValue(EnvironmentKey.KONTENT_AI_ENVIRONMENT_ID) ?? EMPTY_STRING,
    previewApiKey: previewApiKey ?? EMPTY_STRING,
    defaultQueryConfig: {usePreviewMode: previewApiKey !== undefined},
    defaultLanguage,
    proxy: {
      baseUrl: getEnvironmentValue(EnvironmentKey.KONTENT_AI_PROXY_BASE_URL),
      basePreviewUrl: getEnvironmentValue(EnvironmentKey.KONTENT_AI_PROXY_BASE_PREVIEW_URL),
    },
    httpService: new ContentHttpService(),
    // By itself it goes on for some 19 seconds, and so would the skeleton of a page.
    retryStrategy: {maxAttempts: 0},
  });
};
