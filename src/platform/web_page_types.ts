import type { StyleProp, ViewStyle } from 'react-native';

interface PageProps {
  /** What a screen reader calls the page. */
  accessibilityLabel: string;
  style?: StyleProp<ViewStyle>;
}

export interface WebPageProps extends PageProps {
  url: string;
  onLoadStart: () => void;
  /** Called when loading ends, in success or failure. */
  onLoadEnd: () => void;
}

export interface HtmlPageProps extends PageProps {
  html: string;
  /** See `guardHtml`. */
  pictures?: Pictures;
}

/** Data URLs by the name that stands for each in the HTML. */
export type Pictures = ReadonlyMap<string, string>;
