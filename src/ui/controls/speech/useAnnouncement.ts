import {useEffect} from 'react';
import {accessibility} from '../../../platform/accessibility';

/** Has the screen reader say a text as soon as there is one, wherever it reads. */
export const useAnnouncement = (text?: string) =>
  useEffect(() => {
    if (text) accessibility.announce(text);
  }, [text]);
