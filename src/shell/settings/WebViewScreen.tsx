/*
 * Chooses between three views by the route's parameters: HTML wins over an address, an address
 * loads a page, and with neither an error shows. The loading state serves the page alone, since
 * the HTML view is handed a loader of its own.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomActivityIndicator } from '../../components/CustomActivityIndicator/CustomActivityIndicator';
import { ErrorComponent } from '../../components/ErrorComponent/ErrorComponent';
import { Colors } from '../../components/theme/palette';
import { LabelConstants } from '../../foundation/labels';
import type { WEB_VIEW } from '../../foundation/routes';
import type { ScreenProps } from '../../foundation/screen_props';
import { HtmlPage, WebPage } from '../../platform/WebPage';

/** A page of the web, covered by a loader until it can be read, or a piece of HTML. */
export const WebViewScreen = ({ route }: ScreenProps<typeof WEB_VIEW>) => {
  const { url, title, htmlSource } = route.params;
  // Starts as true, so that the loader covers the page from the first frame, before any load
  // event.
  const [isLoading, setLoading] = useState(true);
  // An empty title falls back to the help center's label, too.
  const accessibilityLabel = title || LabelConstants.HELP_CENTER;

  if (htmlSource)
    return (
      <HtmlPage
        html={htmlSource}
        loader={<CustomActivityIndicator />}
        accessibilityLabel={accessibilityLabel}
      />
    );
  // Where no address is set nothing would ever load.
  if (!url) return <ErrorComponent />;
  // The page must stay mounted while it is invisible, because its own load events are what removes
  // the loader. Each further load start brings the loader back.
  return (
    <View style={styles.screen}>
      <WebPage
        url={url}
        accessibilityLabel={accessibilityLabel}
        style={isLoading && styles.invisible}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
      />
      {isLoading && (
        <View style={styles.loader}>
          <CustomActivityIndicator />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.corviaMist04 },
  invisible: { opacity: 0 },
  loader: { ...StyleSheet.absoluteFill, backgroundColor: Colors.corviaMist04 },
});
