import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import type {PageTexts} from '../../content/pages/useTexts';
import {Page} from '../../ui/components/pages/Page';
import {useSplashScreen} from '../../ui/controls/useSplashScreen';
import {NoticeText} from './NoticeText';

type Props = {
  texts: PageTexts;
  picture: ReactNode;
  title: string;
  description: string;
  buttons?: ReactNode;
  /** For the phone's back button, which otherwise does nothing. */
  onBack?: () => void;
};

const stay = () => {};

/** A page of its own for what has to be said before the app opens, with its buttons at the foot. */
export const NoticePage = ({texts, picture, title, description, buttons, onBack = stay}: Props) => {
  useSplashScreen(!texts.isMissing);
  return (
    <Page texts={texts} bodyStyle={styles.body} buttons={buttons} onBack={onBack}>
      {picture}
      <NoticeText title={title} description={description} />
    </Page>
  );
};

const styles = StyleSheet.create({body: {justifyContent: 'center'}});
