import {useMemo} from 'react';
import type {GeneralDialogDTO} from '../../content/elements/generalItems';
import {HtmlView} from '../../platform/htmlView';
import type {BoardingPassCard} from '../boardingPassSlice';
import {BoardingPassFailedToLoad} from './BoardingPassFailedToLoad';
import {BoardingPassSkeleton} from './BoardingPassSkeleton';

/** The first try, and three of the traveller's. */
const MOST_TRIES = 4;

type Props = {
  card?: BoardingPassCard;
  /** Whose pass it is. */
  name: string;
  getBoardingPassBlob?: (html: string) => string;
  texts: GeneralDialogDTO;
  onRetryPress: () => void;
};

export const BoardingPassPage = ({card, name, getBoardingPassBlob, texts, onRetryPress}: Props) => {
  const html = card?.boardingPass;
  const filled = useMemo(() => html && getBoardingPassBlob?.(html), [html, getBoardingPassBlob]);
  if (filled) return <HtmlView html={filled} title={name} />;
  if (!card?.isError) return <BoardingPassSkeleton />;
  return (
    <BoardingPassFailedToLoad
      texts={texts}
      onRetryPress={card.tries < MOST_TRIES ? onRetryPress : undefined}
    />
  );
};
