import {useNavigation} from '@react-navigation/native';
import {useAppSelector} from '../../../core/store/hooks';
import {useInSpokenLanguage} from '../../controls/speech/useInSpokenLanguage';

/** Until the editors' own is there. */
const BACK = {en: 'Back', nl: 'Terug', fr: 'Retour'};

/** For the back button of a header. */
export const useGoBack = () => {
  const navigation = useNavigation();
  const ownLabel = useInSpokenLanguage(BACK);
  const backLabel =
    useAppSelector(({kontentAI}) => kontentAI.generalLabels.data.accessibility.back) || ownLabel;
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  return {backLabel, goBack};
};
