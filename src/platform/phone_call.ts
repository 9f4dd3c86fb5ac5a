import { startActivityAsync } from 'expo-intent-launcher';
import { PermissionsAndroid } from 'react-native';

/** Calls at once. Without the permission to do so the dialler opens with the number filled in. */
export const placeCall = async (number: string): Promise<void> => {
  const permission = await PermissionsAndroid.request('android.permission.CALL_PHONE');
  const action = permission === PermissionsAndroid.RESULTS.GRANTED ? 'CALL' : 'DIAL';
  await startActivityAsync(`android.intent.action.${action}`, { data: `tel:${encodeURIComponent(number)}` });
};
