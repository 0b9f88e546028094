import {Children, Fragment, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Divider} from '../../controls/Divider';
import type {Theme} from '../../theme/createTheme';
import {RadiusPresetsEnum} from '../../theme/radius';
import {useStyles} from '../../theme/ThemeProviderV2';

const testIDs = {container: 'passenger-list-wrapper'};

type Props = {children?: ReactNode; extraStyle?: StyleProp<ViewStyle>};

/** A box with a rule between its rows. */
export const PassengerListWrapper = ({children, extraStyle}: Props) => {
  const {box} = useStyles(makeStyles);
  return (
    <View testID={testIDs.container} style={[box, extraStyle]}>
      {Children.toArray(children).map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows bring keys of their own.
        <Fragment key={index}>
          {index > 0 && <Divider />}
          {row}
        </Fragment>
      ))}
    </View>
  );
};

const makeStyles = ({radius, semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    box: {
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.R3],
      borderColor: border.neutral.secondary,
      backgroundColor: surface.neutral.primary,
    },
  });
