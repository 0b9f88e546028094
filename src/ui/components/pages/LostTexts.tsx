import {askForLostTexts} from '../../../content/pages/useLostTexts';
import {useAppDispatch} from '../../../core/store/hooks';
import {LostPage} from './LostPage';

/** In the place of a page whose texts did not come. */
export const LostTexts = () => {
  const dispatch = useAppDispatch();
  return <LostPage onRetry={() => dispatch(askForLostTexts())} />;
};
