import {type NavigationContainerRef, NavigationContainerRefContext} from '@react-navigation/native';
import {useContext} from 'react';
import type {RootParamList} from './RootParamList';

/** For what goes on after its own screen has gone: the navigation of a screen ends with it. */
export const useRootNavigation = () => {
  const navigation = useContext(NavigationContainerRefContext);
  if (!navigation) throw new Error('There is no navigation here');
  return navigation as NavigationContainerRef<RootParamList>;
};
