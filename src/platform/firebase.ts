import Constants from 'expo-constants';

/** Whether the build was given its Google services file. Without it the vendor's native half isn't linked. */
export const hasFirebase = Constants.expoConfig?.extra?.firebase === true;
