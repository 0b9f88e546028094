import {convertDateToSpecificFormat, DEFAULT_DATE_AND_TIME_FORMAT} from '../../common/dates';
import {sharePdf} from '../../platform/sharePdf';

/** Each on a page of its own, with its colours. */
const PAGE_STYLE = '-webkit-print-color-adjust: exact;page-break-before: always;';

/** Hands the documents of boarding passes to the phone's share sheet, as one PDF. */
export const createAndSharePdf = async (documents: readonly string[], isAwaited: () => boolean) => {
  const html = documents.map(document => `<div style="${PAGE_STYLE}">${document}</div>`).join('');
  const time = convertDateToSpecificFormat(new Date(), DEFAULT_DATE_AND_TIME_FORMAT);
  // Who closes the share sheet has decided: there is nothing to tell.
  await sharePdf(html, `${time}_BoardingPass_Combined`, isAwaited).catch(() => {});
};
