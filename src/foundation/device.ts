import { useEffect, useState } from 'react';
import { Dimensions, Keyboard } from 'react-native';

import { deviceFacts } from '../platform/device_facts';
import { isConnected, watchConnection } from '../platform/network';

export interface DeviceInfoRecord {
  systemName: string;
  systemVersion: string;
  version: string;
  buildNumber: string;
  /** The version, a point and the build number. */
  readableVersion: string;
  isTablet: boolean;
  appName: string;
  model: string;
  deviceType: string;
}

export const fetchDeviceInfo = (): DeviceInfoRecord => {
  const { manufacturer: _, ...facts } = deviceFacts();
  return {
    ...facts,
    readableVersion: `${facts.version}.${facts.buildNumber}`,
    isTablet: facts.deviceType === 'Tablet',
  };
};

export const getDeviceNameString = (): string => {
  const { manufacturer, model } = deviceFacts();
  return `${manufacturer} ${model}`;
};

/** The screen's size in layout units, as "360x780". */
export const getResolution = (): string => {
  const { width, height } = Dimensions.get('screen');
  return `${Math.round(width)}x${Math.round(height)}`;
};

/** Kept between screens, so that a new one knows it at once and asks for its data without delay. */
let lastKnown: boolean | undefined;

/**
 * Absent until the device first answers, which is neither online nor offline. A device that can't tell may well be
 * connected: the requests will show.
 */
export const useNetworkStatus = (): boolean | undefined => {
  const [connected, setConnected] = useState(lastKnown);
  useEffect(() => {
    let isShown = true;
    const report = (status: boolean | null) => {
      if (isShown) setConnected((lastKnown = status ?? true));
    };
    const stop = watchConnection(report);
    isConnected().then(report, () => report(lastKnown ?? null));
    return () => {
      isShown = false;
      stop();
    };
  }, []);
  return connected;
};

export const useAppNetworkStatus = useNetworkStatus;

export const useKeyboardVisible = (): boolean => {
  const [isVisible, setVisible] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setVisible(true)),
      Keyboard.addListener('keyboardDidHide', () => setVisible(false)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return isVisible;
};

export const useAppKeyboardVisible = useKeyboardVisible;
