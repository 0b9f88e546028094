import {StyleSheet, View} from 'react-native';
import {EMPTY_STRING, getTestIDsWithPrefix, SPACE, splitBadgeText} from '../../common/general';
import {IconsCatalog} from '../../common/IconsCatalog';
import {makeHomeLayout} from '../../ui/components/layout/homeLayout';
import {Button} from '../../ui/controls/buttons/Button';
import {Touchable} from '../../ui/controls/buttons/Touchable';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../ui/controls/buttons/useButton';
import {Icon} from '../../ui/controls/pictures/Icon';
import {Image} from '../../ui/controls/pictures/Image';
import {speakInTurn} from '../../ui/controls/speech/speakInTurn';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../../ui/theme/radius';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

const testIDs = getTestIDsWithPrefix('navigator-image-card', {
  title: 'title',
  description: 'description',
  badgeText: 'badge-text',
  touchable: 'touchable',
  imageBackground: 'image-background',
});

type Props = {
  cardTitle?: string;
  cardDescription?: string;
  /** Of its two words the second is the larger one. */
  badgeText?: string;
  imageSource: {uri?: string};
  button: {text?: string};
  onPress: () => void;
};

/** A card with a picture. All of it is the button. */
export const NavigatorImageCard = ({
  cardTitle = EMPTY_STRING,
  cardDescription = EMPTY_STRING,
  badgeText = EMPTY_STRING,
  imageSource,
  button,
  onPress,
}: Props) => {
  const layout = useStyles(makeHomeLayout);
  const styles = useStyles(makeStyles);
  const {icon, text} = useThemeV2().theme.semanticColors;
  const {firstWord, secondWord} = splitBadgeText(badgeText);
  return (
    <Touchable
      testID={testIDs.touchable}
      accessibilityLabel={speakInTurn(cardTitle, cardDescription, badgeText, button.text)}
      activeOpacity={0.9}
      onPress={onPress}
      style={[layout.card, styles.card]}
    >
      <View testID={testIDs.imageBackground}>
        <Image
          url={imageSource.uri}
          accessible={false}
          width="100%"
          height={172}
          resizeMode="cover"
          style={styles.image}
        />
        <View style={styles.logo}>
          <Icon name={IconsCatalog.KorbelundLogo} width={26} height={29} color={icon.product.green} />
        </View>
      </View>
      <View style={[layout.cardTexts, styles.texts]}>
        <Text
          text={cardTitle}
          testID={testIDs.title}
          accessible={false}
          numberOfLines={1}
          presetV2={TypographyPresetsEnum.BodyMBold}
        />
        <Text
          text={cardDescription}
          testID={testIDs.description}
          accessible={false}
          numberOfLines={2}
          presetV2={TypographyPresetsEnum.BodySRegular}
          color={text.neutral.secondary}
        />
        <View style={[layout.cardFooter, styles.footer]}>
          <View testID={testIDs.badgeText} style={styles.badge}>
            {firstWord !== EMPTY_STRING && (
              <>
                <Text
                  text={firstWord + SPACE}
                  accessible={false}
                  presetV2={TypographyPresetsEnum.BodyXSBold}
                />
                <Text text={secondWord} accessible={false} presetV2={TypographyPresetsEnum.BodyLBold} />
              </>
            )}
          </View>
          {button.text && (
            <View style={styles.button}>
              <Button
                type={ButtonTypesEnum.Secondary}
                size={ButtonSizesEnum.Small}
                label={button.text}
                accessible={false}
                numberOfLines={1}
                onPress={onPress}
              />
            </View>
          )}
        </View>
      </View>
    </Touchable>
  );
};

const makeStyles = ({spacing, radius, semanticColors: {border, surface}}: Theme) =>
  StyleSheet.create({
    card: {
      height: 324,
      overflow: 'hidden',
      borderColor: border.neutral.secondary,
      backgroundColor: surface.neutral.primary,
    },
    image: {backgroundColor: surface.neutral.tertiary},
    logo: {
      position: 'absolute',
      top: spacing[SpacingPresetsEnum.SP4],
      left: spacing[SpacingPresetsEnum.SP4],
      width: 48,
      height: 48,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: radius[RadiusPresetsEnum.R2],
      backgroundColor: surface.neutral.primary,
    },
    texts: {flex: 1, justifyContent: 'flex-start'},
    // Whatever the texts above it take, it stands at the bottom.
    footer: {marginTop: 'auto', gap: spacing[SpacingPresetsEnum.SP2]},
    badge: {flexDirection: 'row', alignItems: 'baseline'},
    // The price is never cut.
    button: {flexShrink: 1},
  });
