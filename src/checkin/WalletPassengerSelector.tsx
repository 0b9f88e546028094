import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {COMPONENT_ID} from '../common/componentIds';
import {getFullName} from '../common/general';
import type {BoardingPassLabelsDTO} from '../content/pages/boardingPass';
import {Button} from '../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonStatesEnum, ButtonTypesEnum} from '../ui/controls/buttons/useButton';
import {CheckBox} from '../ui/controls/fields/CheckBox';
import {ErrorLine} from '../ui/controls/fields/ErrorLine';
import {Text} from '../ui/controls/texts/Text';
import {BottomSheet} from '../ui/controls/windows/BottomSheet';
import {BottomSheetType} from '../ui/controls/windows/SheetPayloads';
import {useBottomSheetV2} from '../ui/controls/windows/useBottomSheetV2';
import type {Theme} from '../ui/theme/createTheme';
import {RadiusPresetsEnum} from '../ui/theme/radius';
import {SpacingPresetsEnum} from '../ui/theme/spacing';
import {useStyles, useThemeV2} from '../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../ui/theme/typography';
import type {BoardingPassRequest} from './boardingPassSlice';

const PREFIX = 'boarding-pass-passenger-selector';

export type WalletPassengerSelectorPayload = {
  data: BoardingPassLabelsDTO['shareOptionsBottomSheet']['downloadPDFSheet'];
  passengers: Pick<BoardingPassRequest, 'passengerNumber' | 'firstName' | 'lastName'>[];
  /** Gets the numbers in the order of the passengers. Gives what went wrong, if anything. */
  onSave: (passengerNumbers: number[]) => Promise<string | undefined>;
  onClose?: () => void;
};

/** Whose boarding passes go into the PDF. */
export const WalletPassengerSelector = () => {
  const {payload} = useBottomSheetV2(BottomSheetType.BOARDING_PASS_PASSENGER_SELECTOR);
  const {data, passengers, onSave} = payload;
  const styles = useStyles(makeStyles);
  const {surface} = useThemeV2().theme.semanticColors;
  const [chosen, setChosen] = useState<readonly number[]>([]);
  const [error, setError] = useState<string>();
  const [isSaving, setIsSaving] = useState(false);

  const flip = (passengerNumber: number) => {
    setError(undefined);
    setChosen(
      chosen.includes(passengerNumber)
        ? chosen.filter(number => number !== passengerNumber)
        : [...chosen, passengerNumber],
    );
  };
  const save = async () => {
    if (isSaving) return;
    const numbers = passengers
      .map(({passengerNumber}) => passengerNumber)
      .filter(number => chosen.includes(number));
    setError(numbers.length ? undefined : data.error);
    if (!numbers.length) return;
    setIsSaving(true);
    setError(await onSave(numbers));
    setIsSaving(false);
  };
  const isNobodyChosen = error !== undefined && chosen.length === 0;

  return (
    <BottomSheet
      title={data.title}
      componentId={COMPONENT_ID.boardingPass.ADD_TO_WALLET_CLOSE}
      testIDs={{container: `${PREFIX}-container`}}
      footer={
        <>
          {/* In sight however many travel. */}
          {error && <ErrorLine text={error} />}
          <Button
            type={ButtonTypesEnum.Primary}
            size={ButtonSizesEnum.Large}
            state={isSaving ? ButtonStatesEnum.Loading : undefined}
            label={data.button}
            onPress={save}
          />
        </>
      }
    >
      <Text
        text={data.description}
        testID={`${PREFIX}-description`}
        presetV2={TypographyPresetsEnum.BodyMRegular}
      />
      <View style={[styles.list, isNobodyChosen && styles.wrong]}>
        {passengers.map(({passengerNumber, ...names}, index) => (
          <View
            key={passengerNumber}
            testID={`${PREFIX}-passenger-${passengerNumber}`}
            style={[styles.passenger, index > 0 && styles.next]}
          >
            <CheckBox
              testID={`${PREFIX}-checkbox-${passengerNumber}`}
              label={getFullName(names)}
              boxColor={surface.product.green}
              isChecked={chosen.includes(passengerNumber)}
              isError={isNobodyChosen}
              onCheck={() => flip(passengerNumber)}
            />
          </View>
        ))}
      </View>
    </BottomSheet>
  );
};

const makeStyles = ({spacing, radius, semanticColors: {border}}: Theme) =>
  StyleSheet.create({
    list: {
      marginTop: spacing[SpacingPresetsEnum.SP4],
      borderWidth: 1,
      borderRadius: radius[RadiusPresetsEnum.R4],
      borderColor: border.neutral.secondary,
    },
    wrong: {borderColor: border.system.error.accent},
    passenger: {padding: spacing[SpacingPresetsEnum.SP4]},
    next: {borderTopWidth: 1, borderColor: border.neutral.secondary},
  });
