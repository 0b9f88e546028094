import {StyleSheet} from 'react-native';
import {Image} from '../ui/controls/Image';
import type {Theme} from '../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../ui/theme/radius';
import {useStyles} from '../ui/theme/ThemeProviderV2';

/** Adds nothing to the texts, so the screen reader passes over it. */
export const NoticePicture = ({url}: {url: string}) => (
  <Image url={url} accessible={false} style={useStyles(makeStyles).picture} />
);

const makeStyles = ({radius}: Theme) =>
  StyleSheet.create({
    picture: {width: '100%', aspectRatio: 1, flexShrink: 1, borderRadius: radius[RadiusPresetsEnum.R4]},
  });
