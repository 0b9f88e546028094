import {type ComponentProps, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import type {CookieBannerDTO} from '../../content/pages/cookieBanner';
import {Pressable} from '../../ui/controls/buttons/Pressable';
import {CheckBox} from '../../ui/controls/fields/CheckBox';
import {Icon} from '../../ui/controls/pictures/Icon';
import {Text} from '../../ui/controls/texts/Text';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';

type Props = Omit<ComponentProps<typeof CheckBox>, 'label' | 'boxColor'> & {
  texts: CookieBannerDTO['cookieTypes']['functionalCookie'];
  isOpenAtFirst?: boolean;
  /** What the screen reader says of the arrow. */
  collapsedHint: string;
};

/** One kind of cookie: a box to allow it, and what it is for when somebody wants to know. */
export const CookieCategory = ({texts, isOpenAtFirst = false, collapsedHint, ...box}: Props) => {
  const styles = useStyles(makeStyles);
  const {surface, icon, text} = useThemeV2().theme.semanticColors;
  const [isExpanded, setIsExpanded] = useState(isOpenAtFirst);
  return (
    <View>
      <View style={styles.row}>
        <View style={styles.box}>
          <CheckBox {...box} label={texts.header} boxColor={surface.product.green} />
        </View>
        <Pressable
          accessibilityLabel={texts.header}
          accessibilityHint={isExpanded ? undefined : collapsedHint}
          accessibilityState={{expanded: isExpanded}}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.arrow}
        >
          <Icon
            name={isExpanded ? IconsCatalog.ChevronUp : IconsCatalog.ChevronDown}
            width={20}
            height={20}
            color={icon.neutral.primary}
          />
        </Pressable>
      </View>
      {isExpanded && (
        <View style={styles.details}>
          {texts.values.map(point => (
            <View key={point} style={styles.point}>
              <Text text="•" accessible={false} presetV2={TypographyPresetsEnum.BodySRegular} />
              <Text
                text={point}
                presetV2={TypographyPresetsEnum.BodySRegular}
                color={text.neutral.secondary}
                extraStyle={styles.words}
              />
            </View>
          ))}
        </View>
      )}
    </View>
  );
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center'},
    box: {flex: 1},
    // As large as a finger, with the arrow at the edge of the text.
    arrow: {
      width: 44,
      height: 44,
      alignItems: 'flex-end',
      justifyContent: 'center',
    },
    details: {
      gap: spacing[SpacingPresetsEnum.SP1],
      paddingLeft: spacing[SpacingPresetsEnum.SP8],
      paddingBottom: spacing[SpacingPresetsEnum.SP2],
    },
    point: {flexDirection: 'row', gap: spacing[SpacingPresetsEnum.SP2]},
    words: {flex: 1},
  });
