/*
 * Draws a centred block with an optional icon or picture, a title, a description and up to two
 * buttons. It keeps no state and decides from its props and the window height which parts appear.
 * Each button gets its look from defaults set here, over which the caller's object is spread, so a
 * caller can change type and size without repeating the rest. Missing texts become `EMPTY_STRING`,
 * and that same constant is what the drawing code compares with to leave a text out.
 */
import {type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native';
import {EMPTY_STRING, replaceHyphensWithNonBreakingHyphens} from '../../../common/general';
import {Button, type ButtonProps} from '../../controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../controls/buttons/useButton';
import {Icon, type IconProps} from '../../controls/pictures/Icon';
import {Image} from '../../controls/pictures/Image';
import {Text} from '../../controls/texts/Text';
import type {Theme} from '../../theme/createTheme';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';

const testIDs = {
  container: 'info-section',
  icon: 'info-section-icon',
  titleContainer: 'info-section-title-container',
  title: 'info-section-title',
  description: 'info-section-description',
  buttonContainer: 'info-section-button-container',
  primaryButtonContainer: 'info-section-primary-button-container',
  primaryButton: 'info-section-primary-button',
  secondaryButtonContainer: 'info-section-secondary-button-container',
  secondaryButton: 'info-section-secondary-button',
};

/**
 * Everything is optional, but the object itself is what counts: passing one draws a button, even
 * without a label. Pass undefined to have none.
 */
export type StateBannerButton = {label?: string} & Partial<Pick<ButtonProps, 'onPress' | 'type' | 'size'>>;

export type StateBannerProps = {
  /**
   * Its `testID` is overwritten when it is drawn; its other fields reach the icon as they are.
   */
  icon?: IconProps;
  imageUrl?: string;
  title?: string;
  desc?: string;
  firstButton?: StateBannerButton;
  secondButton?: StateBannerButton;
  /** Trips stand above: the banner goes without its picture then. */
  isLogoutUserTripExists?: boolean;
  /**
   * Comes before the banner's own style, so where both set the same property the banner's wins. It
   * can add properties, such as a margin at the top, but not change `justifyContent`.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes after the own style of the button area, so here the caller's values win, unlike with
   * `containerStyle`.
   */
  buttonContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * The picture is stretched to exactly this size, so one with other proportions than 260 by 250 is
 * distorted and not cropped.
 */
const PICTURE = {width: 260, height: 250};
/** In lower windows a picture would push out of sight what there is to read and to press. */
const LEAST_HEIGHT_FOR_PICTURE = 640;

/** Stands where there is nothing else to show. Screens take one of `StateBannerTemplates`. */
export const StateBanner = ({
  icon,
  imageUrl,
  title = EMPTY_STRING,
  desc = EMPTY_STRING,
  firstButton,
  secondButton,
  isLogoutUserTripExists = false,
  containerStyle,
  buttonContainerStyle,
}: StateBannerProps) => {
  const styles = useStyles(makeStyles);
  const {text} = useThemeV2().theme.semanticColors;
  // The hook renders the banner again when the window changes, so turning a phone can make the
  // picture come or go: at a height of 640 it is drawn, at 639 it is not.
  const {height} = useWindowDimensions();
  // Covers the icon as well as the picture. The window height matters for the picture alone, since
  // an icon takes little room.
  const hasPicture = !isLogoutUserTripExists;
  // `Boolean(imageUrl)` keeps an empty address from ending up as a text child of the View. The
  // title has its hyphens replaced so that a name like "Faro-Algarve" is not broken over two
  // lines; the description keeps its own. In the buttons the order of props matters: defaults
  // first, then the caller's object, then the `testID`, which a caller therefore cannot change.
  return (
    <View testID={testIDs.container} style={[containerStyle, styles.banner]}>
      {icon && hasPicture && <Icon {...icon} testID={testIDs.icon} />}
      {hasPicture && Boolean(imageUrl) && height >= LEAST_HEIGHT_FOR_PICTURE && (
        <Image url={imageUrl} accessible={false} {...PICTURE} resizeMode="stretch" />
      )}
      <View testID={testIDs.titleContainer} style={[styles.texts, icon && styles.textsBelowIcon]}>
        {title !== EMPTY_STRING && (
          <Text
            text={replaceHyphensWithNonBreakingHyphens(title)}
            testID={testIDs.title}
            presetV2={TypographyPresetsEnum.BodyLBold}
            extraStyle={styles.text}
          />
        )}
        {desc !== EMPTY_STRING && (
          <Text
            text={desc}
            testID={testIDs.description}
            presetV2={TypographyPresetsEnum.BodySRegular}
            color={text.neutral.tertiary}
            extraStyle={styles.text}
          />
        )}
      </View>
      <View testID={testIDs.buttonContainer} style={[styles.buttons, buttonContainerStyle]}>
        {firstButton && (
          <View testID={testIDs.primaryButtonContainer} style={styles.button}>
            <Button
              type={ButtonTypesEnum.Primary}
              size={ButtonSizesEnum.Large}
              label=""
              {...firstButton}
              testID={testIDs.primaryButton}
            />
          </View>
        )}
        {secondButton && (
          <View testID={testIDs.secondaryButtonContainer} style={styles.button}>
            <Button
              type={ButtonTypesEnum.Tertiary}
              size={ButtonSizesEnum.Large}
              label=""
              {...secondButton}
              testID={testIDs.secondaryButton}
            />
          </View>
        )}
      </View>
    </View>
  );
};

/**
 * `textsBelowIcon` follows `texts` in the style array and replaces its top padding, bringing the
 * title closer to an icon than to whatever else stands above.
 */
const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    // In the middle of a page, and as high as its texts where it stands below something.
    banner: {
      flexGrow: 1,
      width: '100%',
      alignItems: 'center',
      justifyContent: 'center',
      paddingBottom: spacing[SpacingPresetsEnum.SP6],
    },
    texts: {paddingTop: spacing[SpacingPresetsEnum.SP6], gap: spacing[SpacingPresetsEnum.SP2]},
    textsBelowIcon: {paddingTop: spacing[SpacingPresetsEnum.SP2]},
    text: {textAlign: 'center'},
    buttons: {width: '100%', paddingTop: spacing[SpacingPresetsEnum.SP3]},
    button: {marginTop: spacing[SpacingPresetsEnum.SP3]},
  });
