import {type PropsWithChildren, useEffect} from 'react';
import {manageFirebaseConsent} from '../analytics/consents';
import {useAppSelector} from '../core/store/hooks';

/** Tells Firebase what the traveller allows. It will also enrol the device and ask for consent. */
export const ConsentManager = ({children}: PropsWithChildren) => {
  const consents = useAppSelector(({deviceInformation}) => deviceInformation.consent.data.krContents);

  useEffect(() => {
    manageFirebaseConsent(consents);
  }, [consents]);

  return children;
};
