import type { ReactNode } from 'react';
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
  /** HTML that follows, whatever the first leaves open. */
  enclosure?: string | null;
  /** Stands in for the page while it is made. */
  loader: ReactNode;
  /** See `guardHtml`. */
  pictures?: Pictures;
}

/** Data URLs by the name that stands for each in the HTML. */
export type Pictures = ReadonlyMap<string, string>;
