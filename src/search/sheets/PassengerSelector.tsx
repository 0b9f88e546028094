import {ScrollView, StyleSheet, View} from 'react-native';
import {reportPress} from '../../analytics/reportPress';
import {COMPONENT_ID} from '../../common/componentIds';
import {removeTagsFromHTML} from '../../common/general';
import type {PassengerCounts} from '../../common/passengerCounts';
import type {PassengerSelectionDTO} from '../../content/pages/searchFlight';
import {useAppSelector} from '../../core/store/hooks';
import {AlertTemplates} from '../../ui/components/AlertTemplates';
import {BottomSheet} from '../../ui/controls/BottomSheet';
import {BottomSheetHeader} from '../../ui/controls/BottomSheetHeader';
import {Button} from '../../ui/controls/Button';
import {BottomSheetType} from '../../ui/controls/SheetPayloads';
import {useAnnouncement} from '../../ui/controls/useAnnouncement';
import {useBottomSheetV2} from '../../ui/controls/useBottomSheetV2';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../ui/controls/useButton';
import type {Theme} from '../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../ui/theme/spacing';
import {useStyles} from '../../ui/theme/ThemeProviderV2';
import {PassengerCounters} from './PassengerCounters';
import {usePassengerSelection} from './usePassengerSelection';

export type PassengerSelectorPayload = {
  passengerCounts: PassengerCounts;
  onSave: (passengerCounts: PassengerCounts) => void;
  kontentAIData: PassengerSelectionDTO;
};

const Warning = ({text, isHTML}: {text: string; isHTML?: boolean}) => {
  const {data: labels} = useAppSelector(({kontentAI}) => kontentAI.disruptionBannersAccessibilityLabels);
  useAnnouncement(removeTagsFromHTML(text));
  return <AlertTemplates.Warning text={text} isHTML={isHTML} accessibilityLabels={labels} />;
};

const PassengerSheet = ({passengerCounts, onSave, kontentAIData: texts}: PassengerSelectorPayload) => {
  const styles = useStyles(makeStyles);
  const {hideSheet} = useBottomSheetV2(BottomSheetType.PASSENGER_SELECTOR);
  const selection = usePassengerSelection(passengerCounts);
  const save = () => {
    const {PASSENGER_SAVE_BUTTON} = COMPONENT_ID.flightSearch;
    reportPress(texts.saveButtonText, PASSENGER_SAVE_BUTTON);
    hideSheet();
    onSave(selection.passengerCounts);
  };
  return (
    <BottomSheet id={BottomSheetType.PASSENGER_SELECTOR} label={texts.title}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <BottomSheetHeader
          title={texts.title}
          bottomSheetTitleTestId="bottom-sheet-passenger-title"
          onClose={hideSheet}
          componentId={COMPONENT_ID.flightSearch.PASSENGER_BOTTOMSHEET_CLOSE}
        />
        <PassengerCounters
          passengerCounts={selection.passengerCounts}
          onDecrementPassengerCount={selection.decrement}
          onIncrementPassengerCount={selection.increment}
          isTotalCountReached={selection.groups.isRefused}
          isInfantDisabled={selection.infants.isRefused}
          kontentAIData={texts}
        />
        {selection.groups.isWarningShown && (
          <Warning text={texts.groupOfferMessageAlertKontentAITypes.text} />
        )}
        {selection.infants.isWarningShown && (
          <Warning text={texts.tooMuchInfantMessageAlertKontentAITypes.text} isHTML />
        )}
        <View style={styles.save}>
          <Button
            testID="passenger-selector-save-button"
            type={ButtonTypesEnum.Primary}
            size={ButtonSizesEnum.Large}
            label={texts.saveButtonText}
            onPress={save}
          />
        </View>
      </ScrollView>
    </BottomSheet>
  );
};

export const PassengerSelector = () => {
  const {payload} = useBottomSheetV2(BottomSheetType.PASSENGER_SELECTOR);
  return payload && <PassengerSheet {...payload} />;
};

const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    content: {gap: spacing[SpacingPresetsEnum.SP4], padding: spacing[SpacingPresetsEnum.SP6]},
    save: {marginTop: spacing[SpacingPresetsEnum.SP2]},
  });
