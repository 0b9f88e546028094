import {useMemo} from 'react';
import type {GeneralDialogDTO} from '../../content/elements/generalItems';
import {HtmlView} from '../../platform/htmlView';
import {useTryAgain} from '../../ui/controls/buttons/useTryAgain';
import type {BoardingPassCard} from '../boardingPassSlice';
import {BoardingPassFailedToLoad} from './BoardingPassFailedToLoad';
import {BoardingPassSkeleton} from './BoardingPassSkeleton';

type Props = {
  card?: BoardingPassCard;
  /** Whose pass it is. */
  name: string;
  getBoardingPassBlob?: (html: string) => string;
  texts: GeneralDialogDTO;
  onRetryPress: () => void;
};

export const BoardingPassPage = ({card, name, getBoardingPassBlob, texts, onRetryPress}: Props) => {
  const {isButtonDisabled, handleTryAgain} = useTryAgain(onRetryPress);
  const html = card?.boardingPass;
  const filled = useMemo(() => html && getBoardingPassBlob?.(html), [html, getBoardingPassBlob]);
  if (filled) return <HtmlView html={filled} title={name} />;
  if (!card?.isError) return <BoardingPassSkeleton />;
  return (
    <BoardingPassFailedToLoad texts={texts} onRetryPress={isButtonDisabled ? undefined : handleTryAgain} />
  );
};
