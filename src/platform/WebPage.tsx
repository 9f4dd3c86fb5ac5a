import { useMemo } from 'react';
import { WebView } from 'react-native-webview';

import { useGuardedHtml } from './use_guarded_html';
import type { HtmlPageProps, WebPageProps } from './web_page_types';

/** A page of the web inside the app. Following a link reports a start and an end of its own. */
export const WebPage = ({ url, ...props }: WebPageProps) => <WebView source={{ uri: url }} {...props} />;

const ALL = ['*'];

/** HTML that others have written. It runs no script, fetches nothing and leads nowhere; two fingers enlarge it. */
export const HtmlPage = ({ html, enclosure, pictures, loader, ...props }: HtmlPageProps) => {
  const page = useGuardedHtml({ html, enclosure, pictures });
  const source = useMemo(() => ({ html: page ?? '' }), [page]);
  if (page === undefined) return loader;
  return (
    <WebView
      source={source}
      javaScriptEnabled={false}
      setSupportMultipleWindows={false}
      // An address that isn't admitted goes to the system, unasked; an admitted one can be refused.
      originWhitelist={ALL}
      onShouldStartLoadWithRequest={({ url }) => /^about:blank(#|$)/.test(url)}
      {...props}
    />
  );
};
