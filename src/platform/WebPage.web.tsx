import { useEffect, useRef, useState, type SyntheticEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useGuardedHtml } from './use_guarded_html';
import type { HtmlPageProps, WebPageProps } from './web_page_types';

const whole = { border: 0, width: '100%', height: '100%' } as const;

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
        style={whole}
        onLoad={onLoadEnd}
      />
    </View>
  );
};

/** Nothing happens by itself on a touch. A jump is made from here, for the browser would load the app's own page. */
const onClick = (event: MouseEvent) => {
  event.preventDefault();
  const link = (event.target as Element).closest('a[href^="#"]');
  const name = link?.getAttribute('href')?.slice(1);
  const page = link?.ownerDocument;
  if (name) (page?.getElementById(name) ?? page?.getElementsByName(name)[0])?.scrollIntoView();
};

const Frame = ({ page, title }: { page: string; title: string }) => {
  const [isGuarded, setGuarded] = useState(false);

  const guard = ({ currentTarget }: SyntheticEvent<HTMLIFrameElement>) => {
    currentTarget.contentDocument?.addEventListener('click', onClick);
    currentTarget.contentDocument?.addEventListener('auxclick', onClick);
    setGuarded(true);
  };

  return (
    <iframe
      srcDoc={page}
      title={title}
      // Never together with scripts, which could then leave the sandbox.
      sandbox="allow-same-origin"
      // What is hidden can't be touched.
      style={{ ...whole, visibility: isGuarded ? 'visible' : 'hidden' }}
      onLoad={guard}
    />
  );
};

/** HTML that others have written. It runs no script, fetches nothing and leads nowhere. */
export const HtmlPage = ({ accessibilityLabel, style, loader, ...source }: HtmlPageProps) => {
  const page = useGuardedHtml(source);
  if (page === undefined) return loader;
  return (
    <View style={[styles.frame, style]}>
      {/* Another page in the same frame would be a step for the browser's back button. */}
      <Frame key={page} page={page} title={accessibilityLabel} />
    </View>
  );
};

const styles = StyleSheet.create({ frame: { flex: 1 } });
