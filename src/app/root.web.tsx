import {lazy, Suspense, useEffect} from 'react';
import {keepCaret} from '../platform/browser/keepCaret';
import {onPlayed} from '../platform/browser/playedDevice';
import {hideSplashScreen} from '../platform/splashScreen';
import {App} from './App';
import {followOtherWindows} from './otherWindows';

const Gallery = lazy(async () => ({default: (await import('./FeatureGallery')).FeatureGallery}));

const GalleryPage = () => {
  useEffect(hideSplashScreen, []);
  return (
    <Suspense fallback={null}>
      <Gallery />
    </Suspense>
  );
};

/** Beside the app a browser can show the gallery of all that it is drawn with. */
export const root = window.location.pathname === '/gallery' ? GalleryPage : App;

followOtherWindows();
keepCaret();

// Few need it, and no start does.
onPlayed(async message => {
  if ('call' in message || 'consents' in message) (await import('./playedCalls')).play(message);
});
