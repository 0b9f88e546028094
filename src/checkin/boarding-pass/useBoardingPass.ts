import {useEffect, useMemo, useState} from 'react';
import {readTypeface} from '../../platform/typefaces';
import {TYPEFACE_PLACE} from '../boardingPassSlice';
import {usePassSize} from './passLayout';

const FACES = [
  {place: TYPEFACE_PLACE, name: 'Sohne-Buch'},
  {place: '{fontBoldUrl}', name: 'Sohne-Halbfett'},
] as const;

type FaceAddresses = Readonly<Record<string, string>>;

const readFaces = async (): Promise<FaceAddresses> => {
  const entries = FACES.map(async ({place, name}) => [
    place,
    `data:font/otf;base64,${await readTypeface(name)}`,
  ]);
  return Object.fromEntries(await Promise.all(entries));
};

let faces: Promise<FaceAddresses> | undefined;

/** Read once for all passes. Without them a pass is still a pass. */
const getFaces = () => {
  faces ??= readFaces().catch(() => {
    faces = undefined;
    return {};
  });
  return faces;
};

/** Turns the document of a pass into what a page shows. The service leaves places for size and typefaces. */
export const fillPass = (html: string, addresses: FaceAddresses, isSmall: boolean) =>
  Object.entries(addresses).reduce(
    (filled, [place, address]) => filled.replace(place, () => address),
    isSmall ? html.replace('initial-scale=1.0', 'initial-scale=0.93') : html,
  );

/** In milliseconds. Somebody at a gate does not wait for a typeface. */
const LONGEST_WAIT = 500;

/** Gives `getBoardingPassBlob`, once the typefaces are there or have taken too long. */
export const useBoardingPass = () => {
  const {isSmall} = usePassSize();
  const [addresses, setAddresses] = useState<FaceAddresses>();
  useEffect(() => {
    const limit = new Promise<FaceAddresses>(resolve => setTimeout(resolve, LONGEST_WAIT, {}));
    Promise.race([getFaces(), limit]).then(setAddresses);
  }, []);
  return useMemo(
    () => ({getBoardingPassBlob: addresses && ((html: string) => fillPass(html, addresses, isSmall))}),
    [addresses, isSmall],
  );
};
