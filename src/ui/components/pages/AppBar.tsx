/*
 * Draws the top bar of a screen: a left icon that goes back, a centred title with an optional
 * subtitle, and an optional right icon. `AppBar` gets the label and action for going back from
 * `useGoBack` and hands them to `BareAppBar`, which does the drawing and can be rendered without a
 * store. After mounting, the focus moves to the back button or, when there is none, to the title.
 * Both sides hold an icon even when nothing is to be seen there, which keeps the title in the
 * middle.
 */
import {type ComponentRef, useEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {reportPress} from '../../../analytics/reportPress';
import {SPACE} from '../../../common/general';
import {type IconName, IconsCatalog} from '../../../common/IconsCatalog';
import {Pressable} from '../../controls/buttons/Pressable';
import {reach} from '../../controls/buttons/reach';
import {Icon} from '../../controls/pictures/Icon';
import {AccessibilityRoles} from '../../controls/speech/AccessibilityRoles';
import {useMoveFocus} from '../../controls/speech/useMoveFocus';
import {Text} from '../../controls/texts/Text';
import {safeAreaEnumValues, useSafeAreaTopInset} from '../../controls/useSafeAreaTopInset';
import type {Theme} from '../../theme/createTheme';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import {useGoBack} from './useGoBack';

/**
 * `container` and `leftIcon` are defaults that a caller can replace; the others are fixed.
 */
const testIDs = {
  container: 'app-bar',
  leftIcon: 'app-bar-left-icon',
  contentContainer: 'app-bar-content-container',
  title: 'app-bar-title',
  rightIcon: 'app-bar-right-icon',
};

type BarProps = {
  title: string;
  testID?: string;
  /** A second line under the title. */
  subtitle?: string;
  /**
   * Also drawn invisibly on the right when there is no `rightIcon`, so that both sides take the
   * same room.
   */
  leftIcon?: IconName;
  /** In the place of going back. */
  leftIconAction?: () => void;
  leftIconTestID?: string;
  /** Of the left icon, for analytics. */
  componentId?: string;
  rightIcon?: IconName;
  rightIconAction?: () => void;
  /**
   * Hides the icon but keeps its place, and removes the button around it, so there is nothing to
   * press or focus on the left.
   */
  hideLeftIcon?: boolean;
};

/**
 * The two extra fields are what `useGoBack` supplies in `AppBar`; a test passes them by hand.
 */
type BareProps = BarProps & {backLabel: string; goBack: () => void};

/** The bar without store and navigation. */
export const BareAppBar = ({
  title,
  testID = testIDs.container,
  subtitle,
  leftIcon = IconsCatalog.ChevronLeft,
  leftIconAction,
  leftIconTestID = testIDs.leftIcon,
  componentId,
  rightIcon,
  rightIconAction,
  hideLeftIcon = false,
  backLabel,
  goBack,
}: BareProps) => {
  const styles = useStyles(makeStyles);
  const {spacing, semanticColors} = useThemeV2().theme;
  const inset = useSafeAreaTopInset(safeAreaEnumValues.appBar, true);
  const backButton = useRef<View>(null);
  const titleText = useRef<ComponentRef<typeof Text>>(null);
  const moveFocus = useMoveFocus();
  // Refs are filled before effects run, so an empty `backButton` means that the button was not
  // drawn. With `moveFocus` as the one dependency, a changed title does not pull the focus back to
  // the bar. Whatever `moveFocus` returns is handed to React as the cleanup.
  useEffect(() => moveFocus(backButton.current ? backButton : titleText), [moveFocus]);

  // Reports first, since the action may take the screen away. `leftIconAction` replaces `goBack`
  // and does not run in addition to it.
  const pressLeft = () => {
    reportPress('back', componentId);
    (leftIconAction ?? goBack)();
  };

  // With a subtitle, the title's label holds both texts and the subtitle itself is not accessible,
  // so a screen reader says them in one go and not twice. An empty title gets no header role. On
  // the right, the Pressable is not accessible without a `rightIcon`, which keeps the invisible
  // copy from being offered as a button.
  return (
    <View testID={testID} style={[styles.bar, {paddingTop: inset + spacing[SpacingPresetsEnum.SP4]}]}>
      {hideLeftIcon ? (
        <Icon name={leftIcon} style={styles.unseen} />
      ) : (
        <Pressable
          ref={backButton}
          testID={leftIconTestID}
          accessibilityLabel={backLabel}
          onPress={pressLeft}
          style={reach(12)}
        >
          <Icon name={leftIcon} />
        </Pressable>
      )}
      <View testID={testIDs.contentContainer} style={styles.content}>
        <Text
          ref={titleText}
          text={title}
          testID={testIDs.title}
          accessibilityRole={title ? AccessibilityRoles.HEADER : undefined}
          accessibilityLabel={subtitle && `${title}${SPACE}${subtitle}`}
          presetV2={TypographyPresetsEnum.BodyMBold}
          extraStyle={styles.title}
        />
        {Boolean(subtitle) && (
          <Text
            text={subtitle}
            accessible={false}
            presetV2={TypographyPresetsEnum.BodySBold}
            color={semanticColors.text.neutral.tertiary}
            extraStyle={styles.title}
          />
        )}
      </View>
      <Pressable
        testID={testIDs.rightIcon}
        accessible={Boolean(rightIcon)}
        accessibilityLabel={rightIcon}
        onPress={rightIconAction}
        style={reach(12)}
      >
        <Icon name={rightIcon ?? leftIcon} style={!rightIcon && styles.unseen} />
      </Pressable>
    </View>
  );
};

/** The top of a screen that is no tab. */
export const AppBar = (props: BarProps) => <BareAppBar {...props} {...useGoBack()} />;

/**
 * `content` takes the width left between the two sides, and `flex-end` lines the icons up with the
 * bottom of the texts when a subtitle makes these higher.
 */
const makeStyles = ({spacing, semanticColors: {canvas, border}}: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'space-between',
      gap: spacing[SpacingPresetsEnum.SP2],
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
      paddingBottom: spacing[SpacingPresetsEnum.SP4],
      borderBottomWidth: 1,
      borderColor: border.neutral.secondary,
      backgroundColor: canvas.primary,
    },
    content: {flex: 1, alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP1]},
    title: {textAlign: 'center'},
    // Takes the room of an icon, so that the title stands in the middle.
    unseen: {opacity: 0},
  });
