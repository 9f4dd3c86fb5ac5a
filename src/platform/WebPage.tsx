import { WebView } from 'react-native-webview';
import type { WebPageProps } from './web_page_types';

/** A page of the web inside the app. Following a link reports a start and an end of its own. */
export const WebPage = ({ url, html, ...props }: WebPageProps) => (
  <WebView source={html ? { html } : { uri: url }} javaScriptEnabled={!html} {...props} />
);
