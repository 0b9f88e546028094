import {StyleSheet, useWindowDimensions} from 'react-native';
import {Image} from '../../ui/controls/pictures/Image';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {useStyles} from '../../ui/theme/ThemeProviderV2';

const LEAST_HEIGHT = 140;

type Props = {
  url: string;
  /** For all that has to stay in sight with it. */
  roomForOthers?: number;
};

/**
 * Square, lower where there is less room, and gone where the texts need all of it. It adds nothing to them, so the
 * screen reader passes over it.
 */
export const NoticePicture = ({url, roomForOthers = 330}: Props) => {
  const {picture} = useStyles(makeStyles);
  const maxHeight = useWindowDimensions().height - roomForOthers;
  if (maxHeight < LEAST_HEIGHT) return null;
  return <Image url={url} accessible={false} style={[picture, {maxHeight}]} />;
};

const makeStyles = ({radius}: Theme) =>
  StyleSheet.create({
    picture: {width: '100%', aspectRatio: 1, borderRadius: radius[RadiusPresetsEnum.R4]},
  });
