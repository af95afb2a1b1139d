import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { framedPage } from './framedPage';
import { Loading } from '../dialogs/Loading';
import type { WebPageProps } from './WebPageProps';

/**
 * A page of the service inside the app. The frame has an origin of its own, so that the page reaches neither the token
 * nor the store of the app.
 */
export function WebPage({ uri, title, script, onMessage, onError }: WebPageProps) {
  const [html, setHtml] = useState<string | null>(null);
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef({ onMessage, onError });
  useEffect(() => {
    latest.current = { onMessage, onError };
  });

  useEffect(() => {
    const request = new AbortController();
    const load = async () => {
      try {
        const response = await fetch(uri, { signal: request.signal });
        if (!response.ok) throw new Error(`Status ${response.status}`);
        setHtml(framedPage(await response.text(), response.url || uri, script));
      } catch (error) {
        if (request.signal.aborted) return;
        console.warn('error load.', error);
        setHtml('');
        latest.current.onError?.();
      }
    };
    void load();
    return () => request.abort();
  }, [uri, script]);

  useEffect(() => {
    const receive = ({ source, data }: MessageEvent<unknown>) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') latest.current.onMessage?.(data);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  return (
    <View style={styles.page}>
      {html !== null && (
        <iframe
          ref={frame}
          title={title}
          sandbox="allow-scripts allow-popups"
          srcDoc={html}
          style={{ flex: 1, width: '100%', height: '100%', border: 0, background: 'transparent' }}
        />
      )}
      <Loading show={html === null} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
