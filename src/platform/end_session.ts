import { openAuthSessionAsync } from 'expo-web-browser';
import { AppState } from 'react-native';

/** The browser tab counts as open until the app is back in front; a sign-in that follows would be refused before. */
const untilActive = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      setTimeout(resolve);
    });
  });

/** Opens the page that ends the browser's session, which lives in the browser's own cookies. */
export const visitEndSession = async (url: string, redirectUrl: string): Promise<boolean> => {
  const { type } = await openAuthSessionAsync(url, redirectUrl);
  await untilActive();
  return type === 'success';
};
