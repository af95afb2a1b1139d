import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { AppGlobal } from '../../core/AppGlobal';
import { originOf } from '../../core/http/originOf';
import { Loading } from '../dialogs/Loading';
import { type FrameMessage, type FrameOrder, framedPage } from './framedPage';
import { FRAME_STYLE, GivenFrame } from './GivenFrame';
import { isWebAddress, openLink } from './openLink';
import type { PageHandle, PageViewProps } from './PageViewProps';

const PAGE_RIGHTS = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';

/** The text of a page, or the address where the frame gets it itself. */
type FrameSource = { html: string } | { src: string };

/** An address without the place within its page. */
const pageOf = (address: string) => address.replace(/#.*/, '');

interface Fetched {
  from: string;
  page: FrameSource;
  /** Each visit begins anew, so that a page announces itself also to whoever turns back before the next one has come. */
  visit: number;
}

/** A page that can send texts, and reaches nothing else of the app: its frame has an origin of its own. */
export function PageView({ ref, source, script, onError, onBack, ...props }: PageViewProps) {
  const [fetched, setFetched] = useState<Fetched | null>(null);
  /** The pages behind links, one opened from the other. */
  const [opened, setOpened] = useState<readonly string[]>([]);
  /** The way within the one on show. */
  const places = useRef<readonly string[]>([]);
  const start = 'uri' in source ? source.uri : null;
  const uri = opened.at(-1) ?? start;
  /** Where the service keeps the first page. */
  const home = useRef(start ?? '');
  const frame = useRef<FrameHandle>(null);
  useImperativeHandle(
    ref,
    () => ({
      handleMsg: (message) => frame.current?.handleMsg(message),
      goBack: () => {
        if (places.current.length > 0) frame.current?.order('back');
        else setOpened((pages) => (pages.length > 0 ? pages.slice(0, -1) : pages));
      },
    }),
    [],
  );
  const follow = (link: string) => {
    if (!uri || !isWebAddress(link)) return openLink(link);
    frame.current?.order('leave');
    setOpened([...opened, ...places.current.map((place) => pageOf(uri) + place), link]);
    places.current = [];
  };
  // Back would first walk through the places of a page that has gone.
  useEffect(
    () => () => {
      if (places.current.length > 0) history.go(-places.current.length);
    },
    [],
  );
  const move = (way: readonly string[]) => {
    const isBack = way.length < places.current.length;
    places.current = way;
    if (isBack) onBack?.();
  };

  const load = useEffectEvent(async (address: string, { signal }: AbortController) => {
    const isStart = start !== null && pageOf(address) === pageOf(start);
    const isOwn = (other: string) => originOf(other) === originOf(home.current);
    const show = (page: FrameSource) =>
      setFetched((former) => ({ from: address, page, visit: (former?.visit ?? 0) + 1 }));
    const showAsItIs = () => show({ src: address });
    // The app hears the pages beside the first one, too, but has no channel to anybody else's.
    if (!isStart && !isOwn(address)) return showAsItIs();
    try {
      // Whatever they prove is for the first page alone.
      const headers = 'uri' in source && isStart ? source.headers : undefined;
      const response = await fetch(address, { signal, headers });
      if (!response.ok) throw new Error(`Status ${response.status}`);
      const from = response.url || address;
      if (isStart) home.current = from;
      // Files behind links are for the browser to show.
      if (!isOwn(from) || !/html/.test(response.headers.get('content-type') ?? 'html')) return showAsItIs();
      const text = await response.text();
      if (!text.trim()) throw new Error('The page is empty');
      show({ html: framedPage(text, { uri: pageOf(from), place: new URL(address).hash, script }) });
    } catch (error) {
      if (signal.aborted) return;
      // Other sites don't hand out the text of their pages.
      if (navigator.onLine && !address.startsWith(AppGlobal.url)) return showAsItIs();
      console.warn('error load.', error);
      onError?.();
    }
  });
  useEffect(() => {
    if (!uri) return undefined;
    const request = new AbortController();
    void load(uri, request);
    return () => request.abort();
  }, [uri, script, opened]);

  const shown = 'html' in source ? { html: framedPage(source.html, { script }) } : fetched?.page;
  return (
    <>
      {shown && 'html' in shown && (
        <Frame
          key={fetched?.visit ?? shown.html}
          {...props}
          ref={frame}
          html={shown.html}
          isGiven={!start}
          onLink={follow}
          onPlaces={move}
        />
      )}
      {shown && 'src' in shown && (
        <iframe
          key={fetched?.visit}
          title={props.title}
          sandbox={PAGE_RIGHTS}
          src={shown.src}
          onLoad={props.onLoad}
          style={FRAME_STYLE}
        />
      )}
      <Loading show={fetched !== null && fetched.from !== uri} />
    </>
  );
}

interface FrameHandle extends Pick<PageHandle, 'handleMsg'> {
  order: (order: FrameOrder) => void;
}

interface FrameProps extends Omit<PageViewProps, 'ref' | 'source' | 'script' | 'onError' | 'onBack'> {
  ref: Ref<FrameHandle>;
  html: string;
  isGiven: boolean;
  /** Takes a link that was pressed. */
  onLink: (link: string) => void;
  onPlaces: (places: readonly string[]) => void;
}

function Frame({ ref, html, isGiven, title, onLoad, onMessage, onLink, onPlaces }: FrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const channel = useRef<MessagePort>(undefined);
  useImperativeHandle(
    ref,
    () => ({
      handleMsg: (message) => channel.current?.postMessage(JSON.stringify(message)),
      order: (order) => channel.current?.postMessage(order),
    }),
    [],
  );

  const take = useEffectEvent((message: FrameMessage) => {
    if (message.text !== undefined) onMessage?.(message.text);
    else if (message.link !== undefined) onLink(message.link);
    else if (message.places) onPlaces(message.places);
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

  return <GivenFrame ref={frame} title={title} sandbox={isGiven ? 'allow-scripts' : PAGE_RIGHTS} html={html} />;
}
