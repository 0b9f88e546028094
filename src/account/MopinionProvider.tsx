import {createContext, type PropsWithChildren, useContext} from 'react';

type Mopinion = {
  triggerEvent: (event: string) => void;
  closeError: () => void;
  mopinionError: boolean;
  mopinionLoading: boolean;
};

const MopinionContext = createContext<Mopinion>({
  triggerEvent: () => {},
  closeError: () => {},
  mopinionError: false,
  mopinionLoading: false,
});

export const useMopinion = () => useContext(MopinionContext);

/** The feedback forms. */
export const MopinionProvider = ({children}: PropsWithChildren) => children;
