import {askPhoneService} from './browser/phoneService';
import {links} from './links';
import type {SharePdf} from './sharePdf.types';

/** Shows what a phone would hand over, ready to be printed: a browser makes the PDF then. */
export const sharePdf: SharePdf = async (html, name, isAwaited) => {
  const {path} = await askPhoneService('shared-files', {html, name});
  if (isAwaited()) await links.open(path);
};
