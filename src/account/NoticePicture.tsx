import {StyleSheet, useWindowDimensions} from 'react-native';
import {Image} from '../ui/controls/Image';
import type {Theme} from '../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../ui/theme/radius';
import {useStyles} from '../ui/theme/ThemeProviderV2';

/** Of the window's height, so that the words below it stay in sight. */
const LARGEST_SHARE = 0.48;

/** Adds nothing to the texts, so the screen reader passes over it. */
export const NoticePicture = ({url}: {url: string}) => {
  const {picture} = useStyles(makeStyles);
  const maxWidth = useWindowDimensions().height * LARGEST_SHARE;
  return <Image url={url} accessible={false} style={[picture, {maxWidth}]} />;
};

const makeStyles = ({radius}: Theme) =>
  StyleSheet.create({
    picture: {width: '100%', aspectRatio: 1, borderRadius: radius[RadiusPresetsEnum.R4]},
  });
