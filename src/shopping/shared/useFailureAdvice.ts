import {useTroubleTexts} from '../../ui/components/messages/useTroubleTexts';
import type {CallFailure} from '../shoppingSlice';

/** Under the title of a failure. The editors' advice is to check the connection, which helps only where that is lost. */
export const useFailureAdvice = (failure: CallFailure | undefined, ofEditors?: string) => {
  const {loadingAdvice} = useTroubleTexts();
  return typeof failure === 'object' && failure.hasNoAnswer ? ofEditors : loadingAdvice;
};
