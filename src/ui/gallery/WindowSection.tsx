/*
 * Opens sheets and windows from a shelf of buttons, along two paths. Sheets go through `showSheet`
 * with a type and a payload, and `SheetProvider` is given the component for each type. The other
 * windows stay in the tree and follow the flags in `shown`, which the buttons set and the windows'
 * own handlers clear.
 */
import {useState} from 'react';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {IconsCatalog} from '../../common/IconsCatalog';
import {LogoCatalog} from '../../common/LogoCatalog';
import {GeneralInformationModalTemplates} from '../components/messages/GeneralInformationModalTemplates';
import {ToolTip} from '../components/ToolTip';
import type {DropdownOption} from '../controls/fields/DropdownFieldItem';
import {DropdownFieldSelector} from '../controls/fields/DropdownFieldSelector';
import {showSheet} from '../controls/windows/bottomSheets';
import {BottomSheetType} from '../controls/windows/SheetPayloads';
import {SheetProvider} from '../controls/windows/SheetProvider';
import {OpenerShelf} from './Specimen';
import {TextSheet} from './TextSheet';

/**
 * A type that is passed to `showSheet` below needs its component here.
 */
const sheets = {
  [BottomSheetType.DROPDOWN_FIELD_SELECTOR]: DropdownFieldSelector,
  [BottomSheetType.TRIP_CONDITION_INFO]: TextSheet,
};

/**
 * The options differ on purpose in what they carry: a sub-label, no logo, or a disabled state.
 */
const BANKS: DropdownOption[] = [
  {label: 'Visa', value: 'visa', logo: LogoCatalog.Visa},
  {label: 'iDEAL', value: 'ideal', subLabel: 'With your own bank', logo: LogoCatalog.Ideal},
  {label: 'Another one', value: 'other'},
  {label: 'Bancontact', value: 'bancontact', logo: LogoCatalog.Bancontact, disabled: true},
];
/**
 * `kilo` runs from 0 to 19, so the labels go from '10 kg' to '29 kg' and the values from '0' to
 * '19'.
 */
const WEIGHTS = Array.from({length: 20}, (_, kilo) => ({label: `${kilo + 10} kg`, value: String(kilo)}));

const CONDITIONS =
  '<p>You help the crew, read English or Dutch, and open the door when you are told to.</p>'.repeat(20);

const texts = {
  title: 'Recherchez à nouveau votre réservation',
  description:
    'Pour protéger vos données, une réservation ne reste ouverte qu’un moment. Connectez-vous pour garder tous vos voyages à portée de main.',
  firstButtonLabel: 'Se connecter',
  secondButtonLabel: 'Continuer en invité',
  tertiaryButtonLabel: 'Plus tard',
};

/**
 * A flag that is left out counts as false, through the `?? false` at each window.
 */
type Shown = {error?: boolean; success?: boolean; page?: boolean; toolTip?: boolean};

export const WindowSection = () => {
  const [selectedOption, setSelectedOption] = useState<DropdownOption>();
  const [shown, setShown] = useState<Shown>({});
  // Returns a handler that clears one flag and ignores its arguments. It starts from the current
  // state, so closing the error in `{error: true, success: true}` leaves `success` standing.
  const close = (name: keyof Shown) => () => setShown(current => ({...current, [name]: false}));
  // The payload takes `selectedOption` as it is at the press; a later choice reaches a sheet when
  // it is next opened. Both lists share this one choice.
  const choose = (options: DropdownOption[], isLogoDataType: boolean) =>
    showSheet(BottomSheetType.DROPDOWN_FIELD_SELECTOR, {
      title: isLogoDataType ? 'Pay with' : 'Hold luggage',
      subtitle: 'Choose one',
      icon: isLogoDataType ? IconsCatalog.CreditCard : undefined,
      options,
      selectedOption,
      onOptionSelected: setSelectedOption,
      isStickyHeader: true,
      isLogoDataType,
    });
  const actions = {
    'Short sheet': () => choose(BANKS, true),
    'Long sheet': () => choose(WEIGHTS, false),
    'Sheet of text': () =>
      showSheet(BottomSheetType.TRIP_CONDITION_INFO, {
        title: 'Sitting at an emergency exit',
        conditions: CONDITIONS,
        buttonLabel: 'I agree',
        onAcceptButton: () => {},
      }),
    // Each of these sets the whole object, so flags left from an earlier press are dropped.
    Error: () => setShown({error: true}),
    'Whole page': () => setShown({page: true}),
    'Error, then success': () => setShown({error: true, success: true}),
    Explanation: () => setShown({toolTip: true}),
  };
  // The initial metrics give the safe area on the first render, before anything has been measured.
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <OpenerShelf title="Sheets and windows" openers={actions} />
      <SheetProvider sheets={sheets} />
      <GeneralInformationModalTemplates.Error
        {...texts}
        isVisible={shown.error ?? false}
        handleClose={close('error')}
        onFirstButtonPress={close('error')}
        onSecondButtonPress={close('error')}
        onTertiaryButtonPress={close('error')}
      />
      <GeneralInformationModalTemplates.Error
        {...texts}
        isFullPage
        isVisible={shown.page ?? false}
        onFirstButtonPress={close('page')}
      />
      <GeneralInformationModalTemplates.Success
        title="Ajoutée à votre portefeuille"
        description="Votre carte d’embarquement vous attend, même sans réseau."
        firstButtonLabel="D’accord"
        isVisible={shown.success ?? false}
        handleClose={close('success')}
        onFirstButtonPress={close('success')}
      />
      <ToolTip
        text="Votre référence figure dans l’e-mail de confirmation."
        isVisible={shown.toolTip ?? false}
        setIsVisible={close('toolTip')}
        width={300}
        right={20}
        modalTop={155}
        triangleRight={20}
      />
    </SafeAreaProvider>
  );
};
