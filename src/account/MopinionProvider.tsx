import {
  createContext,
  lazy,
  type PropsWithChildren,
  Suspense,
  useContext,
  useEffect,
  useMemo,
  useState,
} from 'react';
import {EnvironmentKey, getEnvironmentValue} from '../common/environment';
import {EMPTY_STRING} from '../common/general';
import {LANGUAGE} from '../common/localeTags';
import {getStore} from '../core/store/connectedStore';
import {findFeedbackForm} from './feedback/findFeedbackForm';

type MopinionContextValue = {
  /** Asks the feedback service for the form that it has for an event. */
  triggerEvent: (name: string) => void;
  closeError: () => void;
  closeForm: () => void;
  /** No form has come in time. */
  mopinionError: boolean;
  /** A form was asked for, and has neither come nor failed. */
  mopinionLoading: boolean;
};

const MopinionContext = createContext<MopinionContextValue>({
  triggerEvent: () => {},
  closeError: () => {},
  closeForm: () => {},
  mopinionError: false,
  mopinionLoading: false,
});

export const useMopinion = () => useContext(MopinionContext);

const FeedbackForm = lazy(() => import('./feedback/FeedbackForm'));

const LONGEST_WAIT = 3000;

/** What has become of the form that was asked for last. It has "failed" when it has not come in time. */
type Request = 'none' | 'waiting' | 'failed' | {form: string};

const getMetaData = () => ({
  lang: getStore().getState().localization.locale.data.languageCode || LANGUAGE.EN,
  appVersion: getEnvironmentValue(EnvironmentKey.APP_VERSION) ?? EMPTY_STRING,
});

/** The feedback forms, over whatever is shown. Nothing is loaded for them before somebody asks. */
export const MopinionProvider = ({children}: PropsWithChildren) => {
  const [request, setRequest] = useState<Request>('none');

  // Asked for a second time meanwhile, the form has no more time than before.
  useEffect(() => {
    if (request !== 'waiting') return;
    const timer = setTimeout(() => setRequest('failed'), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [request]);

  const [actions] = useState(() => ({
    triggerEvent: async (name: string) => {
      setRequest('waiting');
      const form = await findFeedbackForm(name, getMetaData());
      // Once it is told that no form comes, none opens over what the traveller does by then.
      if (form) setRequest(current => (current === 'waiting' ? {form} : current));
    },
    closeError: () => setRequest(current => (current === 'failed' ? 'none' : current)),
    closeForm: () => setRequest('none'),
  }));
  const context = useMemo(
    () => ({...actions, mopinionError: request === 'failed', mopinionLoading: request === 'waiting'}),
    [actions, request],
  );

  return (
    <MopinionContext value={context}>
      {children}
      {typeof request === 'object' && (
        <Suspense fallback={null}>
          <FeedbackForm url={request.form} onClosed={actions.closeForm} />
        </Suspense>
      )}
    </MopinionContext>
  );
};
