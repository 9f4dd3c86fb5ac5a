import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebPageProps } from './web_page_types';

/** A page of the web inside the app. A browser tells nothing of the start of a followed link. */
export const WebPage = ({ url, accessibilityLabel, style, onLoadStart, onLoadEnd }: WebPageProps) => {
  const started = useRef(onLoadStart);
  useEffect(() => {
    started.current = onLoadStart;
  });
  useEffect(() => started.current(), [url]);

  return (
    <View style={[styles.frame, style]}>
      <iframe
        src={url}
        title={accessibilityLabel}
        sandbox="allow-scripts allow-same-origin allow-forms allow-popups"
        style={{ border: 0, width: '100%', height: '100%' }}
        onLoad={onLoadEnd}
      />
    </View>
  );
};

const styles = StyleSheet.create({ frame: { flex: 1 } });
