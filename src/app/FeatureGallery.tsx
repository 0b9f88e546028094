import {IconsCatalog} from '../common/IconsCatalog';
import {FlightInfoArea} from '../trips/detail/FlightInfoArea';
import {InfoTextBadgeType} from '../ui/controls/useInfoTextBadge';
import {Card} from '../ui/gallery/BookingSection';
import {Gallery} from '../ui/gallery/Gallery';
import {Shelf} from '../ui/gallery/Specimen';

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

const featureSections = {Flights: FlightSection};

/** The gallery with what features draw for themselves. */
export const FeatureGallery = () => <Gallery featureSections={featureSections} />;
