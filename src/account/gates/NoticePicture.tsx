import {StyleSheet, useWindowDimensions} from 'react-native';
import {Image} from '../../ui/controls/Image';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {useStyles} from '../../ui/theme/ThemeProviderV2';

const LEAST_HEIGHT = 120;

type Props = {
  url: string;
  /** For all that has to stay in sight with it. */
  roomForOthers?: number;
};

/** Square, and lower where there is less room. It adds nothing to the texts, so the screen reader passes over it. */
export const NoticePicture = ({url, roomForOthers = 330}: Props) => {
  const {picture} = useStyles(makeStyles);
  const maxHeight = Math.max(LEAST_HEIGHT, useWindowDimensions().height - roomForOthers);
  return <Image url={url} accessible={false} style={[picture, {maxHeight}]} />;
};

const makeStyles = ({radius}: Theme) =>
  StyleSheet.create({
    picture: {width: '100%', aspectRatio: 1, borderRadius: radius[RadiusPresetsEnum.R4]},
  });
