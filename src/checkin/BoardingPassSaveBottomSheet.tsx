import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {COMPONENT_ID} from '../common/componentIds';
import {IconsCatalog} from '../common/IconsCatalog';
import type {BoardingPassLabelsDTO} from '../content/pages/boardingPass';
import {Spinner} from '../ui/components/loading/Spinner';
import {NavigatorCardItem} from '../ui/controls/buttons/NavigatorCardItem';
import {Divider} from '../ui/controls/Divider';
import {Text} from '../ui/controls/texts/Text';
import {BottomSheet} from '../ui/controls/windows/BottomSheet';
import {BottomSheetType} from '../ui/controls/windows/SheetPayloads';
import {useBottomSheetV2} from '../ui/controls/windows/useBottomSheetV2';
import {useThemeV2} from '../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../ui/theme/typography';

const PREFIX = 'boarding-pass-save-bottom-sheet';

export type BoardingPassSavePayload = {
  data: BoardingPassLabelsDTO['shareOptionsBottomSheet'];
  /** Adds the pass on the screen. None on a phone without a wallet. */
  onAddWallet?: () => Promise<void>;
  onOpenDownloadPDF: () => void;
  onClose?: () => void;
};

/** The ways to keep a boarding pass. */
export const BoardingPassSaveBottomSheet = () => {
  const {payload} = useBottomSheetV2(BottomSheetType.BOARDING_PASS_SAVE);
  const {data, onAddWallet, onOpenDownloadPDF} = payload;
  const {text} = useThemeV2().theme.semanticColors;
  const [isAdding, setIsAdding] = useState(false);
  const addToWallet = async () => {
    setIsAdding(true);
    await onAddWallet?.();
    setIsAdding(false);
  };
  return (
    <BottomSheet
      title={data.title}
      bottomSheetTitleTestId={`${PREFIX}-title`}
      componentId={COMPONENT_ID.boardingPass.SHARE_OPTIONS_CLOSE}
      isPullable={false}
      testIDs={{container: `${PREFIX}-container`}}
    >
      <Text
        text={data.description}
        testID={`${PREFIX}-description`}
        presetV2={TypographyPresetsEnum.BodyMRegular}
        color={text.neutral.secondary}
      />
      <View>
        {onAddWallet && (
          <View testID={`${PREFIX}-add-to-wallet`}>
            {isAdding ? (
              <View style={styles.busy}>
                <Spinner />
              </View>
            ) : (
              <NavigatorCardItem icon={IconsCatalog.Wallet} title={data.addToWallet} onPress={addToWallet} />
            )}
            <Divider />
          </View>
        )}
        <View testID={`${PREFIX}-download-pdf`}>
          <NavigatorCardItem
            icon={IconsCatalog.Download}
            title={data.downloadPDF}
            onPress={onOpenDownloadPDF}
          />
        </View>
      </View>
    </BottomSheet>
  );
};

// As high as the row in whose place it stands.
const styles = StyleSheet.create({busy: {height: 56}});
