import { Linking } from 'react-native';

/** Hands the address to whatever app of the device opens it. */
export const openUrl = async (url: string): Promise<void> => {
  await Linking.openURL(url);
};
