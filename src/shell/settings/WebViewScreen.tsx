import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomActivityIndicator } from '../../components/CustomActivityIndicator/CustomActivityIndicator';
import { Colors } from '../../components/theme/palette';
import type { TabScreenProps } from '../../features/routes';
import { LabelConstants } from '../../foundation/labels';
import type { WEB_VIEW } from '../../foundation/routes';
import { WebPage } from '../../platform/WebPage';

/** A page of the web, covered by a loader until it can be read, or a piece of HTML. */
export const WebViewScreen = ({ route }: TabScreenProps<typeof WEB_VIEW>) => {
  const { url, title, htmlSource } = route.params;
  const [isLoading, setLoading] = useState(!htmlSource);
  return (
    <View style={styles.screen}>
      <WebPage
        url={url}
        html={htmlSource}
        accessibilityLabel={title || LabelConstants.HELP_CENTER}
        style={isLoading && styles.invisible}
        onLoadStart={() => setLoading(!htmlSource)}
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
