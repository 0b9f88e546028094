import {
  type ComponentProps,
  type PropsWithChildren,
  type ReactNode,
  useDeferredValue,
  useEffect,
  useEffectEvent,
} from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {joinTexts, type PageTexts} from '../../../content/pages/useTexts';
import {useAndroidBackButton} from '../../../core/navigation/useAndroidBackButton';
import {getOperatingSystem} from '../../../platform/operatingSystem';
import {useDeviceInsets} from '../../controls/useSafeAreaTopInset';
import type {Theme} from '../../theme/createTheme';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles} from '../../theme/ThemeProviderV2';
import {Spinner} from '../loading/Spinner';
import {AppBar} from './AppBar';
import {LostTexts} from './LostTexts';

type Props = PropsWithChildren<{
  /** What the page cannot do without, from `useTexts`: until they are there it says so. */
  texts: PageTexts | readonly PageTexts[];
  /** Of the app bar. A page without one has no bar. */
  title?: string;
  /** More for the app bar. */
  bar?: Partial<ComponentProps<typeof AppBar>>;
  /** In the place of the app bar. */
  header?: ReactNode;
  /** In the place of going back one screen, for the app bar and for the phone's own button. */
  onBack?: () => void;
  /** For a body that scrolls by itself, such as a list. */
  isList?: boolean;
  bodyStyle?: StyleProp<ViewStyle>;
  /** Of the whole screen, which is white. */
  pageStyle?: StyleProp<ViewStyle>;
  /** Stay in sight below the body. */
  buttons?: ReactNode;
  /** Below all, from edge to edge: a price bar. */
  footer?: ReactNode;
}>;

const PhoneBackButton = ({onPress}: {onPress: () => void}) => {
  const isPressed = useAndroidBackButton();
  const press = useEffectEvent(onPress);
  useEffect(() => {
    if (isPressed) press();
  }, [isPressed]);
  return null;
};

/**
 * The frame of a page that is no tab. While its texts load or are lost it says so by itself:
 *
 *     const texts = useTexts('profilePage');
 *     return <Page texts={texts} title={texts.data.myKorbelund}>…</Page>;
 */
export const Page = ({
  texts,
  title,
  bar,
  header,
  onBack,
  isList = false,
  bodyStyle,
  pageStyle,
  buttons,
  footer,
  children,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {top, bottom} = useDeviceInsets();
  const {isMissing, isLoading} = joinTexts(texts);
  const hasBar = Boolean(header) || title !== undefined;
  const appBar =
    title === undefined ? (
      <View style={{height: top}} />
    ) : (
      <AppBar title={title} leftIconAction={onBack} {...bar} />
    );
  const content = (
    <KeyboardAvoidingView
      // An iPhone scrolls to the field by itself, once it is told to.
      enabled={getOperatingSystem() === 'android'}
      behavior="padding"
      style={styles.list}
    >
      {isList ? (
        <View style={[styles.list, bodyStyle]}>{children}</View>
      ) : (
        <ScrollView
          // Keys scroll it even when there is nothing to press in it.
          tabIndex={0}
          // With the keyboard open a press on a button would only close that.
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={[styles.body, bodyStyle]}
        >
          {children}
        </ScrollView>
      )}
      {buttons ? <View style={[styles.buttons, hasBar && styles.bottomBar]}>{buttons}</View> : null}
      {footer}
    </KeyboardAvoidingView>
  );
  // The bar answers the press that opened the page. What the page holds is drawn right after it.
  const isAnswered = useDeferredValue(true, false);
  const placeholder = isLoading ? <Spinner /> : <LostTexts />;
  return (
    <View style={[styles.page, {paddingBottom: bottom}, pageStyle]}>
      {onBack && <PhoneBackButton onPress={onBack} />}
      {header ?? appBar}
      {isAnswered && (isMissing ? placeholder : content)}
    </View>
  );
};

const makeStyles = ({spacing, semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: surface.neutral.primary},
    list: {flex: 1},
    body: {flexGrow: 1, padding: spacing[SpacingPresetsEnum.SP6]},
    buttons: {gap: spacing[SpacingPresetsEnum.SP3], padding: spacing[SpacingPresetsEnum.SP6]},
    // What scrolls ends at a line, below as above.
    bottomBar: {
      paddingVertical: spacing[SpacingPresetsEnum.SP4],
      borderTopWidth: 1,
      borderColor: border.neutral.secondary,
    },
  });
