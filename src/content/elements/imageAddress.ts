import {EMPTY_STRING} from '../../common/general';
import type {KontentAIAsset} from '../access/contentItem';

type Image = {asset?: KontentAIAsset; height?: number; width?: number};

const FORMAT = 'fm=jpg&auto=format';

const getAssetUrl = ({url, width, height, renditions}: KontentAIAsset) => {
  if (renditions?.default?.url) return `${renditions.default.url}&${FORMAT}`;
  return url ? `${url}?w=${width}&h=${height}&${FORMAT}` : EMPTY_STRING;
};

// Not with `URL`: on phones it cannot change a query.
const parse = (address: string) => {
  const [, place, query = EMPTY_STRING] = /^(\w+:\/\/[^?#]+)\??([^#]*)/.exec(address) ?? [];
  if (!place) throw new Error(`Not the address of an image: ${address}`);
  const parameters = new Map(
    query.split('&').map(pair => {
      const [name = pair, ...value] = pair.split('=');
      return [name, value.join('=')];
    }),
  );
  return {place, parameters};
};

/** The middle of the picture, as large as it can be in the asked proportions. */
const getOptimizedKontentImageUrl = (address: string, toWidth: number, toHeight: number) => {
  const {place, parameters} = parse(address);
  const [w, h] = [parameters.get('w'), parameters.get('h')];
  const source = parameters.get('rect') ?? (w && h && `0,0,${w},${h}`);
  if (!source) return address;
  const [x = 0, y = 0, width = 0, height = 0] = decodeURIComponent(source).split(',').map(Number);
  const cutWidth = Math.max(0, width - toWidth * (height / toHeight));
  const cutHeight = Math.max(0, height - toHeight * (width / toWidth));
  const rect = [x + cutWidth / 2, y + cutHeight / 2, width - cutWidth, height - cutHeight].map(Math.round);
  parameters.set('w', `${toWidth}`).set('h', `${toHeight}`).set('rect', rect.join(','));
  const query = Array.from(parameters, ([name, value]) => `${name}=${value}`).join('&');
  return `${place}?${decodeURIComponent(query)}`;
};

/** The address of a picture of the CMS in the asked size, cut around its middle. */
export const getKontentAIImageURL = ({asset, height, width}: Image) => {
  const address = asset ? getAssetUrl(asset) : EMPTY_STRING;
  return (
    address && getOptimizedKontentImageUrl(address, width || asset?.width || 0, height || asset?.height || 0)
  );
};
