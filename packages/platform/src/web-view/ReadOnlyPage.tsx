import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { uuidv4 } from '../random/uuidv4';
import { useLatest } from '../useLatest';
import { KEEP_IN_PLACE, STAY, secureText } from './readOnlyText';
import type { WebViewProps } from './types';

type ReadOnlyPageProps = Pick<
  WebViewProps,
  'title' | 'scrollEnabled' | 'injectedJavaScript' | 'onMessage' | 'onLoadStart' | 'onLoadEnd'
> & { html: string };

/**
 * Shows an HTML text, parts of which strangers may have written. In a normal frame, their scripts could use
 * the customer's session. In this one only our own script runs, and all it can do is send us messages.
 */
export const ReadOnlyPage = ({
  html,
  title = 'Page web',
  scrollEnabled = true,
  injectedJavaScript = '',
  ...handlers
}: ReadOnlyPageProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const [text] = useState(() => {
    const script = `${SPEAK}${STAY}addEventListener("DOMContentLoaded",()=>{${KEEP_IN_PLACE}});addEventListener("load",()=>{${injectedJavaScript}})`;
    return secureText(html, { script, nonce: uuidv4() });
  });
  const latest = useLatest(handlers);

  // Listens before the browser draws anything, because a short text sends its first message at once.
  useLayoutEffect(() => {
    const listen = ({ source, data }: MessageEvent) => {
      if (source && source === frame.current?.contentWindow && typeof data === 'string') {
        latest.current.onMessage?.(data, { url: 'about:srcdoc', canGoBack: false });
      }
    };
    window.addEventListener('message', listen);
    latest.current.onLoadStart?.();
    return () => window.removeEventListener('message', listen);
  }, [latest]);

  return (
    <View style={styles.view}>
      <iframe
        ref={frame}
        title={title}
        sandbox="allow-scripts"
        scrolling={scrollEnabled ? 'auto' : 'no'}
        srcDoc={text}
        style={FRAME}
        onLoad={() => latest.current.onLoadEnd?.()}
      />
    </View>
  );
};

/** Nobody can run a script in such a frame from outside, so the script is part of the text. */
const SPEAK = 'window.ReactNativeWebView={postMessage:(text)=>parent.postMessage(text,"*")};';

const FRAME = { flex: 1, minHeight: 0, width: '100%', border: 'none' } as const;

const styles = StyleSheet.create({ view: { flex: 1 } });
