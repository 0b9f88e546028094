/*
 * Draws a picture from a source or an address, or a placeholder with an icon when neither is
 * given. A picture that fails to load is marked as lost, which mounts a listener for the network;
 * its return clears the mark and remounts the picture for another try. The placeholder is for a
 * missing picture, not for a failed one.
 */
import {type ComponentProps, useState} from 'react';
import {type DimensionValue, type ImageStyle, StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../../common/IconsCatalog';
import {useNetworkReturn} from '../../../platform/useNetworkReturn';
import type {Theme} from '../../theme/createTheme';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {Icon} from './Icon';
import {Picture} from './Picture';

type Props = Omit<ComponentProps<typeof Picture>, 'width' | 'height' | 'source'> & {
  url?: string;
  /** Goes before `url`. */
  source?: ComponentProps<typeof Picture>['source'];
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: ImageStyle['borderRadius'];
  /** Size of the icon that stands there when no picture is given. */
  iconSize?: number;
};

/** Only lost pictures listen to the network: most screens have many that are there. */
const NetworkReturn = ({onReturn}: {onReturn: () => void}) => {
  useNetworkReturn(onReturn);
  return null;
};

export const Image = ({url, source, width, height, borderRadius, style, iconSize = 40, ...others}: Props) => {
  const {theme} = useThemeV2();
  const {placeholder} = useStyles(makeStyles);
  // An empty `url` counts as none, since `{uri: ''}` would be truthy and keep the placeholder
  // away.
  const picture = source ?? (url ? {uri: url} : undefined);
  const look = [{width, height, borderRadius}, style];
  const [tries, setTries] = useState(0);
  const [isLost, setIsLost] = useState(false);
  // The new count is the key of `Picture`, so React drops the old view and mounts a fresh one with
  // the same source. Clearing `isLost` takes the listener away until the next failure.
  const retry = () => {
    setIsLost(false);
    setTries(tries + 1);
  };
  if (picture)
    return (
      <>
        <Picture
          key={tries}
          testID="atom-image"
          {...others}
          source={picture}
          style={look}
          onError={() => setIsLost(true)}
        />
        {isLost && <NetworkReturn onReturn={retry} />}
      </>
    );
  return (
    <View testID="atom-image-placeholder" style={[placeholder, look]}>
      <Icon
        name={IconsCatalog.Image}
        testID="atom-image-icon"
        width={iconSize}
        height={iconSize}
        color={theme.semanticColors.icon.neutral.quaternary}
      />
    </View>
  );
};

const makeStyles = ({semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    placeholder: {alignItems: 'center', justifyContent: 'center', backgroundColor: surface.neutral.tertiary},
  });
