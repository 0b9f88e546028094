import {File, Paths} from 'expo-file-system';
import {printToFileAsync} from 'expo-print';
import {shareAsync} from 'expo-sharing';
import type {SharePdf} from './sharePdf.types';

export const sharePdf: SharePdf = async (html, name, isAwaited) => {
  // Android would print the texts as large as its owner likes them.
  const {uri} = await printToFileAsync({html, textZoom: 100});
  if (!isAwaited()) return;
  const file = new File(uri);
  // Whoever gets it sees this name.
  await file.move(new File(Paths.cache, `${name}.pdf`));
  await shareAsync(file.uri, {mimeType: 'application/pdf', UTI: 'com.adobe.pdf'});
};
