import {useEffect, useState} from 'react';
import {reportPress} from '../../analytics/reportPress';
import {useAnalyticsEvents} from '../../analytics/useAnalyticsEvents';
import {COMPONENT_ID} from '../../common/componentIds';
import type {BoardingPassLabelsDTO} from '../../content/pages/boardingPass';
import {getOperatingSystem} from '../../platform/operatingSystem';
import {wallet} from '../../platform/wallet';
import {hideSheet} from '../../ui/controls/windows/bottomSheets';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import type {BoardingPassRequest} from '../boardingPassSlice';
import {useWaitingTraveller} from './useWaitingTraveller';
import {getWalletBoardingPassForGoogleFromApi, getWalletBoardingPassForWalletFromApi} from './walletPasses';

const {ERROR_POP_UP_TRY_AGAIN, ERROR_POP_UP_CANCEL, ADDED_TO_WALLET_OKAY} = COMPONENT_ID.boardingPass;

const isAndroid = () => getOperatingSystem() === 'android';

export const canAddToWallet = async () => isAndroid() || wallet.canAddPasses();

type End = {isAdded: boolean; pass: BoardingPassRequest};

/** Puts a pass into the wallet of the phone, and has the dialogs that tell how it ended. */
export const useWallet = (texts: BoardingPassLabelsDTO) => {
  const {beginWait, giveUp} = useWaitingTraveller();
  const {onScreenErrorEvent} = useAnalyticsEvents();
  const [isOffered, setIsOffered] = useState(false);
  const [end, setEnd] = useState<End>();
  useEffect(() => {
    canAddToWallet().then(setIsOffered, () => {});
  }, []);

  const tell = (next: End) => {
    hideSheet(BottomSheetType.BOARDING_PASS_SAVE);
    hideSheet(BottomSheetType.BOARDING_PASS_PASSENGER_SELECTOR);
    setEnd(next);
  };

  /** Without an answer of the airline, or when the traveller declines, all stays as it is. */
  const add = async (pass: BoardingPassRequest) => {
    const isAwaited = beginWait();
    try {
      if (isAndroid()) {
        // The other app tells the rest.
        if (await getWalletBoardingPassForGoogleFromApi(pass, isAwaited)) setEnd(undefined);
      } else if (await getWalletBoardingPassForWalletFromApi(pass, isAwaited)) tell({isAdded: true, pass});
    } catch {
      if (!isAwaited()) return;
      const {title, text} = texts.dialog.failedToAddToWallet;
      onScreenErrorEvent({error_name: title, error_text: text, error_type: 'technical'});
      tell({isAdded: false, pass});
    }
  };

  const close = () => {
    giveUp();
    setEnd(undefined);
  };
  const added = texts.boardingPassAddedGeneralInformationModal;
  const failed = texts.failedToAddToWalletGeneralInformationModal;
  return {
    isOffered,
    add,
    giveUp,
    addedModal: {
      ...added,
      isVisible: end?.isAdded === true,
      handleClose: close,
      onFirstButtonPress: () => {
        reportPress(added.firstButtonLabel, ADDED_TO_WALLET_OKAY);
        close();
      },
    },
    failedModal: {
      ...failed,
      isVisible: end?.isAdded === false,
      handleClose: close,
      onFirstButtonPress: () => {
        reportPress(failed.firstButtonLabel, ERROR_POP_UP_TRY_AGAIN);
        if (end) add(end.pass);
      },
      onSecondButtonPress: () => {
        reportPress(failed.secondButtonLabel, ERROR_POP_UP_CANCEL);
        close();
      },
    },
  };
};
