/*
 * Fills a bottom sheet with a text in HTML and two kinds of cabin bag. All content arrives in the
 * payload given when the sheet is shown; only the icons are fixed here. A pressed link goes to the
 * navigation in the payload, and the same press hides the sheet, which would otherwise stay over
 * the screen that opens.
 */
import type {ComponentProps} from 'react';
import {IconsCatalog} from '../../common/IconsCatalog';
import {HTML} from '../../ui/controls/texts/HTML';
import {BottomSheet} from '../../ui/controls/windows/BottomSheet';
import {BottomSheetType} from '../../ui/controls/windows/SheetPayloads';
import {useBottomSheetV2} from '../../ui/controls/windows/useBottomSheetV2';
import {useThemeV2} from '../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../ui/theme/typography';
import {CabinLuggageInfoArea} from './CabinLuggageInfoArea';

/**
 * The icon is left out because the sheet sets it by position.
 */
type InfoArea = Omit<ComponentProps<typeof CabinLuggageInfoArea>, 'icon'>;

export type CabinLuggageInfoPayload = {
  title: string;
  /** As HTML. */
  infoText: string;
  /**
   * Gets the icon of a bag under the seat, and the second area that of the overhead cabin, so
   * swapping them pairs texts with the wrong picture.
   */
  firstInfoArea: InfoArea;
  secondInfoArea: InfoArea;
  /** Of the screen below, which opens the links of the text. */
  navigation?: ComponentProps<typeof HTML>['navigation'];
};

/** What may be taken on board. */
export const CabinLuggageInfo = () => {
  const {payload, hideSheet} = useBottomSheetV2(BottomSheetType.CABIN_LUGGAGE_INFO);
  const {green} = useThemeV2().theme.semanticColors.icon.product;
  return (
    <BottomSheet title={payload.title} icon={IconsCatalog.CabinBaggage} iconColor={green} componentId="close">
      <HTML
        html={payload.infoText}
        preset={TypographyPresetsEnum.BodyMRegular}
        navigation={payload.navigation}
        onLinkPressed={hideSheet}
      />
      <CabinLuggageInfoArea {...payload.firstInfoArea} icon={IconsCatalog.UnderseatBag} />
      <CabinLuggageInfoArea {...payload.secondInfoArea} icon={IconsCatalog.OverheadCabin} />
    </BottomSheet>
  );
};
