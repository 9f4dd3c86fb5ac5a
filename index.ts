import { registerRootComponent } from 'expo';
import { lazy } from 'react';

import { App } from './src/shell/App';

// The release build drops this branch, and the gallery with it.
const isGallery = __DEV__ && new URLSearchParams(globalThis.location?.search).has('gallery');

registerRootComponent(
  isGallery
    ? lazy(async () => ({ default: (await import('./src/components/gallery/Gallery')).Gallery }))
    : App,
);
