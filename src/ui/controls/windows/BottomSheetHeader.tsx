/*
 * Draws the top of a sheet: an optional icon, the title as a heading, an optional cross, and an
 * optional subtitle beneath that row. Once it is mounted it hands the title's ref to the focus
 * mover, so the heading is where focus is asked to go. A press on the cross goes through one local
 * handler, which tells the owner first and the analytics after. Colours that are not passed for
 * the icon and the cross come from the theme.
 */
import {useEffect, useRef} from 'react';
import {type Text as PlatformText, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {reportPress} from '../../../analytics/reportPress';
import {getTestIDsWithPrefix} from '../../../common/general';
import {type IconName, IconsCatalog} from '../../../common/IconsCatalog';
import type {Theme} from '../../theme/createTheme';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import {Pressable} from '../buttons/Pressable';
import {reach} from '../buttons/reach';
import {Icon} from '../pictures/Icon';
import {AccessibilityRoles} from '../speech/AccessibilityRoles';
import {useInSpokenLanguage} from '../speech/useInSpokenLanguage';
import {useMoveFocus} from '../speech/useMoveFocus';
import {Text} from '../texts/Text';

const CLOSE = {en: 'Close', nl: 'Sluiten', fr: 'Fermer'};

const DEFAULT_TEST_ID_PREFIX = 'bottom-sheet-header';

/**
 * The title is not among these: its test id comes from the caller, and without one it has none.
 * The inner container goes by 'title-container', not by its key.
 */
const TEST_IDS = getTestIDsWithPrefix(DEFAULT_TEST_ID_PREFIX, {
  OUTER_CONTAINER: 'outer-container',
  INNER_CONTAINER: 'title-container',
  CLOSE_BUTTON: 'close-button',
});

type Props = {
  title: string;
  icon?: IconName;
  iconColor?: string;
  titleColor?: string;
  /**
   * An empty one counts as none. It is turned into a Boolean before the check, because React
   * Native does not accept a bare string, even an empty one, as a child of a View.
   */
  subtitle?: string;
  /** With it the header has a cross. */
  onClose?: () => void;
  closeIconColor?: string;
  /** Without one a press on the cross is not reported. */
  componentId?: string;
  bottomSheetTitleTestId?: string;
  /**
   * Laid over the row of title and cross, so it wins over the row's own style. The subtitle and
   * the space below it stay as they are.
   */
  extraStyle?: StyleProp<ViewStyle>;
};

export const BottomSheetHeader = ({
  title,
  icon,
  iconColor,
  titleColor,
  subtitle,
  onClose,
  closeIconColor,
  componentId,
  bottomSheetTitleTestId,
  extraStyle,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {semanticColors} = useThemeV2().theme;
  const closeLabel = useInSpokenLanguage(CLOSE);
  const heading = useRef<PlatformText>(null);
  const moveFocus = useMoveFocus();
  // Refs are filled before effects run, so the heading is there by now. A new title alone does not
  // move the focus again: only another moveFocus would.
  useEffect(() => moveFocus(heading), [moveFocus]);
  // The owner hears of it first, so if onClose throws, nothing is reported. An empty componentId
  // counts as none.
  const close = () => {
    onClose?.();
    if (componentId) reportPress(componentId, componentId);
  };
  return (
    <View style={styles.header}>
      <View testID={TEST_IDS.OUTER_CONTAINER} style={[styles.row, extraStyle]}>
        <View testID={TEST_IDS.INNER_CONTAINER} style={styles.heading}>
          {icon && <Icon name={icon} color={iconColor ?? semanticColors.icon.neutral.primary} />}
          <View style={styles.title}>
            <Text
              ref={heading}
              text={title}
              testID={bottomSheetTitleTestId}
              accessibilityRole={AccessibilityRoles.HEADER}
              accessibilityLabel={title}
              presetV2={TypographyPresetsEnum.HeadingXSBold}
              color={titleColor}
            />
          </View>
        </View>
        {onClose && (
          <Pressable
            testID={TEST_IDS.CLOSE_BUTTON}
            accessibilityLabel={closeLabel}
            style={reach(12)}
            onPress={close}
          >
            <Icon
              name={IconsCatalog.Cross}
              width={20}
              height={20}
              color={closeIconColor ?? semanticColors.icon.neutral.tertiary}
            />
          </Pressable>
        )}
      </View>
      {Boolean(subtitle) && <Text text={subtitle} presetV2={TypographyPresetsEnum.BodyMRegular} />}
    </View>
  );
};

/**
 * The heading takes what the cross leaves of the row. In one 300 wide the title asks for 270, and
 * shrinks when the icon and the gap need more than the other 30.
 */
const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    header: {width: '100%', paddingBottom: spacing[SpacingPresetsEnum.SP4]},
    row: {width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
    heading: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP2]},
    title: {width: '90%', flexShrink: 1},
  });
