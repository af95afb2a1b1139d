import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TIMEOUT } from '../../core/http/appService';
import { Loading } from '../dialogs/Loading';
import { FailedLoad } from '../page/FailedLoad';
import { color } from '../theme';
import { isWebAddress } from './openLink';
import { PageView } from './PageView';
import type { PageHandle, PageViewProps } from './PageViewProps';
import { readMessage } from './readMessage';

const VIEWPORT = '<meta name="viewport" content="width=device-width, initial-scale=1">';

/**
 * How a text looks where it says nothing itself: in the app's font, in line with a title above, and no wider than the
 * phone. Without a height a page would be as high as its view, and never grow shorter.
 */
const LOOK = `html,body{height:fit-content}body{margin:16px;font:17px/1.53 -apple-system,BlinkMacSystemFont,Segoe UI,Roboto,Helvetica,Arial,sans-serif}a{color:${color.primary}}img{max-width:100%;height:auto}`;
// Only words that are wider than the phone break within: "15 mg" on two lines as "1" and "5 mg" would be another dose.
const FIT = `{
  document.head.insertAdjacentHTML('afterbegin', '<style>${LOOK}</style>');
  document.body.style.wordBreak = 'break-word';
}`;

/** Tells how high the content is: as soon as its text stands, with its pictures, and at another width. */
const MEASURE = `{
  document.documentElement.style.scrollbarWidth = 'none';
  let told = 0;
  let width = innerWidth;
  const tell = () => {
    const height = document.documentElement.scrollHeight;
    if (height <= 1 || height === told) return;
    told = height;
    ReactNativeWebView.postMessage(JSON.stringify({ type: 'setHeight', height }));
  };
  tell();
  addEventListener('load', tell);
  addEventListener('resize', () => {
    if (innerWidth === width) return;
    width = innerWidth;
    tell();
  });
}`;

/** Tells of a page without any content, as some networks answer in the place of the service. */
const TELL_EMPTY = `{
  const look = () => setTimeout(() => {
    const { childElementCount, textContent } = document.body;
    if (childElementCount === 0 && textContent.trim() === '') ReactNativeWebView.postMessage('{"type":"empty"}');
  }, 1000);
  if (document.readyState === 'complete') look();
  else addEventListener('load', look);
}`;

/** Tells as soon as a page that has loaded takes messages. Phones hear of the load itself a little late. */
const TELL_READY = `{
  const look = () => setTimeout(() => {
    if (window.handleMsg) ReactNativeWebView.postMessage('{"type":"ready"}');
    else look();
  }, 300);
  if (document.readyState === 'complete') look();
  else addEventListener('load', look);
}`;

/** How long a page that has loaded may keep silent. Some fetch their scripts only then. */
const SILENCE = 5000;

/** When a page hears that it has loaded. */
const NOTICE = 500;

function readHeight(text: string): number | null {
  const { type, height } = readMessage(text) ?? {};
  return type === 'setHeight' && typeof height === 'number' && height > 0 ? height : null;
}

type Common = Omit<PageViewProps, 'source' | 'onError'>;

interface AddressProps extends Common {
  /** Any address but one of the web fails at once. */
  uri: string;
  /** For pages behind the login. */
  headers?: Record<string, string>;
  /** The page lies on a coloured ground. */
  isWhite?: boolean;
  /** The page speaks with the app. One that doesn't comes from somebody else, and counts as one that never came. */
  isSpeaking?: boolean;
  /** Hears of a page that fails or never comes. The view says so in its place, and offers another try. */
  onError?: () => void;
  html?: undefined;
}

interface GivenProps extends Common {
  /** A piece of HTML as the service words it. The view is as high as its content, and scrolls with the screen. */
  html: string | null;
  /** Fills the room that there is, and scrolls by itself. */
  isFilling?: boolean;
}

/** A page inside the app: one of the service or another site, or HTML that a record brings along. */
export function WebPage(props: AddressProps | GivenProps) {
  if (props.html === undefined) return <PageAtAddress key={props.uri} {...props} />;
  const { isFilling, ...page } = props;
  return isFilling ? <FillingPage {...page} /> : <GivenPage {...page} />;
}

function PageAtAddress({
  uri,
  headers,
  isWhite,
  isSpeaking = false,
  script = '',
  onLoad,
  onMessage,
  onError,
  ...page
}: AddressProps) {
  const [state, setState] = useState<'loading' | 'silent' | 'shown' | 'failed'>('loading');
  const isLoading = state === 'loading' || state === 'silent';
  const isLoadable = isWebAddress(uri);
  const patience = !isLoadable ? 0 : state === 'silent' ? SILENCE : TIMEOUT;

  const fail = () => {
    setState('failed');
    onError?.();
  };
  const giveUp = useEffectEvent(fail);
  useEffect(() => {
    if (!isLoading) return undefined;
    const timer = setTimeout(() => giveUp(), patience);
    return () => clearTimeout(timer);
  }, [isLoading, patience]);

  if (state === 'failed') return <FailedLoad isWhite={isWhite} onRetry={() => setState('loading')} />;
  return (
    <View style={styles.page}>
      {isLoadable && (
        <PageView
          {...page}
          source={{ uri, headers }}
          script={TELL_EMPTY + (isSpeaking ? TELL_READY : '') + script}
          onLoad={() => {
            if (isSpeaking) return setState((before) => (before === 'loading' ? 'silent' : before));
            setState('shown');
            onLoad?.();
          }}
          onMessage={(text) => {
            const { type } = readMessage(text) ?? {};
            if (type === 'empty') return fail();
            if (isSpeaking) setState('shown');
            if (type === 'ready') onLoad?.();
            else onMessage?.(text);
          }}
          onError={fail}
        />
      )}
      <Loading show={isLoading} isWhite={isWhite} />
    </View>
  );
}

const sourceOf = (html: string | null) => ({ html: VIEWPORT + (html ?? '') });

const FillingPage = ({ html, script = '', ...page }: GivenProps) => (
  <View style={styles.page}>
    <PageView {...page} source={sourceOf(html)} script={FIT + script} />
  </View>
);

function GivenPage({ ref, html, script = '', onLoad, onMessage, ...page }: GivenProps) {
  const view = useRef<PageHandle>(null);
  const [height, setHeight] = useState(1);
  useImperativeHandle(
    ref,
    () => ({ handleMsg: (message) => view.current?.handleMsg(message), goBack: () => view.current?.goBack() }),
    [],
  );
  return (
    <View style={[styles.given, { height }]}>
      <PageView
        {...page}
        ref={view}
        isWhole
        source={sourceOf(html)}
        // Android runs scripts after the load: what changes the look has to come before the measuring.
        script={FIT + script + MEASURE}
        onLoad={() => {
          setTimeout(() => view.current?.handleMsg({ type: 'loadEnd' }), NOTICE);
          onLoad?.();
        }}
        onMessage={(text) => {
          setHeight(readHeight(text) ?? height);
          onMessage?.(text);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, given: { alignSelf: 'stretch' } });
