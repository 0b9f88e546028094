import {createContext, type PropsWithChildren, useContext, useState} from 'react';
import {useIsWindowLeaving} from '../../controls/windows/windowTurns';
import {Loader} from './Loader';
import {TransparentLoader} from './TransparentLoader';

export type LoaderContextValue = {
  /** Shows the spinner, or what only keeps touches away. The other one stays as it is. */
  presentLoader: (transparent?: boolean) => void;
  /** Ends both, whoever presented them. */
  dismissLoader: () => void;
};

const LoaderContext = createContext<LoaderContextValue>({
  presentLoader: () => {},
  dismissLoader: () => {},
});

export const useLoader = () => useContext(LoaderContext);

/** The one loading indicator above all screens. */
export const LoaderProvider = ({children}: PropsWithChildren) => {
  const [isSpinning, setIsSpinning] = useState(false);
  const [isCovered, setIsCovered] = useState(false);
  // The spinner of the next request waits until the last one has left: the screen must not be free meanwhile.
  const isWaiting = useIsWindowLeaving() && isSpinning;
  const [loader] = useState<LoaderContextValue>(() => ({
    presentLoader: (transparent = false) => (transparent ? setIsCovered : setIsSpinning)(true),
    dismissLoader: () => {
      setIsSpinning(false);
      setIsCovered(false);
    },
  }));
  return (
    <LoaderContext value={loader}>
      {isSpinning && <Loader visible={isSpinning} />}
      <TransparentLoader isUp={isCovered || isWaiting}>{children}</TransparentLoader>
    </LoaderContext>
  );
};
