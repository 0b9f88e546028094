import type {NavigationContainerRefWithCurrent} from '@react-navigation/native';
import {type ComponentType, useEffect, useState} from 'react';
import type {RootParamList} from '../../core/navigation/RootParamList';
import {dropSheet, getSheetIds, useShownSheets} from '../../ui/controls/windows/bottomSheets';
import {loadAhead} from '../navigation/lazyScreen';
import {useLeaveWithScreen} from './useLeaveWithScreen';

const load = loadAhead('sheets', () => import('./AllSheets'));

type Props = {navigationRef: NavigationContainerRefWithCurrent<RootParamList>};

/** The bottom sheets of the app, which come when the first one is shown or when the app has time. */
export const Sheets = ({navigationRef}: Props) => {
  const isWanted = getSheetIds(useShownSheets()).length > 0;
  const [AllSheets, setAllSheets] = useState<ComponentType>();
  useLeaveWithScreen(navigationRef);
  useEffect(() => {
    if (!isWanted) return;
    load().then(
      module => setAllSheets(() => module.AllSheets),
      // The next press tries again.
      () => getSheetIds().forEach(dropSheet),
    );
  }, [isWanted]);
  return AllSheets && <AllSheets />;
};
