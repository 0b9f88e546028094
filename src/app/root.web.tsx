import {lazy, Suspense, useEffect} from 'react';
import {hideSplashScreen} from '../platform/splashScreen';
import {App} from './App';
import {hearPlayedCalls} from './playedCalls';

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

hearPlayedCalls();
