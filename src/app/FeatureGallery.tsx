import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {CabinLuggageInfo} from '../ancillaries/addOns/CabinLuggageInfo';
import {IconsCatalog} from '../common/IconsCatalog';
import {OutstandingPayment} from '../payment/OutstandingPayment';
import {FlightInfoArea} from '../trips/detail/FlightInfoArea';
import {InfoTextBadgeType} from '../ui/controls/texts/useInfoTextBadge';
import {showSheet} from '../ui/controls/windows/bottomSheets';
import {BottomSheetType} from '../ui/controls/windows/SheetPayloads';
import {SheetProvider} from '../ui/controls/windows/SheetProvider';
import {Card} from '../ui/gallery/BookingSection';
import {Gallery} from '../ui/gallery/Gallery';
import {OpenerShelf, Shelf} from '../ui/gallery/Specimen';

const ignore = () => {};

const FLIGHT = {
  date: 'sam. 26 déc. 2026',
  flightNumber: 'KB5132',
  duration: '2 h 45 min',
  departure: {code: 'AMS', time: '07:10', airport: 'Amsterdam (Schiphol)'},
  arrival: {code: 'AGP', time: '09:55', airport: 'Málaga-Costa del Sol, Aeropuerto Pablo Ruiz Picasso'},
};

const FlightSection = () => (
  <Shelf title="Flight of a booking">
    <Card>
      <FlightInfoArea
        {...FLIGHT}
        infoBadgeConfig={{
          text: '1 passager sur 2 est enregistré',
          type: InfoTextBadgeType.SUCCESS,
          iconName: IconsCatalog.CheckmarkCircular,
        }}
        primaryButtonLabel="S’enregistrer"
        onPressPrimaryButton={ignore}
        isBoardingPassAvailable
        secondaryButtonLabel="Carte d’embarquement"
        onPressSecondaryButton={ignore}
      />
    </Card>
    <Card>
      <FlightInfoArea
        {...FLIGHT}
        canRenderFlightDuration={false}
        infoBadgeConfig={{text: 'L’enregistrement ouvre dans 3 jours'}}
        primaryButtonLabel="Enregistrement fermé"
        isPrimaryButtonDisabled
      />
    </Card>
    <Card>
      <FlightInfoArea />
    </Card>
  </Shelf>
);

const sheets = {
  [BottomSheetType.OUTSTANDING_PAYMENT]: OutstandingPayment,
  [BottomSheetType.CABIN_LUGGAGE_INFO]: CabinLuggageInfo,
};

const openSheet = {
  'Payment due': () =>
    showSheet(BottomSheetType.OUTSTANDING_PAYMENT, {
      title: 'Votre paiement n’a pas abouti',
      description: 'Réglez le montant dû pour garder ce que vous avez choisi.',
      buttonLabel: 'Payer maintenant',
    }),
  'Payment pending': () =>
    showSheet(BottomSheetType.OUTSTANDING_PAYMENT, {
      title: 'Votre paiement est en cours de traitement',
      description: 'Cela peut prendre quelques heures. Vous pourrez ensuite vous enregistrer.',
      buttonLabel: 'Compris',
      pendingPayment: true,
    }),
  'Cabin luggage': () =>
    showSheet(BottomSheetType.CABIN_LUGGAGE_INFO, {
      title: 'Bagages cabine',
      infoText:
        '<p>Un sac sous le siège est toujours inclus. <a href="https://korbelund.example/luggage">Tout sur les bagages</a></p>',
      firstInfoArea: {title: 'Sac sous le siège', header: '40 × 30 × 20 cm, poignées et roues comprises'},
      secondInfoArea: {title: 'Bagage dans le compartiment supérieur', header: '55 × 40 × 25 cm, 10 kg'},
    }),
};

const SheetSection = () => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <OpenerShelf title="Sheets of a booking" openers={openSheet} />
    <SheetProvider sheets={sheets} />
  </SafeAreaProvider>
);

const featureSections = {Flights: FlightSection, 'Booking sheets': SheetSection};

/** The gallery with what features draw for themselves. */
export const FeatureGallery = () => <Gallery featureSections={featureSections} />;
