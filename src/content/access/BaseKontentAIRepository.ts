/*
 * Asks the Kontent.ai CMS for items and languages and keeps the answers in a cache that
 * repositories share. A question first gathers its parameters, which together with the codename
 * make the cache key. A known answer is returned without a request; otherwise the client is
 * loaded, the query built and sent, and the answer stored. Codename and element lists are mutable
 * state of the repository, so their values at the moment of asking count.
 */
import type {DeliveryClient} from '@kontent-ai/delivery-sdk';
import {LANGUAGE} from '../../common/localeTags';
import {convertLocaleLanguageTagToKontentAILanguageTag} from '../elements/languageTags';
import type {KontentAIContentItem, KontentAILanguage} from './contentItem';
import {KontentAICache} from './KontentAICache';

/**
 * Part of the cache key: it keeps one item and a list of items apart when both are asked under the
 * same codename.
 */
enum KONTENT_AI_OBJECT_TYPES {
  item = 'item',
  items = 'items',
  languages = 'languages',
}

type KontentAIElementFilter = {key: string; values: readonly string[]};

export type KontentAIItemsQuery = {
  languageTag?: string;
  depth?: number;
  containsFilter?: KontentAIElementFilter | readonly KontentAIElementFilter[];
  equalsFilter?: {key: string; value: string};
  codenameList?: readonly string[];
  inFilter?: KontentAIElementFilter;
  anyFilter?: readonly KontentAIElementFilter[];
};

type Selection = {elements: readonly string[]; excludedElements: readonly string[]};
/**
 * The little that queries for one item and for many have in common, so that one function can serve
 * both.
 */
type Selecting = {
  elementsParameter(names: string[]): unknown;
  excludeElementsParameter(names: string[]): unknown;
};

/**
 * An empty list adds no parameter and so sets no limit. The lists are copied because the query
 * wants mutable arrays.
 */
const select = (query: Selecting, {elements, excludedElements}: Selection) => {
  if (elements.length > 0) query.elementsParameter([...elements]);
  if (excludedElements.length > 0) query.excludeElementsParameter([...excludedElements]);
};

// The client puts codenames and values into the address as they are.
const encode = (values: readonly string[]) => values.map(encodeURIComponent);

/**
 * One item of the CMS, or the items of one type.
 *
 * A question takes codename and elements before it first waits. So whoever needs others for one question
 * sets them, asks, sets them back at once, and only then waits for the answer.
 */
export class BaseKontentAIRepository {
  DEFAULT_LANGUAGE_CODE: string = LANGUAGE.EN;
  DEFAULT_QUERY_DEPTH = 4;
  ELEMENTS: readonly string[] = [];
  EXCLUDED_ELEMENTS: readonly string[] = [];
  cacheInstance = KontentAICache.getInstance();
  deliveryClient?: DeliveryClient;

  constructor(protected codeName: string) {}

  convertLanguageTagToKontentAIParameter(languageTag?: string) {
    return languageTag
      ? convertLocaleLanguageTagToKontentAILanguageTag(languageTag)
      : this.DEFAULT_LANGUAGE_CODE;
  }

  /**
   * The import waits until a question really needs the client. Two questions at once may both wait
   * here, but the assignment after it runs without a pause, so the second finds the client of the
   * first.
   */
  async getInstance() {
    const {createDeliveryClient} = await import('./deliveryClient');
    this.deliveryClient ??= createDeliveryClient(this.DEFAULT_LANGUAGE_CODE);
    return this.deliveryClient;
  }

  async getItem(languageTag?: string, depth?: number) {
    // Read now, because the callback below runs after a wait, when the setters may already have
    // put other values in place. They replace the lists and do not alter them, so holding the
    // reference is enough.
    const {codeName} = this;
    // A depth of 0 also falls back to the default.
    const depthParameter = depth || this.DEFAULT_QUERY_DEPTH;
    const selection = {elements: this.ELEMENTS, excludedElements: this.EXCLUDED_ELEMENTS};
    const parameters = {type: KONTENT_AI_OBJECT_TYPES.item, languageTag, depthParameter, ...selection};
    return this.ask<KontentAIContentItem>(parameters, async client => {
      const query = client
        .item(encodeURIComponent(codeName))
        .languageParameter(this.convertLanguageTagToKontentAIParameter(languageTag))
        .depthParameter(depthParameter);
      select(query, selection);
      return (await query.toPromise()).data.item;
    });
  }

  async getItems({languageTag, depth, ...filters}: KontentAIItemsQuery) {
    const {codeName} = this;
    const {containsFilter, equalsFilter, codenameList, inFilter, anyFilter} = filters;
    const depthParameter = depth || this.DEFAULT_QUERY_DEPTH;
    const selection = {elements: this.ELEMENTS, excludedElements: this.EXCLUDED_ELEMENTS};
    const parameters = {
      type: KONTENT_AI_OBJECT_TYPES.items,
      languageTag,
      depthParameter,
      containsFilter,
      equalsFilter,
      codenameList,
      inFilter,
      anyFilter,
      ...selection,
    };
    return this.ask<KontentAIContentItem[]>(parameters, async client => {
      const query = client
        .items()
        .type(codeName)
        .languageParameter(this.convertLanguageTagToKontentAIParameter(languageTag))
        .depthParameter(depthParameter);
      // Takes one filter, a list or none: wrapping and flattening makes a list of each.
      for (const {key, values} of [containsFilter ?? []].flat())
        query.containsFilter(`elements.${key}`, encode(values));
      // An empty list adds no filter, so items of the type then come back whatever their codename.
      if (codenameList?.length) query.inFilter('system.codename', encode(codenameList));
      if (equalsFilter?.key && equalsFilter.value)
        query.equalsFilter(`elements.${equalsFilter.key}`, encodeURIComponent(equalsFilter.value));
      select(query, selection);
      // Unlike the codenames above, an empty list of values is still sent as a filter.
      if (inFilter?.key && inFilter.values)
        query.inFilter(`elements.${inFilter.key}`, encode(inFilter.values));
      for (const {key, values} of anyFilter ?? []) query.anyFilter(`elements.${key}`, encode(values));
      return (await query.toPromise()).data.items;
    });
  }

  async getSupportedLanguagesAndRegions() {
    return this.ask<KontentAILanguage[]>(
      {type: KONTENT_AI_OBJECT_TYPES.languages},
      async client => (await client.languages().toPromise()).data.items,
    );
  }

  /** Of every repository with this codename. */
  clearCache() {
    // The colon closes the codename; without it, clearing "page" would also drop the answers of
    // "page_home".
    for (const key of this.cacheInstance.cache.keys())
      if (key.startsWith(`${this.codeName}:`)) this.cacheInstance.delete(key);
  }

  /**
   * Answers stored under the former codename stay, and clearCache no longer reaches them from
   * here.
   */
  setCodeName(codeName: string) {
    this.codeName = codeName;
  }

  setElements(elements: readonly string[]) {
    this.ELEMENTS = elements;
  }

  setExcludedElements(elements: readonly string[]) {
    this.EXCLUDED_ELEMENTS = elements;
  }

  /**
   * Lets a caller remember the present list before setting another for one question.
   */
  getElements() {
    return this.ELEMENTS;
  }

  /**
   * The key is made before the first wait, so it fits the codename of that moment. A failed
   * request stores nothing, and the next question tries again. Equal questions asked at the same
   * time may each send a request, as only finished answers are stored.
   */
  private async ask<Answer>(
    parameters: Readonly<Record<string, unknown>>,
    send: (client: DeliveryClient) => Promise<Answer>,
  ) {
    const key = this.cacheInstance.generateCacheKey(this.codeName, parameters);
    const known = KontentAICache.isCacheEnabled() && this.cacheInstance.get(key);
    // A key holds everything that decides the form of its answer.
    if (known) return known as Answer;
    const answer = await send(await this.getInstance());
    if (KontentAICache.isCacheEnabled()) this.cacheInstance.set(key, answer);
    return answer;
  }
}
