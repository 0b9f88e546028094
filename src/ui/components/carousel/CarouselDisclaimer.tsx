import {Text} from '../../controls/texts/Text';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useThemeV2} from '../../theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../theme/typography';

type Props = {disclaimer: string; marginHorizontal: number};

/** The small print below the title of the row. */
export const CarouselDisclaimer = ({disclaimer, marginHorizontal}: Props) => {
  const {spacing, semanticColors} = useThemeV2().theme;
  return (
    <Text
      text={disclaimer}
      presetV2={TypographyPresetsEnum.BodyXSRegular}
      color={semanticColors.text.neutral.tertiary}
      extraStyle={{marginTop: spacing[SpacingPresetsEnum.SP2], marginHorizontal}}
    />
  );
};
