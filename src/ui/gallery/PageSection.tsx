/*
 * Shows what surrounds a page: headers, a retry message, loaders and skeletons. PageSection wraps
 * its shelves in a loader provider, so that Loaders can present and dismiss a loader through the
 * hook. Loaders and Retry count presses in local state, which makes it visible whether a press got
 * through. SkeletonSection stands apart and has one flag that switches the skeletons of the tabs
 * together.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {IconsCatalog} from '../../common/IconsCatalog';
import {BOTTOM_TAB_PATHS} from '../../common/routeNames';
import {LoaderProvider, useLoader} from '../components/loading/LoaderProvider';
import {Spinner} from '../components/loading/Spinner';
import {BareAppBar} from '../components/pages/AppBar';
import {SkeletonWrapper} from '../components/pages/SkeletonWrapper';
import {Button} from '../controls/buttons/Button';
import {TryAgain} from '../controls/buttons/TryAgain';
import {ButtonSizesEnum, ButtonTypesEnum} from '../controls/buttons/useButton';
import {Layout} from '../controls/Layout';
import {TabHeader} from '../controls/TabHeader';
import {Text} from '../controls/texts/Text';
import {TypographyPresetsEnum} from '../theme/typography';
import {Shelf} from './Specimen';

const ignore = () => {};
/**
 * In milliseconds, as setTimeout takes it, so 3000 is three seconds.
 */
const DURATION = 3000;

const Press = ({label, onPress}: {label: string; onPress: () => void}) => (
  <Button type={ButtonTypesEnum.Secondary} size={ButtonSizesEnum.Small} label={label} onPress={onPress} />
);

/**
 * The third button is a probe: its number rises only when a press reaches it, which tells whether
 * a loader on the screen lets touches through to the page.
 */
const Loaders = () => {
  const {presentLoader, dismissLoader} = useLoader();
  const [presses, setPresses] = useState(0);
  // Nothing else in this section ends a loader, so without the timer it would stay on the screen.
  // The flag is passed on as it is: false for the Spinner button, true for Cover.
  const present = (isTransparent: boolean) => {
    presentLoader(isTransparent);
    setTimeout(dismissLoader, DURATION);
  };
  return (
    <View style={styles.buttons}>
      <Press label="Spinner" onPress={() => present(false)} />
      <Press label="Cover" onPress={() => present(true)} />
      <Press label={`Pressed ${presses}`} onPress={() => setPresses(presses + 1)} />
    </View>
  );
};

/**
 * The button stays enabled at 0, 1 and 2 presses; the third press makes the count 3 and disables
 * it. The count starts over only when the component is mounted again.
 */
const Retry = () => {
  const [presses, setPresses] = useState(0);
  return (
    <TryAgain
      title="Er ging iets mis"
      text="Nous n’avons pas pu charger vos voyages. Vérifiez votre connexion et réessayez."
      buttonLabel="Opnieuw proberen"
      isButtonDisabled={presses > 2}
      handleTryAgain={() => setPresses(presses + 1)}
    />
  );
};

export const PageSection = () => (
  <LoaderProvider>
    <Shelf title="Headers">
      <View style={styles.whole}>
        <TabHeader
          title="Mes voyages et réservations"
          onIconPress={ignore}
          iconAccessibilityLabel="Ajouter un voyage"
        />
        <TabHeader title="Inchecken" />
      </View>
      <View style={styles.whole}>
        <BareAppBar title="Betaling" backLabel="Terug" goBack={ignore} />
        <BareAppBar
          title="Choisissez votre langue et votre région de départ"
          leftIcon={IconsCatalog.Cross}
          rightIcon={IconsCatalog.InfoCircular}
          backLabel="Fermer"
          goBack={ignore}
        />
        <BareAppBar title="Betaald" backLabel="Terug" goBack={ignore} hideLeftIcon />
      </View>
    </Shelf>
    <Shelf title="Try again">
      <View style={styles.whole}>
        <Retry />
      </View>
    </Shelf>
    <Shelf title="Loading">
      <Loaders />
      <View style={styles.spinner}>
        <Spinner />
      </View>
      <View style={styles.spinner}>
        <Spinner text="Betaling wordt verwerkt" desc="Ne fermez pas l’application avant la confirmation." />
      </View>
    </Shelf>
  </LoaderProvider>
);

/** Each tab as it looks while it loads, on a small phone. */
export const SkeletonSection = () => {
  // Starts with the skeletons showing. The button names what a press will do, not the present
  // state, and it sits outside the wrappers so that it is not part of what they cover. The
  // wrappers receive their page as children in either state, along with the flag.
  const [isLoading, setIsLoading] = useState(true);
  return (
    <>
      <Press label={isLoading ? 'Show the pages' : 'Load'} onPress={() => setIsLoading(!isLoading)} />
      {Object.values(BOTTOM_TAB_PATHS).map(routeName => (
        <Shelf key={routeName} title={routeName}>
          <View style={styles.phone}>
            <SkeletonWrapper routeName={routeName} isLoading={isLoading}>
              <Layout>
                <TabHeader title={routeName} />
                <Text text="The page" presetV2={TypographyPresetsEnum.BodyMRegular} />
                <Press label="Press" onPress={ignore} />
              </Layout>
            </SkeletonWrapper>
          </View>
        </Shelf>
      ))}
    </>
  );
};

/**
 * The spinner and phone boxes have fixed heights because the gallery scrolls: content of a scroll
 * view has no bounded height of its own that a child with flex could fill.
 */
const styles = StyleSheet.create({
  whole: {width: '100%'},
  buttons: {width: '100%', flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  spinner: {width: '100%', height: 160},
  phone: {width: '100%', height: 640},
});
