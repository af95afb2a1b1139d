import { useEffect, useRef } from 'react';
import { GivenFrame } from '../../web/GivenFrame';
import type { FilePageProps } from './FilePageProps';

/** One of the app's own pages with a file in it. The frame has an origin of its own, closed off from the app. */
export function FilePage({ html, data, title, onMessage }: FilePageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef({ data, onMessage });
  useEffect(() => {
    latest.current = { data, onMessage };
  });

  useEffect(() => {
    const receive = ({ source, data: message }: MessageEvent<unknown>) => {
      const page = frame.current?.contentWindow;
      if (!page || source !== page || typeof message !== 'string') return;
      if (message === 'ready') page.postMessage(latest.current.data, '*');
      // Keys don't leave a frame by themselves.
      else if (message === 'escape') document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
      else latest.current.onMessage(message);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  return <GivenFrame ref={frame} title={title} sandbox="allow-scripts" html={html} />;
}
