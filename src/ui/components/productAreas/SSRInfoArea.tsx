import {type ColorValue, StyleSheet, useWindowDimensions, View} from 'react-native';
import {COMMA_SEPARATOR_WITH_SPACE, getTestIDsWithPrefix} from '../../../common/general';
import {IconsCatalog} from '../../../common/IconsCatalog';
import {Button, type ButtonProps} from '../../controls/buttons/Button';
import {Pressable} from '../../controls/buttons/Pressable';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../controls/buttons/useButton';
import {Icon, type IconProps} from '../../controls/pictures/Icon';
import {AccessibilityRoles} from '../../controls/speech/AccessibilityRoles';
import {useInSpokenLanguage} from '../../controls/speech/useInSpokenLanguage';
import {Text} from '../../controls/texts/Text';
import type {Theme} from '../../theme/createTheme';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useStyles, useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';
import type {PassengerEntry} from './describeProduct';
import {PassengerListWrapper} from './PassengerListWrapper';
import {type PassengerRowTexts, SSRPassengerInfo} from './SSRPassengerInfo';

const testIDs = getTestIDsWithPrefix('ssr-info-area', {
  icon: 'icon',
  title: 'title',
  extraIconButton: 'extra-icon-button',
});

const MORE_ABOUT = {en: 'More about', nl: 'Meer over', fr: 'En savoir plus\u00a0:'};

/** In narrower windows a title beside a button needs the room that icons take. */
const LEAST_WIDTH_FOR_ICONS = 360;

/** Where the button of an area stands: small beside the title, or large below the description. */
export enum ButtonTypeEnum {
  Secondary = 'secondary',
  Primary = 'primary',
}

type SSRInfoAreaButton = {label?: string} & Partial<Pick<ButtonProps, 'onPress' | 'type' | 'size' | 'state'>>;

export type SSRInfoAreaProps = PassengerRowTexts & {
  icon: IconProps;
  title?: string;
  titleColor?: ColorValue;
  subtitle?: string;
  subtitleColor?: ColorValue;
  description?: string;
  /** With it a button beside the title tells more. */
  extraIconPressAction?: () => void;
  extraIcon?: Omit<IconProps, 'name'>;
  button?: SSRInfoAreaButton;
  buttonType?: ButtonTypeEnum;
  shouldHideButtonIcon?: boolean;
  /** An empty one shows as an empty box. */
  passengerList?: readonly (PassengerEntry & {passengerNumber: number})[];
  headerTestId?: string;
  passengerContainerTestId?: string;
};

/** One thing about a flight: what each passenger has of it, and how to get more. Screens take one of `SSRInfoAreaTemplates`. */
export const SSRInfoArea = ({
  icon,
  title,
  titleColor,
  subtitle,
  subtitleColor,
  description,
  extraIconPressAction,
  extraIcon,
  button,
  buttonType = ButtonTypeEnum.Secondary,
  shouldHideButtonIcon = false,
  passengerList,
  headerTestId,
  passengerContainerTestId,
  ...rowTexts
}: SSRInfoAreaProps) => {
  const styles = useStyles(makeStyles);
  const {icon: iconColors, text: textColors} = useThemeV2().theme.semanticColors;
  const moreAbout = useInSpokenLanguage(MORE_ABOUT);
  const hasRoom = useWindowDimensions().width >= LEAST_WIDTH_FOR_ICONS;
  const buttonBeside = buttonType === ButtonTypeEnum.Secondary ? button : undefined;
  return (
    <View style={styles.area}>
      <View style={styles.header}>
        <View style={styles.start}>
          <View testID={headerTestId} style={styles.heading}>
            {(hasRoom || !buttonBeside) && (
              <Icon color={iconColors.product.green} {...icon} testID={testIDs.icon} />
            )}
            <View style={styles.titles}>
              <Text
                text={title}
                testID={testIDs.title}
                accessibilityRole={AccessibilityRoles.HEADER}
                presetV2={TypographyPresetsEnum.BodyMBold}
                color={titleColor}
              />
              {Boolean(subtitle) && (
                <Text
                  text={subtitle}
                  presetV2={TypographyPresetsEnum.BodySRegular}
                  color={subtitleColor ?? textColors.neutral.secondary}
                />
              )}
            </View>
          </View>
          {extraIconPressAction && (
            <Pressable
              testID={testIDs.extraIconButton}
              accessibilityLabel={`${moreAbout} ${title}`}
              onPress={extraIconPressAction}
              style={styles.touchArea}
            >
              <Icon
                width={16}
                height={16}
                color={iconColors.neutral.tertiary}
                {...extraIcon}
                name={IconsCatalog.InfoCircular}
              />
            </Pressable>
          )}
        </View>
        {buttonBeside && (
          <View style={styles.button}>
            <Button
              type={ButtonTypesEnum.Secondary}
              size={ButtonSizesEnum.Small}
              leadingIcon={hasRoom && !shouldHideButtonIcon ? {name: IconsCatalog.Plus} : undefined}
              label=""
              // Several areas of a page have the same words on their buttons.
              accessibilityLabel={[buttonBeside.label, title].join(COMMA_SEPARATOR_WITH_SPACE)}
              {...buttonBeside}
            />
          </View>
        )}
      </View>
      {Boolean(description) && (
        <Text
          text={description}
          presetV2={TypographyPresetsEnum.BodySRegular}
          color={textColors.neutral.secondary}
        />
      )}
      {button && buttonType === ButtonTypeEnum.Primary && (
        <Button
          type={ButtonTypesEnum.Primary}
          size={ButtonSizesEnum.Large}
          label=""
          {...button}
          state={undefined}
        />
      )}
      {passengerList && (
        <PassengerListWrapper>
          {passengerList.map(entry => (
            <SSRPassengerInfo
              key={entry.passengerNumber}
              {...rowTexts}
              {...entry}
              testId={passengerContainerTestId}
            />
          ))}
        </PassengerListWrapper>
      )}
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    area: {gap: spacing[SpacingPresetsEnum.SP3]},
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing[SpacingPresetsEnum.SP2],
    },
    start: {flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: spacing[SpacingPresetsEnum.SP2]},
    heading: {flexDirection: 'row', flexShrink: 1, gap: spacing[SpacingPresetsEnum.SP2]},
    titles: {flexShrink: 1},
    // Where room is short, the title breaks and the button stays as it is.
    button: {maxWidth: '70%'},
    // Larger than the icon for a finger, not for what stands around it.
    touchArea: {padding: 14, margin: -14},
  });
