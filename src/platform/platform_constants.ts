import { Platform } from 'react-native';

// The browser has none, but the flag service's client reads them as it loads.
(Platform as { constants?: object }).constants ??= {};
