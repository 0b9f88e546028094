import {useTroubleTexts} from '../../ui/components/messages/useTroubleTexts';
import {useInSpokenLanguage} from '../../ui/controls/speech/useInSpokenLanguage';
import type {CallFailure} from '../shoppingSlice';

/** True whether nothing has arrived or only the answer was lost. */
const NOT_CONFIRMED = {
  en: 'Your choice isn’t confirmed',
  nl: 'Je keuze is niet bevestigd',
  fr: 'Votre choix n’est pas confirmé',
};

/** What a page could not load, and what came of its order. */
type Failures = {ofPage?: CallFailure; ofOrder?: CallFailure};

/**
 * Nothing as long as nothing has failed. The editors' words are for a page that did not load because the connection
 * is lost.
 */
export const useFailureTexts = ({ofPage, ofOrder}: Failures, editors: {title?: string; desc?: string}) => {
  const {loadingAdvice} = useTroubleTexts();
  const notConfirmed = useInSpokenLanguage(NOT_CONFIRMED);
  const failure = ofPage ?? ofOrder;
  return (
    failure && {
      title: ofPage ? editors.title : notConfirmed,
      desc: typeof failure === 'object' && failure.hasNoAnswer ? editors.desc : loadingAdvice,
    }
  );
};
