import {EMPTY_STRING} from '../../common/general';
import type {KontentAIElement, KontentAIEntry} from '../access/contentItem';
import {getKontentAIImageURL} from './imageAddress';

export const DEFAULT_KONTENT_AI_TEXT_VALUE = EMPTY_STRING;
const DEFAULT_KONTENT_AI_NUMBER_VALUE = 0;
const DEFAULT_IMAGE_SIZE = 350;

/** As it stands in the CMS: for icon names and addresses. */
export const convertIconElementToDTO = (element?: KontentAIElement) =>
  typeof element?.value === 'string' ? element.value : DEFAULT_KONTENT_AI_TEXT_VALUE;

export const convertTextElementToDTO = (element?: KontentAIElement) =>
  convertIconElementToDTO(element).trim();

export const getFirstEntry = (element?: KontentAIElement): KontentAIEntry | undefined => {
  const [entry] = Array.isArray(element?.value) ? element.value : [];
  return typeof entry === 'object' ? entry : undefined;
};

export const convertMultipleChoiceElementToDTO = (element?: KontentAIElement) =>
  getFirstEntry(element)?.codename ?? DEFAULT_KONTENT_AI_TEXT_VALUE;

const INITIAL_ASSET_ELEMENT_DTO = {
  url: DEFAULT_KONTENT_AI_TEXT_VALUE,
  type: DEFAULT_KONTENT_AI_TEXT_VALUE,
  width: DEFAULT_KONTENT_AI_NUMBER_VALUE,
  height: DEFAULT_KONTENT_AI_NUMBER_VALUE,
};

/** Its address is that of the asked size, width and height are the picture's own. */
export const convertAssetElementToDTO = (element?: KontentAIElement, height?: number, width?: number) => {
  const asset = getFirstEntry(element);
  if (!asset) return INITIAL_ASSET_ELEMENT_DTO;
  return {
    url: getKontentAIImageURL({
      asset,
      height: height || DEFAULT_IMAGE_SIZE,
      width: width || DEFAULT_IMAGE_SIZE,
    }),
    type: asset.type ?? DEFAULT_KONTENT_AI_TEXT_VALUE,
    width: asset.width ?? DEFAULT_KONTENT_AI_NUMBER_VALUE,
    height: asset.height ?? DEFAULT_KONTENT_AI_NUMBER_VALUE,
  };
};
