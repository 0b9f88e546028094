import {handleAuthTokenError} from '../../core/net/handleAuthTokenError';
import {isTokenRefused, isWebPage} from '../../core/net/http.types';
import {HTTPCodes, HTTPHeaders} from '../../core/net/httpConstants';
import {getToken} from '../../core/net/tokenAccess';
import {TOKEN_TYPE} from '../../core/net/tokenTypes';
import {getStore} from '../../core/store/connectedStore';
import {download} from '../../platform/download';
import {links} from '../../platform/links';
import {wallet} from '../../platform/wallet';
import type {BoardingPassRequest} from '../boardingPassSlice';
import {type BoardingPassFormat, getBoardingPassAddress} from './getBoardingPassAddress';

/** Whether the traveller still wants what they have pressed for. */
type IsAwaited = () => boolean;

/** None when the airline gives none, or too late. Whoever may not have it has been told by then. */
const downloadPass = async (
  request: BoardingPassRequest,
  format: BoardingPassFormat,
  isAwaited: IsAwaited,
  headers?: Record<string, string>,
) => {
  const address = getBoardingPassAddress(request, format, getStore().getState().localization.locale.data);
  const {isLoggedIn, bookingReference, flightDate, lastName} = request;
  const kind = isLoggedIn ? TOKEN_TYPE.ACCESS : TOKEN_TYPE.BBL;
  const {token} = await getToken(kind, {bookingReference, flightDate, lastName});
  if (!token) return undefined;
  const file = await download(address, {[HTTPHeaders.AUTHORIZATION]: `Bearer ${token}`, ...headers});
  if (isTokenRefused(file.status) && !isWebPage(await file.readText()))
    handleAuthTokenError(file.status, '', kind, address);
  return file.status === HTTPCodes.SUCCESS && isAwaited() ? file : undefined;
};

/** Offers a pass to the wallet of an iPhone. Tells whether it has been added; fails when that was not possible. */
export const getWalletBoardingPassForWalletFromApi = async (
  request: BoardingPassRequest,
  isAwaited: IsAwaited,
) => {
  const file = await downloadPass(request, 'PassBook', isAwaited, {Accept: 'application/vnd.apple.pkpass'});
  return file ? wallet.addPass(file) : false;
};

/** Opens the wallet of an Android phone with a pass. Tells whether there was one; fails when nothing opens. */
export const getWalletBoardingPassForGoogleFromApi = async (
  request: BoardingPassRequest,
  isAwaited: IsAwaited,
) => {
  const file = await downloadPass(request, 'Google', isAwaited);
  if (!file) return false;
  const saveToken = await file.readText();
  if (!saveToken) throw new Error('The airline sent an empty pass');
  await links.open(`${wallet.googleOrigin}/gp/v/save/${encodeURIComponent(saveToken)}`);
  return true;
};
