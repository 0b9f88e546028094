import {useRoute} from '@react-navigation/native';
import type {PropsWithChildren} from 'react';
import {joinTexts, type PageTexts} from '../../../content/pages/useTexts';
import {Layout} from '../../controls/Layout';
import {LostTexts} from './LostTexts';
import {SkeletonWrapper} from './SkeletonWrapper';

type Props = PropsWithChildren<{
  /** What the page cannot do without, from `useTexts`: until they are there it says so. */
  texts: PageTexts | readonly PageTexts[];
  /** Whether anything else is loading for which the skeleton stands. */
  isLoading?: boolean;
  /** While it loads nothing in the whole app can be touched. */
  shouldCoverFullScreen?: boolean;
  /** It begins behind the clock of the phone, and leaves the room for that itself. */
  hasOwnTop?: boolean;
}>;

/** The frame of a tab. Its skeleton stands for all that loads, and it says by itself when its texts are lost. */
export const TabPage = ({texts, isLoading = false, shouldCoverFullScreen, hasOwnTop, children}: Props) => {
  const {name} = useRoute();
  const {isMissing, isLoading: areTextsLoading} = joinTexts(texts);
  const areLost = isMissing && !areTextsLoading;
  return (
    <SkeletonWrapper
      routeName={name}
      isLoading={isLoading || areTextsLoading}
      shouldCoverFullScreen={shouldCoverFullScreen}
    >
      <Layout isView={hasOwnTop && !areLost}>{areLost ? <LostTexts /> : children}</Layout>
    </SkeletonWrapper>
  );
};
