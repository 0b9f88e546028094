import {useTexts} from '../../content/pages/useTexts';
import {Icon} from '../../ui/controls/pictures/Icon';
import {useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {NoticePage} from './NoticePage';

/** There is no way on from here: the next start asks again. */
const MaintenancePage = () => {
  const {navy} = useThemeV2().theme.semanticColors.icon.product;
  const texts = useTexts('maintenance');
  const {icon, text} = texts.data;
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
