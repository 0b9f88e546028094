import {StyleSheet} from 'react-native';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';

/** What the parts of the page share: cards from edge to edge, a small gap apart. */
export const makeStyles = ({spacing, semanticColors: {surface, canvas, border}}: Theme) => {
  const padding = spacing[SpacingPresetsEnum.SP6];
  const gap = spacing[SpacingPresetsEnum.SP4];
  return StyleSheet.create({
    page: {flex: 1, backgroundColor: canvas.secondary},
    scrolled: {gap: spacing[SpacingPresetsEnum.SP2], paddingBottom: padding},
    whole: {flexGrow: 1},
    picture: {width: '100%', height: 224, backgroundColor: surface.neutral.tertiary},
    flight: {
      gap,
      padding,
      borderBottomWidth: 1,
      borderColor: border.neutral.tertiary,
      backgroundColor: surface.neutral.primary,
    },
    card: {
      gap,
      padding,
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: border.neutral.tertiary,
      backgroundColor: surface.neutral.primary,
    },
    failure: {flex: 1, justifyContent: 'center', padding},
  });
};
