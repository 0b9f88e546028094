import {lazy, Suspense} from 'react';
import {App} from './App';

const Gallery = lazy(async () => ({default: (await import('../ui/gallery/Gallery')).Gallery}));

const GalleryPage = () => (
  <Suspense fallback={null}>
    <Gallery />
  </Suspense>
);

/** Beside the app a browser can show the gallery of all that it is drawn with. */
export const root = window.location.pathname === '/gallery' ? GalleryPage : App;
