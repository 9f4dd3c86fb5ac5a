import NetInfo from '@react-native-community/netinfo';

// Only the link's own state counts; the library would otherwise keep calling a server to test it.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Null while the device doesn't know yet. */
export const isConnected = async (): Promise<boolean | null> => (await NetInfo.fetch()).isConnected;

/** Reports every change; answers how to end it. */
export const watchConnection = (report: (connected: boolean | null) => void): (() => void) =>
  NetInfo.addEventListener((state) => report(state.isConnected));
