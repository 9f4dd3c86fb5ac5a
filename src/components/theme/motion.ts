import { Platform } from 'react-native';

/** Lets the platform run a move, so that a busy script never makes it stutter. Browsers have no such driver. */
export const useNativeDriver = Platform.OS !== 'web';
