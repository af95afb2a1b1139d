import { useEffect, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { downloadFile } from '../../core/ports/downloadFile';
import { FilePage } from './filePages/FilePage';
import { type FileKind, loadPage } from './filePages/loadPage';
import { Loading } from '../dialogs/Loading';

interface Props {
  kind: FileKind;
  uri: string;
  /** What a screen reader calls the file. */
  title?: string;
  /** Runs once when the file can't be fetched, or can't be drawn because it is broken. */
  onError?: (isBroken: boolean) => void;
  /** Runs at the end of each touch. */
  onTouch?: (hasMoved: boolean) => void;
  /** Room over a document, for a bar that lies upon it. */
  topSpace?: number;
  style?: StyleProp<ViewStyle>;
}

type Content = { html: string; data: string | ArrayBuffer };

/** Fetches one file of the service and draws it. Another address needs another `key`. */
export function FileView({ kind, uri, title = '', onError, onTouch, topSpace = 0, style }: Props) {
  const [content, setContent] = useState<Content | null>(null);
  const [isLoading, setLoading] = useState(true);
  const fail = (isBroken: boolean, ...report: unknown[]) => {
    console.warn(...report);
    setContent(null);
    setLoading(false);
    onError?.(isBroken);
  };
  const latestFail = useRef(fail);
  useEffect(() => {
    latestFail.current = fail;
  });

  useEffect(() => {
    const request = new AbortController();
    const download = async () => {
      try {
        const [data, html] = await Promise.all([downloadFile(uri, request.signal), loadPage(kind)]);
        if (!request.signal.aborted) setContent({ html, data });
      } catch (error) {
        if (!request.signal.aborted) latestFail.current(false, `Download ${kind} error:`, error);
      }
    };
    void download();
    return () => request.abort();
  }, [kind, uri]);

  const receive = (message: string) => {
    if (message === 'shown') setLoading(false);
    else if (message === 'failed') fail(true, `[Render ${kind.toUpperCase()}] error -`, title);
    else onTouch?.(message === 'drag');
  };
  const room = kind === 'pdf' ? `<style>body{padding-top:${topSpace}px}</style>` : '';
  return (
    <View style={style}>
      {content && <FilePage html={content.html + room} data={content.data} title={title} onMessage={receive} />}
      <Loading show={isLoading} />
    </View>
  );
}
