/*
 * Draws a modal with an icon, a title, a description and up to three buttons stacked below them.
 * The caller owns the visibility and passes it in, so nothing here keeps state: a press or a
 * request to close just calls back, and the modal goes away when the caller renders it with
 * `isVisible` false. One closing handler, worked out from `isCloseable`, serves both the window's
 * close request and the touch surface around the card. The same content is laid out either as a
 * rounded card over a dark backdrop or as a whole page.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {type IconName, IconsCatalog} from '../../../common/IconsCatalog';
import {Button} from '../../controls/buttons/Button';
import {SilentPressable} from '../../controls/buttons/SilentPressable';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../controls/buttons/useButton';
import {Icon} from '../../controls/pictures/Icon';
import {AccessibilityRoles} from '../../controls/speech/AccessibilityRoles';
import {Text} from '../../controls/texts/Text';
import {Modal} from '../../controls/windows/Modal';
import type {Theme} from '../../theme/createTheme';
import {RadiusPresetsEnum} from '../../theme/radius';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';

export const testIDs = {icon: 'general-information-modal-icon'};

/**
 * Most of these are optional, because the texts may come from content that lacks some of them.
 * Labels and handlers are separate props, and a button is drawn by its label alone.
 */
export type GeneralInformationModalProps = {
  isVisible: boolean;
  /** The back button, or a touch anywhere but on a button. */
  handleClose?: () => void;
  title?: string;
  description?: string;
  /**
   * The object is required but its fields are not: without a name the Faq icon is drawn, and
   * without a colour the icon takes the primary error colour. A modal about a success therefore
   * has to pass a colour of its own.
   */
  icon: {name?: IconName; color?: string};
  /** A button without a label is not drawn. */
  firstButtonLabel?: string;
  /**
   * An object where the other two buttons take a plain function. It is read with `?.`, so leaving
   * it out gives a button without a handler.
   */
  firstButtonConfig?: {onPress: () => void};
  secondButtonLabel?: string;
  secondButtonPress?: () => void;
  tertiaryButtonLabel?: string;
  tertiaryButtonPress?: () => void;
  /**
   * True unless given. With false, `handleClose` is ignored even when it is passed, so the buttons
   * are what is left to act on.
   */
  isCloseable?: boolean;
  isFullPage?: boolean;
  testID?: string;
};

/** Tells how something ended. Its buttons do not close it: whoever shows it decides. */
export const GeneralInformationModal = ({
  isVisible,
  handleClose,
  title,
  description,
  icon,
  firstButtonLabel,
  firstButtonConfig,
  secondButtonLabel,
  secondButtonPress,
  tertiaryButtonLabel,
  tertiaryButtonPress,
  isCloseable = true,
  isFullPage = false,
  testID,
}: GeneralInformationModalProps) => {
  const styles = useStyles(makeStyles);
  const {semanticColors} = useThemeV2().theme;
  // Undefined when closing is not allowed, which turns off the close request and the outside touch
  // together. Both must keep using this value and not `handleClose` itself, or one of them would
  // get round `isCloseable`.
  const close = isCloseable ? handleClose : undefined;
  // From top to bottom in the order they are drawn. The type is also the React key, so two entries
  // must not share one. With labels for the first and third, the middle entry gives null and
  // leaves no gap.
  const buttons = [
    {type: ButtonTypesEnum.Primary, label: firstButtonLabel, onPress: firstButtonConfig?.onPress},
    {type: ButtonTypesEnum.Secondary, label: secondButtonLabel, onPress: secondButtonPress},
    {type: ButtonTypesEnum.Tertiary, label: tertiaryButtonLabel, onPress: tertiaryButtonPress},
  ];
  return (
    <Modal isVisible={isVisible} label={title} onRequestClose={close} testID={testID}>
      <SilentPressable onPress={close} style={isFullPage ? styles.page : styles.backdrop}>
        <View style={[styles.card, isFullPage ? styles.wholeCard : styles.roundCard]}>
          <ScrollView
            alwaysBounceVertical={false}
            style={styles.texts}
            contentContainerStyle={styles.content}
          >
            <Icon
              name={icon.name ?? IconsCatalog.Faq}
              testID={testIDs.icon}
              width={36}
              height={36}
              color={icon.color ?? semanticColors.icon.system.error.primary}
            />
            <Text
              text={title}
              accessibilityRole={AccessibilityRoles.HEADER}
              presetV2={TypographyPresetsEnum.BodyLBold}
              extraStyle={styles.text}
            />
            <Text
              text={description}
              presetV2={TypographyPresetsEnum.BodySRegular}
              color={semanticColors.text.neutral.secondary}
              extraStyle={styles.text}
            />
          </ScrollView>
          <View style={styles.buttons}>
            {buttons.map(({type, label, onPress}) =>
              label ? (
                <Button key={type} type={type} size={ButtonSizesEnum.Large} label={label} onPress={onPress} />
              ) : null,
            )}
          </View>
        </View>
      </SilentPressable>
    </Modal>
  );
};

/**
 * `texts` has `flexGrow: 0` because a ScrollView grows by default: without it, the texts on a full
 * page would take all the free height and push the buttons to the bottom, where now both are
 * centred together.
 */
const makeStyles = ({spacing, radius, semanticColors: {surface}}: Theme) =>
  StyleSheet.create({
    backdrop: {
      flex: 1,
      justifyContent: 'center',
      paddingHorizontal: spacing[SpacingPresetsEnum.SP6],
      backgroundColor: surface.alpha.black70,
    },
    page: {flex: 1, justifyContent: 'center', backgroundColor: surface.neutral.primary},
    // A long text scrolls, so that the buttons stay in sight.
    card: {
      flexShrink: 1,
      gap: spacing[SpacingPresetsEnum.SP6],
      padding: spacing[SpacingPresetsEnum.SP6],
      backgroundColor: surface.neutral.primary,
    },
    roundCard: {borderRadius: radius[RadiusPresetsEnum.R6]},
    wholeCard: {flex: 1, justifyContent: 'center'},
    texts: {flexGrow: 0},
    content: {alignItems: 'center', gap: spacing[SpacingPresetsEnum.SP2]},
    text: {textAlign: 'center'},
    buttons: {gap: spacing[SpacingPresetsEnum.SP3]},
  });
