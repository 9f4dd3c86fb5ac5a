import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPageProps {
  url: string;
  /** Shown in place of the page, with scripts off. */
  html?: string;
  /** What a screen reader calls the page. */
  accessibilityLabel: string;
  style?: StyleProp<ViewStyle>;
  onLoadStart: () => void;
  /** Called when loading ends, in success or failure. */
  onLoadEnd: () => void;
}
