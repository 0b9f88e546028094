import {CommonActions, type NavigationAction} from '@react-navigation/native';
import type {RootParamList} from './RootParamList';

type Nested = {screen: string; params?: object};

const isNested = (params?: object): params is Nested => params !== undefined && 'screen' in params;

const backTo = (params?: object): object | undefined =>
  isNested(params)
    ? {...params, params: backTo(params.params), pop: true, ...(!params.params && {merge: true})}
    : params;

/**
 * Goes to a screen, and back to it where it is already open, on every level of the stacks. Without
 * parameters an open screen keeps those it has. Plain `navigate` opens it a second time instead.
 */
export const goTo = <Name extends keyof RootParamList>(
  navigation: {dispatch: (action: NavigationAction) => void},
  name: Name,
  params?: RootParamList[Name],
) => navigation.dispatch(CommonActions.navigate(name, backTo(params), {pop: true, merge: !params}));
