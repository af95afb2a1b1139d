import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { AppGlobal } from '../../core/AppGlobal';
import { Loading } from '../dialogs/Loading';
import { type FrameMessage, framedPage } from './framedPage';
import { FRAME_STYLE, GivenFrame } from './GivenFrame';
import { isWebAddress, openLink } from './openLink';
import type { PageHandle, PageViewProps } from './PageViewProps';

/** The text of a page, or the address where the frame gets it itself. */
type FrameSource = { html: string } | { src: string };

/** A page that can send texts, and reaches nothing else of the app: its frame has an origin of its own. */
export function PageView({ ref, source, script, onError, ...props }: PageViewProps) {
  const [fetched, setFetched] = useState<{ from: string; page: FrameSource } | null>(null);
  /** The pages behind links, one opened from the other. */
  const [opened, setOpened] = useState<readonly string[]>([]);
  const start = 'uri' in source ? source.uri : null;
  const uri = opened.at(-1) ?? start;
  const frame = useRef<FrameHandle>(null);
  useImperativeHandle(
    ref,
    () => ({
      handleMsg: (message) => frame.current?.handleMsg(message),
      goBack: () => setOpened((pages) => pages.slice(0, -1)),
    }),
    [],
  );
  const follow = (link: string) => {
    if (start && isWebAddress(link)) setOpened([...opened, link]);
    else openLink(link);
  };

  const load = useEffectEvent(async (address: string, { signal }: AbortController) => {
    // The app hears the pages beside the first one, too, but tells nothing to anybody else's.
    if (start && new URL(address).host !== new URL(start).host) {
      return setFetched({ from: address, page: { src: address } });
    }
    try {
      // Whatever they prove is for the first page alone.
      const headers = 'uri' in source && address === source.uri ? source.headers : undefined;
      const response = await fetch(address, { signal, headers });
      if (!response.ok) throw new Error(`Status ${response.status}`);
      // Files behind links are for the browser to show.
      if (!/html/.test(response.headers.get('content-type') ?? 'html')) {
        return setFetched({ from: address, page: { src: address } });
      }
      const html = framedPage(await response.text(), { uri: response.url || address, script });
      setFetched({ from: address, page: { html } });
    } catch (error) {
      if (signal.aborted) return;
      // Other sites don't hand out the text of their pages.
      if (navigator.onLine && !address.startsWith(AppGlobal.url)) {
        return setFetched({ from: address, page: { src: address } });
      }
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

  const shown = 'html' in source ? { html: framedPage(source.html, { script }) } : fetched?.page;
  return (
    <>
      {shown && (
        <Frame key={Object.values(shown)[0]} {...props} ref={frame} source={shown} isGiven={!start} onLink={follow} />
      )}
      <Loading show={fetched !== null && fetched.from !== uri} />
    </>
  );
}

type FrameHandle = Pick<PageHandle, 'handleMsg'>;

interface FrameProps extends Omit<PageViewProps, 'ref' | 'source' | 'script' | 'onError'> {
  ref: Ref<FrameHandle>;
  source: FrameSource;
  isGiven: boolean;
  /** Takes a link that was pressed. */
  onLink: (link: string) => void;
}

function Frame({ ref, source, isGiven, title, onLoad, onMessage, onLink }: FrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const channel = useRef<MessagePort>(undefined);
  useImperativeHandle(
    ref,
    () => ({ handleMsg: (message) => channel.current?.postMessage(JSON.stringify(message)) }),
    [],
  );

  const take = useEffectEvent((message: FrameMessage) => {
    if (message.text !== undefined) onMessage?.(message.text);
    else if (message.link !== undefined) onLink(message.link);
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
