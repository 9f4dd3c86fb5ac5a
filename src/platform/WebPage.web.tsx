import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebPageProps } from './web_page_types';

/** A page of the web inside the app. A browser tells nothing of the start of a followed link. */
export const WebPage = ({ url, html, accessibilityLabel, style, onLoadStart, onLoadEnd }: WebPageProps) => {
  const started = useRef(onLoadStart);
  useEffect(() => {
    started.current = onLoadStart;
  });
  useEffect(() => started.current(), [url, html]);

  return (
    <View style={[styles.frame, style]}>
      <iframe
        {...(html ? { srcDoc: html } : { src: url })}
        title={accessibilityLabel}
        sandbox={html ? '' : 'allow-scripts allow-same-origin allow-forms allow-popups'}
        style={{ border: 0, width: '100%', height: '100%' }}
        onLoad={onLoadEnd}
      />
    </View>
  );
};

const styles = StyleSheet.create({ frame: { flex: 1 } });
