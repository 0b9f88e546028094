import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {AlertVariantEnum} from '../../../content/elements/componentTexts';
import type {GeneralNewsItemDTO} from '../../../content/elements/newsItems';
import {useMoveFocus} from '../../controls/speech/useMoveFocus';
import {SpacingPresetsEnum} from '../../theme/spacing';
import {useThemeV2} from '../../theme/ThemeProviderV2';
import {useDisruptionBanners} from './useDisruptionBanners';

const testIDs = {container: 'disruption-banners', element: 'disruption-banners-element'};

type Props = {
  generalNewsItems: readonly GeneralNewsItemDTO[];
  useTopMargin?: boolean;
  /** Told after each close how many are left. */
  onBannersCountChange?: (count: number) => void;
};

/** The news of a page, the most severe first, one at a time. */
export const DisruptionBanners = ({generalNewsItems, useTopMargin = false, onBannersCountChange}: Props) => {
  const {spacing} = useThemeV2().theme;
  const {getAlertTemplate, sortDisruptionBanner} = useDisruptionBanners();
  const [source, setSource] = useState(generalNewsItems);
  const [banners, setBanners] = useState(() => sortDisruptionBanner(generalNewsItems));
  const [position, setPosition] = useState(0);
  const title = useRef<View>(null);
  const isFocusDue = useRef(false);
  const moveFocus = useMoveFocus();

  // A new list, which may be shorter, brings closed banners back.
  if (source !== generalNewsItems) {
    setSource(generalNewsItems);
    setBanners(sortDisruptionBanner(generalNewsItems));
  }
  const currentIndex = Math.max(0, Math.min(position, banners.length - 1));

  // biome-ignore lint/correctness/useExhaustiveDependencies: they tell that another banner is shown.
  useEffect(() => {
    if (!isFocusDue.current) return;
    isFocusDue.current = false;
    moveFocus(title);
  }, [banners.length, currentIndex]);

  const moveTo = (index: number) => {
    if (!(index in banners)) return;
    isFocusDue.current = true;
    setPosition(index);
  };

  const close = () => {
    const left = banners.filter((_, index) => index !== currentIndex);
    isFocusDue.current = left.length > 0;
    setBanners(left);
    setPosition(Math.max(0, currentIndex - 1));
    onBannersCountChange?.(left.length);
  };

  const banner = banners[currentIndex];
  const Template = banner && getAlertTemplate(banner.type);
  return (
    <View testID={testIDs.container} style={styles.whole}>
      {Template && (
        <View
          key={currentIndex}
          testID={`${testIDs.element}-${currentIndex}`}
          style={{marginTop: spacing[useTopMargin ? SpacingPresetsEnum.SP6 : SpacingPresetsEnum.SP0]}}
        >
          <Template
            text={banner.text}
            isHTML
            title={banner.title}
            // A link without an address would lead nowhere.
            hyperlinkText={(banner.url && banner.readMoreText) || undefined}
            hyperLinkUrl={banner.url}
            onPressClose={close}
            variant={AlertVariantEnum.FULL_WIDTH}
            isPaginationEnabled
            currentIndex={currentIndex}
            totalCount={banners.length}
            goToPrev={() => moveTo(currentIndex - 1)}
            goToNext={() => moveTo(currentIndex + 1)}
            titleTextRef={title}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({whole: {width: '100%'}});
