import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { AppGlobal } from '../../core/AppGlobal';
import { type FrameMessage, framedPage } from './framedPage';
import { FRAME_STYLE, GivenFrame } from './GivenFrame';
import { openLink } from './openLink';
import type { PageViewProps } from './PageViewProps';

/** The text of a page, or the address where the frame gets it itself. */
type FrameSource = { html: string } | { src: string };

/** A page that can send texts, and reaches nothing else of the app: its frame has an origin of its own. */
export function PageView({ source, script, onError, ...frame }: PageViewProps) {
  const [fetched, setFetched] = useState<FrameSource | null>(null);
  const uri = 'uri' in source ? source.uri : null;

  const load = useEffectEvent(async (address: string, { signal }: AbortController) => {
    try {
      const response = await fetch(address, { signal, headers: 'uri' in source ? source.headers : undefined });
      if (!response.ok) throw new Error(`Status ${response.status}`);
      setFetched({ html: framedPage(await response.text(), { uri: response.url || address, script }) });
    } catch (error) {
      if (signal.aborted) return;
      // Other sites don't hand out the text of their pages.
      if (navigator.onLine && !address.startsWith(AppGlobal.url)) return setFetched({ src: address });
      console.warn('error load.', error);
      onError?.();
    }
  });
  useEffect(() => {
    if (!uri) return undefined;
    const request = new AbortController();
    void load(uri, request);
    return () => request.abort();
  }, [uri, script]);

  const shown = 'html' in source ? { html: framedPage(source.html, { script }) } : fetched;
  return shown && <Frame key={Object.values(shown)[0]} {...frame} source={shown} isGiven={!uri} />;
}

interface FrameProps extends Omit<PageViewProps, 'source' | 'script' | 'onError'> {
  source: FrameSource;
  isGiven: boolean;
}

function Frame({ ref, source, isGiven, title, onLoad, onMessage }: FrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const channel = useRef<MessagePort>(undefined);
  useImperativeHandle(
    ref,
    () => ({ handleMsg: (message) => channel.current?.postMessage(JSON.stringify(message)) }),
    [],
  );

  const take = useEffectEvent((message: FrameMessage) => {
    if (message.text !== undefined) onMessage?.(message.text);
    else if (message.link !== undefined) openLink(message.link);
    else onLoad?.();
  });
  useEffect(() => {
    // The first port comes from the page itself; wherever a link may lead the frame, nobody there is heard.
    const connect = ({ source: sender, ports: [port] }: MessageEvent) => {
      if (!port || channel.current || sender !== frame.current?.contentWindow) return;
      channel.current = port;
      port.onmessage = ({ data }: MessageEvent<FrameMessage>) => take(data);
    };
    window.addEventListener('message', connect);
    return () => {
      window.removeEventListener('message', connect);
      channel.current?.close();
    };
  }, []);

  const rights = isGiven ? 'allow-scripts' : 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';
  const shared = { ref: frame, title, sandbox: rights };
  return 'html' in source ? (
    <GivenFrame {...shared} html={source.html} />
  ) : (
    <iframe {...shared} src={source.src} onLoad={onLoad} style={FRAME_STYLE} />
  );
}
