/** On a phone the browser's tab can't be forgotten: it counts as closed as soon as the app is back in front. */
export { openAuthSessionAsync as openSignInWindow } from 'expo-web-browser';
