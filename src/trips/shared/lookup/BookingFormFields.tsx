/*
 * Draws the form that looks up a booking, together with its dialogs and the bubble that explains
 * the reference. The values and the course of the search belong to `useBookingLookup`: its
 * `control` feeds the three fields, `submit` starts the search, and `problem` picks the dialog to
 * show. While a search runs, a spinner takes the place of the form. The component itself keeps
 * nothing but the position of the bubble. Presses go through one wrapper that tells analytics
 * first and then acts.
 */
import {useNavigation} from '@react-navigation/native';
import {type ComponentRef, useDeferredValue, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {reportPress} from '../../../analytics/reportPress';
import {getTestIDsWithPrefix} from '../../../common/general';
import {MAIN_PATHS} from '../../../common/routeNames';
import type {GeneralDialogDTO, PNRLoginDTO} from '../../../content/elements/generalItems';
import {goTo} from '../../../core/navigation/goTo';
import {useAppSelector} from '../../../core/store/hooks';
import {Spinner} from '../../../ui/components/loading/Spinner';
import {GeneralInformationModalTemplates} from '../../../ui/components/messages/GeneralInformationModalTemplates';
import {ToolTip} from '../../../ui/components/ToolTip';
import {Button} from '../../../ui/controls/buttons/Button';
import {ButtonSizesEnum, ButtonTypesEnum} from '../../../ui/controls/buttons/useButton';
import type {TextInput} from '../../../ui/controls/fields/TextInput';
import {Text} from '../../../ui/controls/texts/Text';
import {useDeviceInsets} from '../../../ui/controls/useSafeAreaTopInset';
import type {Theme} from '../../../ui/theme/createTheme';
import {SpacingPresetsEnum} from '../../../ui/theme/spacing';
import {useStyles, useThemeV2} from '../../../ui/theme/ThemeProviderV2';
import {TypographyPresetsEnum} from '../../../ui/theme/typography';
import type {BookingLookup} from './bookingLookup';
import {FormBookingReferenceInput} from './FormBookingReferenceInput';
import {FormDateInput} from './FormDateInput';
import {FormStringInput} from './FormStringInput';
import {useBookingLookup} from './useBookingLookup';

/** For the pointer, which stands above the bubble. */
const POINTER_ROOM = 8;
const TOOL_TIP = {width: 300, right: 20, triangleRight: 20};

/**
 * The arguments of `reportPress` as a tuple, so that a caller can prepare a press and it can be
 * spread into the call later.
 */
type Press = Parameters<typeof reportPress>;

type Props = {
  texts: PNRLoginDTO;
  /** For analytics, in the place of the dialog that is shown. */
  loadingFailedRecord?: Pick<GeneralDialogDTO, 'title' | 'text'>;
  /**
   * How the booking is found. It is only handed on to `useBookingLookup`, so the same fields serve
   * any kind of lookup.
   */
  lookup: BookingLookup;
  /** Opens the page of what was found. */
  showFound: () => void;
  /** What analytics calls each press. One without a name is not reported. */
  presses: Partial<Record<'continue' | 'okay' | 'close' | 'tryAgain' | 'cancel', Press>>;
  /** The reference has an icon that explains it. */
  hasToolTip?: boolean;
  testIDPrefix: string;
  /**
   * Goes along to the calendar page; the date field takes its own ID from `testIDPrefix`.
   */
  calendarTestID?: string;
};

/** Finds a booking by its reference, a last name and the day of departure, and says when there is none. */
export const BookingFormFields = ({
  texts,
  loadingFailedRecord = texts.dialog.loginFailed,
  lookup,
  showFound,
  presses,
  hasToolTip = false,
  testIDPrefix,
  calendarTestID,
}: Props) => {
  const styles = useStyles(makeStyles);
  const {text} = useThemeV2().theme.semanticColors;
  // Needed for the calendar page alone. That page starts with `form.getDay()` and hands a chosen
  // day to `form.setDay`, so the day lives in the form and is not copied into state here.
  const navigation = useNavigation();
  // The date field writes its day in this language.
  const languageCode = useAppSelector(({localization}) => localization.locale.data.languageCode);
  // Sits on a plain View around the field, because `showToolTip` needs something that can be
  // measured.
  const referenceField = useRef<View>(null);
  // Lets the return key of the reference field move on to the last name.
  const lastNameField = useRef<ComponentRef<typeof TextInput>>(null);
  /** Below the field. There is none while it is not shown. */
  const [toolTipTop, setToolTipTop] = useState<number>();
  // The top inset is taken off the measured position. A field at 300 with a height of 56 and an
  // inset of 24 puts the bubble at 300 + 56 + 8 - 24 = 340.
  const insets = useDeviceInsets();
  // Measures at the moment of the press, since scrolling or a dialog may have moved the field. The
  // result comes in a callback, and setting it is what makes the bubble visible. If the field is
  // not mounted, nothing happens.
  const showToolTip = () =>
    // Android counts `measureInWindow` from below its status bar, and the bubble stands in a window above that.
    referenceField.current?.measure((_x, _y, _width, height, _left, top) =>
      setToolTipTop(top + height + POINTER_ROOM - insets.top),
    );
  // These texts serve the analytics record only. The dialog on the screen takes its own from
  // `bookingNotFoundErrorGeneralInformationModal`.
  const {bookingNotFound} = texts.dialog;
  // The press that opens the screen is answered before its fields are drawn.
  const isScreenThere = useDeferredValue(true, false);
  // Has to stay above the early returns below, as React needs the same hooks in the same order at
  // each render. Analytics gets a missing booking as a validation error, and a search that failed
  // as a technical one.
  const form = useBookingLookup({
    lookup,
    showFound,
    errorRecords: {
      bookingNotFound: {
        error_name: bookingNotFound.title,
        error_text: bookingNotFound.text,
        error_type: 'validation',
      },
      loadingFailed: {
        error_name: loadingFailedRecord.title,
        error_text: loadingFailedRecord.text,
        error_type: 'technical',
      },
    },
  });
  const testIDs = getTestIDsWithPrefix(testIDPrefix, {
    container: 'container',
    content: 'content-container',
    reference: 'reference-input',
    lastName: 'last-name-input',
    date: 'date-input',
    notFound: 'booking-not-found-modal',
    failed: 'loading-failed-modal',
  });
  // Returns a handler, so nothing is reported or done while drawing. The report comes before the
  // act, and without a press the act still runs: leaving out `presses.tryAgain` makes that button
  // silent, not dead.
  const reporting = (press: Press | undefined, act: () => unknown) => () => {
    if (press) reportPress(...press);
    act();
  };
  const {bookingReference, lastName, departureDate} = texts.inputField;

  // Replaces the dialogs too, so neither of them can stand over a running search.
  if (form.isSearching) return <Spinner />;
  // The deferred value is false on the first render, which therefore draws nothing; React then
  // renders again with true.
  if (!isScreenThere) return null;
  // Both error dialogs are mounted together, and `form.problem` opens one at most. When loading
  // failed, the first button searches again and the second gives up. Closing that dialog in
  // another way gives up as well but is not reported, whereas closing the one for a missing
  // booking is reported as `presses.close`.
  return (
    <View testID={testIDs.container}>
      <GeneralInformationModalTemplates.Error
        {...texts.bookingNotFoundErrorGeneralInformationModal}
        testID={testIDs.notFound}
        isVisible={form.problem === 'bookingNotFound'}
        onFirstButtonPress={reporting(presses.okay, form.closeProblem)}
        handleClose={reporting(presses.close, form.closeProblem)}
      />
      <GeneralInformationModalTemplates.Error
        {...texts.loadingFailedErrorGeneralInformationModal}
        testID={testIDs.failed}
        isVisible={form.problem === 'loadingFailed'}
        onFirstButtonPress={reporting(presses.tryAgain, form.tryAgain)}
        onSecondButtonPress={reporting(presses.cancel, form.closeProblem)}
        handleClose={form.closeProblem}
      />
      <ToolTip
        {...TOOL_TIP}
        modalTop={toolTipTop ?? 0}
        text={bookingReference.tooltip}
        isVisible={toolTipTop !== undefined}
        setIsVisible={() => setToolTipTop(undefined)}
      />
      <View testID={testIDs.content} style={styles.content}>
        <Text
          text={texts.description}
          presetV2={TypographyPresetsEnum.BodySRegular}
          color={text.neutral.secondary}
          extraStyle={styles.description}
        />
        <View ref={referenceField}>
          <FormBookingReferenceInput
            testID={testIDs.reference}
            inputFieldDto={bookingReference}
            control={form.control}
            name="bookingReference"
            handleTrailingIconPress={hasToolTip ? showToolTip : undefined}
            onSubmitEditing={() => lastNameField.current?.focus()}
          />
        </View>
        <FormStringInput
          ref={lastNameField}
          testID={testIDs.lastName}
          control={form.control}
          name="lastName"
          label={lastName.label}
          placeholder={lastName.placeholder}
          invalidMessage={lastName.invalid}
        />
        <FormDateInput
          testID={testIDs.date}
          control={form.control}
          name="flightDate"
          languageCode={languageCode}
          label={departureDate.label}
          placeholder={departureDate.placeholder}
          invalidMessage={departureDate.invalid}
          onOpenCalendar={() =>
            goTo(navigation, MAIN_PATHS.CALENDAR_ITEM, {
              title: departureDate.label,
              selectedDates: form.getDay(),
              onHandleDaySelection: form.setDay,
              testID: calendarTestID,
            })
          }
        />
        <Button
          type={ButtonTypesEnum.Primary}
          size={ButtonSizesEnum.Large}
          label={texts.button}
          onPress={reporting(presses.continue, form.submit)}
        />
      </View>
    </View>
  );
};

/**
 * Defined outside the component, so `useStyles` gets the same function at each render.
 */
const makeStyles = ({spacing}: Theme) =>
  StyleSheet.create({
    content: {gap: spacing[SpacingPresetsEnum.SP6]},
    description: {textAlign: 'justify'},
  });
