import {useEffect} from 'react';
import {useTexts} from '../../content/pages/useTexts';
import {useAppSelector} from '../../core/store/hooks';
import {INITIAL_STATE_REMOTE_CONFIG_SLICE} from '../../core/store/remoteConfigSlice';
import {restartApp} from '../../platform/restart';
import {Icon} from '../../ui/controls/pictures/Icon';
import {useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {NoticePage} from './NoticePage';

/** They stand there after a question without an answer, too, and say nothing of the work. */
const {data: DEFAULTS} = INITIAL_STATE_REMOTE_CONFIG_SLICE;

/** There is no way on from here. Whoever comes back to the app once the work is done finds it anew. */
const MaintenancePage = () => {
  const {navy} = useThemeV2().theme.semanticColors.icon.product;
  const texts = useTexts('maintenance');
  const {icon, text} = texts.data;
  const isOver = useAppSelector(({remoteConfig: {data}}) => data !== DEFAULTS && !data.maintenanceMode);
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
