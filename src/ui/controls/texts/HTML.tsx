import type {NavigationAction} from '@react-navigation/native';
import {memo, useCallback, useMemo} from 'react';
import {EMPTY_STRING} from '../../../common/general';
import {MAIN_PATHS} from '../../../common/routeNames';
import {goTo} from '../../../core/navigation/goTo';
import {useThemeV2} from '../../theme/ThemeProviderV2';
import type {TypographyPresetsEnum} from '../../theme/typography';
import {RichText} from './RichText';

type Props = {
  html: string;
  preset: TypographyPresetsEnum;
  color?: string;
  /** With it a link opens in the app's browser. */
  navigation?: {dispatch: (action: NavigationAction) => void};
  onLinkPressed?: (url: string) => void;
  /** Leaves links to `onLinkPressed` alone. */
  preventLinkPress?: boolean;
};

/** A text of the CMS with its paragraphs, emphasis and links. */
export const HTML = memo(
  ({html, preset, color, navigation, onLinkPressed, preventLinkPress = false}: Props) => {
    const {typography, semanticColors} = useThemeV2().theme;
    const textColor = color ?? semanticColors.text.neutral.black;
    const style = useMemo(() => ({...typography[preset], color: textColor}), [typography, preset, textColor]);
    const openLink = useCallback(
      (url: string) => {
        onLinkPressed?.(url);
        if (navigation && !preventLinkPress)
          goTo(navigation, MAIN_PATHS.WEB_VIEW, {url, title: EMPTY_STRING});
      },
      [navigation, onLinkPressed, preventLinkPress],
    );
    return <RichText html={html} style={style} onLinkPress={openLink} />;
  },
);
