import {type ComponentType, useEffect, useState} from 'react';
import {dropSheet, getSheetIds, useShownSheets} from '../../ui/controls/bottomSheets';
import {loadAhead} from '../navigation/lazyScreen';

const load = loadAhead('sheets', () => import('./AllSheets'));

/** The bottom sheets of the app, which come when the first one is shown or when the app has time. */
export const Sheets = () => {
  const isWanted = getSheetIds(useShownSheets()).length > 0;
  const [AllSheets, setAllSheets] = useState<ComponentType>();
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
