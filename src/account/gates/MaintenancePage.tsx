import {useEffect} from 'react';
import {useTexts} from '../../content/pages/useTexts';
import {useAppSelector} from '../../core/store/hooks';
import {restartApp} from '../../platform/restart';
import {Icon} from '../../ui/controls/pictures/Icon';
import {useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {NoticePage} from './NoticePage';

/** There is no way on from here. Whoever comes back to the app once the work is done finds it anew. */
const MaintenancePage = () => {
  const {navy} = useThemeV2().theme.semanticColors.icon.product;
  const texts = useTexts('maintenance');
  const {icon, text} = texts.data;
  const isOver = useAppSelector(({remoteConfig}) => !remoteConfig.data.maintenanceMode);
  useEffect(() => {
    if (isOver) restartApp();
  }, [isOver]);
  return (
    <NoticePage
      texts={texts}
      picture={<Icon name={icon} width={72} height={72} color={navy} />}
      title={text.title}
      description={text.description}
    />
  );
};

export default MaintenancePage;
