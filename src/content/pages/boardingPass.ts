import {contentRecord, linked, required, text} from '../elements/contentRecord';
import {asModal, generalDialog, getWarningIcon} from '../elements/generalItems';
import {pageOperation} from './contentOperation';

const failedToAddToWallet = required(linked('boardingpass_failed_to_add_to_wallet', generalDialog));

export const boardingPass = contentRecord({
  title: text('boardingpass_title'),
  dialog: contentRecord({
    failedToLoad: required(linked('boardingpass_failed_to_load', generalDialog)),
    failedToAddToWallet,
  }),
  shareOptionsBottomSheet: contentRecord({
    title: text('boarding_pass_share_options_title'),
    description: text('boarding_pass_share_options_description'),
    addToWallet: text('boardingpass_add_wallet_title'),
    downloadPDF: text('boarding_pass_download_pdf'),
    downloadPDFSheet: contentRecord({
      title: text('boarding_pass_download_pdf'),
      description: text('boarding_pass_download_pdf_description'),
      error: text('boardingpass_add_wallet_error'),
      button: text('boarding_pass_download_pdf_button'),
    }),
  }),
  boardingPassAddedGeneralInformationModal: asModal(
    required(linked('boardingpass_succeeded_to_add_to_wallet', generalDialog)),
  ),
  failedToAddToWalletGeneralInformationModal: asModal(failedToAddToWallet, getWarningIcon),
});
export const INITIAL_BOARDING_PASS_LABELS_DTO = boardingPass.initial;
export type BoardingPassLabelsDTO = typeof INITIAL_BOARDING_PASS_LABELS_DTO;
export const getBoardingPassData = pageOperation(
  'getBoardingPassData',
  'boardingPassKontentAIRepository',
  boardingPass,
);
