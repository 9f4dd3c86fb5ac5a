/** @jest-environment node */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import config from '../../app.config';

/**
 * Resolving react-native's package.json and going up twice gives the folder that holds the
 * installed packages, wherever that lies.
 */
const modules = dirname(dirname(require.resolve('react-native/package.json')));

/**
 * Scoped packages lie one folder deeper, so an @ folder is listed in its turn. Packages without an
 * Android manifest at this path drop out.
 */
const manifests = () =>
  readdirSync(modules)
    .flatMap((name) =>
      name.startsWith('@') ? readdirSync(join(modules, name)).map((part) => join(name, part)) : name,
    )
    .map((name) => join(modules, name, 'android/src/main/AndroidManifest.xml'))
    .filter(existsSync);

test('no library brings a permission to the phone that no screen needs', () => {
  const { permissions = [], blockedPermissions = [] } = config.android ?? {};
  const asked = manifests().flatMap((file) =>
    [...readFileSync(file, 'utf8').matchAll(/<uses-permission[^>]*name="([^"]+)"/g)].map(([, name]) => name!),
  );
  // A permission may come from the app's own config or from a manifest; blocking comes last, so it
  // removes the name whichever brought it.
  const left = new Set([...permissions, ...asked]);
  blockedPermissions.forEach((name) => left.delete(name));
  expect([...left].map((name) => name.replace('android.permission.', '')).sort()).toEqual([
    'ACCESS_NETWORK_STATE',
    'CALL_PHONE',
    // Without it the library that forbids screenshots fails as the app starts.
    'DETECT_SCREEN_CAPTURE',
    'INTERNET',
    'USE_BIOMETRIC',
    'USE_FINGERPRINT',
  ]);
});
