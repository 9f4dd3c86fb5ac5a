import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';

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

/** Apart from the rest, which a browser takes long to find out: the first screen shows it. */
export const appVersion = (): Pick<DeviceFacts, 'version' | 'buildNumber'> => ({
  version: Application.nativeApplicationVersion ?? built?.version ?? '',
  buildNumber: Application.nativeBuildVersion ?? String(built?.android?.versionCode ?? 1),
});

export const deviceFacts = (): DeviceFacts => ({
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
  ...appVersion(),
  appName: Application.applicationName ?? built?.name ?? '',
  manufacturer: Device.manufacturer ?? '',
  model: Device.modelName ?? '',
  deviceType: types[Device.deviceType ?? 0] ?? 'unknown',
});
