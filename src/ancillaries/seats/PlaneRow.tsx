import type {PropsWithChildren} from 'react';
import {StyleSheet, View} from 'react-native';
import {Triangle} from '../../ui/components/Triangle';
import type {Theme} from '../../ui/theme/createTheme';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {planeConfig} from './seatMapConfig';

const {planeBodyWidth, planeWingStartHeight} = planeConfig;

type Props = PropsWithChildren<{
  planeBodyMargin: number;
  rowHeight: number;
  isWing?: boolean;
  /** The wing begins here, at a slant. */
  shouldUseTriangleAsWing?: boolean;
}>;

/** A slice of the plane from wing to wing. */
export const PlaneRow = ({
  planeBodyMargin,
  rowHeight,
  isWing = false,
  shouldUseTriangleAsWing = false,
  children,
}: Props) => {
  const styles = useStyles(makeStyles);
  const wingColor = useThemeV2().theme.semanticColors.surface.neutral.disabled;

  const drawSide = (wall: object, turned: object) => (
    <View style={[{width: planeBodyMargin + planeBodyWidth}, styles.wall, wall]}>
      {shouldUseTriangleAsWing && (
        <Triangle
          width={planeBodyMargin}
          height={planeWingStartHeight}
          backgroundColor={wingColor}
          style={turned}
        />
      )}
      {isWing && <View style={styles.wing} />}
    </View>
  );

  return (
    <View style={[styles.row, {height: rowHeight}]}>
      {drawSide({borderRightWidth: planeBodyWidth}, TO_THE_LEFT)}
      <View style={[styles.content, {paddingHorizontal: planeBodyMargin}]}>{children}</View>
      {drawSide({borderLeftWidth: planeBodyWidth}, TO_THE_RIGHT)}
    </View>
  );
};

const TO_THE_LEFT = {transform: [{rotate: '180deg'}]};
const TO_THE_RIGHT = {transform: [{scaleY: -1}]};

const makeStyles = ({semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row'},
    wall: {borderColor: border.neutral.secondary},
    wing: {flex: 1, backgroundColor: surface.neutral.disabled},
    content: {flex: 1, justifyContent: 'center'},
  });
