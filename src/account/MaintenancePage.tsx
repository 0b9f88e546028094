/*
 * Reads the maintenance content from the store, asks for it once the page is mounted, and hands
 * its icon, title and description to NoticePage. What the store already holds is used until the
 * answer replaces it.
 */
import {useEffect} from 'react';
import {type ConnectedProps, connect} from 'react-redux';
import {getMaintenanceData} from '../content/pages/appStatus';
import type {RootState} from '../core/store/RootState';
import {Icon} from '../ui/controls/Icon';
import {useThemeV2} from '../ui/theme/ThemeProviderV2';
import {NoticePage} from './NoticePage';

/** There is no way on from here: the next start asks again. */
const MaintenancePage = ({content: {icon, text}, getMaintenanceData}: Props) => {
  const {navy} = useThemeV2().theme.semanticColors.icon.product;
  // This is the prop, which connect has bound to dispatch. The import of the same name would only
  // create the action, and nothing would be asked.
  useEffect(() => {
    getMaintenanceData();
  }, [getMaintenanceData]);
  return (
    <NoticePage
      picture={<Icon name={icon} width={72} height={72} color={navy} />}
      title={text.title}
      description={text.description}
    />
  );
};

const connector = connect(({kontentAI}: RootState) => ({content: kontentAI.maintenance.data}), {
  getMaintenanceData,
});
type Props = ConnectedProps<typeof connector>;
export default connector(MaintenancePage);
