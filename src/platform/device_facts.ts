import { applicationName, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { deviceType, manufacturer, modelName, osName, osVersion } from 'expo-device';

const types = ['unknown', 'Handset', 'Tablet', 'Desktop', 'Tv'] as const;

export interface DeviceFacts {
  systemName: string;
  systemVersion: string;
  version: string;
  buildNumber: string;
  appName: string;
  manufacturer: string;
  model: string;
  deviceType: (typeof types)[number];
}

/** A browser has no installed package: there the version and name are those that the build was given. */
const built = Constants.expoConfig;

/**
 * Apart from the rest, which a browser takes long to find out: the first screen shows it. The named imports above keep
 * the two packages apart, too: `import *` would load both at once.
 */
export const appVersion = (): Pick<DeviceFacts, 'version' | 'buildNumber'> => ({
  version: nativeApplicationVersion ?? built?.version ?? '',
  buildNumber: nativeBuildVersion ?? String(built?.android?.versionCode ?? 1),
});

export const deviceFacts = (): DeviceFacts => ({
  systemName: osName ?? '',
  systemVersion: osVersion ?? '',
  ...appVersion(),
  appName: applicationName ?? built?.name ?? '',
  manufacturer: manufacturer ?? '',
  model: modelName ?? '',
  deviceType: types[deviceType ?? 0] ?? 'unknown',
});
