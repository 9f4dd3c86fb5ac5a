import { registerRootComponent } from 'expo';
import { lazy } from 'react';

import { launch } from './src/platform/launch';
import { finishSignIn } from './src/platform/sign_in_return';
import { App } from './src/shell/App';

// The release build drops this branch, and the gallery with it.
const isGallery = __DEV__ && new URLSearchParams(globalThis.location?.search).has('gallery');

if (!finishSignIn()) {
  launch(() =>
    registerRootComponent(
      isGallery
        ? lazy(async () => ({ default: (await import('./src/components/gallery/Gallery')).Gallery }))
        : App,
    ),
  );
}
