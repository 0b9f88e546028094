/*
 * Hands components a loader context whose two functions do nothing, while the provider simply
 * renders its children unchanged.
 */
import {createContext, type PropsWithChildren, useContext} from 'react';

type Loader = {presentLoader: (isTransparent?: boolean) => void; dismissLoader: () => void};

const LoaderContext = createContext<Loader>({presentLoader: () => {}, dismissLoader: () => {}});

export const useLoader = () => useContext(LoaderContext);

export const LoaderProvider = ({children}: PropsWithChildren) => children;
