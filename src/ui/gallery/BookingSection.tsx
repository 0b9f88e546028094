/*
 * Shows the product areas of a booking with made-up passengers, in a language that is picked at
 * the top. The picked key selects one set from bookingTexts, and the areas below take their words
 * from that set, so one press changes them together. The passenger lists are fixed and stay the
 * same in each language. The shelves go from products that were bought to what is not to be had,
 * what is still to be paid, and the time before check-in.
 */
import {type PropsWithChildren, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Provider} from 'react-redux';
import {IconsCatalog} from '../../common/IconsCatalog';
import {FreeChangeInfo} from '../components/FreeChangeInfo';
import {SSRInfoAreaTemplates} from '../components/productAreas/SSRInfoAreaTemplates';
import {SegmentedButtons} from '../components/SegmentedButtons';
import type {Theme} from '../theme/createTheme';
import {SpacingPresetsEnum} from '../theme/spacing';
import {useStyles} from '../theme/ThemeProviderV2';
import {bookingTexts} from './bookingTexts';
import {demoStore} from './demoStore';
import {Shelf} from './Specimen';
import {WindowWide} from './WindowWide';

/**
 * Stands in for the callbacks, so the buttons look and feel live while a press changes nothing.
 */
const ignore = () => {};

/**
 * The infant hangs on the adult and has no passenger number of its own.
 */
const sanne = {
  passengerNumber: 1,
  firstName: 'Sanne',
  lastName: 'de Vries',
  infant: {firstName: 'Noor', lastName: 'de Vries'},
};
const daan = {passengerNumber: 2, firstName: 'Daan', lastName: 'de Vries'};
/**
 * Goes into the lists without a product, so each of them also has someone who bought nothing. The
 * names are long enough to show how a row copes with them.
 */
const maximiliane = {
  passengerNumber: 3,
  firstName: 'Maximiliane-Charlotte',
  lastName: 'van Hohenstein-Wolfenbüttel',
};

/**
 * Gives a copy of the passenger, so the shared ones above stay without a product and can go into
 * several lists. having(sanne, 'Seat', '12A') keeps her name and infant and adds {code: 'Seat',
 * isBought: true, value: '12A'}, with previousCode undefined.
 */
const having = <Passenger extends object>(
  passenger: Passenger,
  code: string,
  value?: string | number,
  previousCode?: string,
) => ({...passenger, passengerBoughtProduct: {code, isBought: true, value, previousCode}});

const SEATS = [having(sanne, 'Seat', '12A'), having(daan, 'Seat', '12B'), maximiliane];
/**
 * The undefined keeps the place of the value, so that 'FHLP' lands in previousCode. Daan has the
 * same code without an earlier one, which puts both cases side by side.
 */
const CABIN_BAGS = [having(sanne, 'CLUG', undefined, 'FHLP'), having(daan, 'CLUG'), maximiliane];
/**
 * The value is a number here, where a seat has text.
 */
const HOLD_BAGS = [having(sanne, '5B20', 20), having(daan, '5B33', 33), maximiliane];
const LOUNGES = [having(sanne, 'LOUG'), maximiliane];

/** A card of the page of a booking. */
export const Card = ({children}: PropsWithChildren) => {
  const {card} = useStyles(makeStyles);
  return (
    <WindowWide>
      <View style={card}>{children}</View>
    </WindowWide>
  );
};

export const BookingSection = () => {
  // Has to be a key of bookingTexts. The buttons are made from those same keys, which is why the
  // cast in onChange holds although Object.keys gives plain strings.
  const [language, setLanguage] = useState<keyof typeof bookingTexts>('fr');
  const texts = bookingTexts[language];
  // Spread ahead of the other props, so what an area sets for itself would win. The areas that do
  // not spread it get no isButtonVisible at all.
  const product = {isButtonVisible: true, onButtonPress: ignore};
  const {holdLuggageInfantInfo, holdLuggageMaximumWeightInfoText} = texts;
  return (
    <Provider store={demoStore}>
      <SegmentedButtons
        buttons={Object.keys(bookingTexts).map(key => ({key, text: key}))}
        selectedButtonKey={language}
        onChange={key => setLanguage(key as typeof language)}
      />
      <Shelf title="What passengers have">
        <Card>
          <SSRInfoAreaTemplates.Seat {...product} data={texts.seat} passengerList={SEATS} />
        </Card>
        <Card>
          <SSRInfoAreaTemplates.HandLuggage
            {...product}
            data={texts.cabinLuggage}
            passengerList={CABIN_BAGS}
            onPressExtraIcon={ignore}
          />
          <SSRInfoAreaTemplates.HoldLuggage
            {...product}
            data={texts.holdLuggage}
            passengerList={HOLD_BAGS}
            holdLuggageInfantInfo={holdLuggageInfantInfo}
            holdLuggageMaximumWeightInfoText={holdLuggageMaximumWeightInfoText}
          />
        </Card>
        <Card>
          <SSRInfoAreaTemplates.Lounge
            {...product}
            data={texts.lounge}
            babyLabel={texts.seat.babyLabel}
            passengerList={LOUNGES}
          />
        </Card>
      </Shelf>
      <Shelf title="Nothing to be had">
        <Card>
          <SSRInfoAreaTemplates.HandLuggage
            {...product}
            isButtonDisabled
            shouldHideButtonIcon
            data={{...texts.cabinLuggage, buttonLabel: texts.soldOut}}
            passengerList={[daan]}
            onPressExtraIcon={ignore}
          />
          <SSRInfoAreaTemplates.Lounge data={texts.lounge} formattedInfoText={texts.noLounge} showInfoAlert />
        </Card>
      </Shelf>
      <Shelf title="Money">
        <Card>
          <SSRInfoAreaTemplates.OutstandingPayment data={texts.outstandingPayment} onButtonPress={ignore} />
        </Card>
        <Card>
          <SSRInfoAreaTemplates.PendingPayment data={texts.pendingPayment} />
        </Card>
      </Shelf>
      <Shelf title="Before check-in">
        <Card>
          <SSRInfoAreaTemplates.PreCheckInLuggage
            data={{title: texts.cabinLuggage.title, subtitle: texts.cabinLuggage.defaultProductText}}
            iconName={IconsCatalog.HandLuggageA}
          />
          <FreeChangeInfo {...texts.freeChange} onPress={ignore} />
        </Card>
        <WindowWide>
          <FreeChangeInfo {...texts.freeChange} onPress={ignore} isBeforeCheckIn />
        </WindowWide>
      </Shelf>
    </Provider>
  );
};

/**
 * Lines above and below only, none at the sides. The gap parts the areas that share a card, such
 * as hand and hold luggage.
 */
const makeStyles = ({spacing, semanticColors: {surface, border}}: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing[SpacingPresetsEnum.SP6],
      padding: spacing[SpacingPresetsEnum.SP4],
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: border.neutral.tertiary,
      backgroundColor: surface.neutral.primary,
    },
  });
