import { type Ref, useImperativeHandle, useRef } from 'react';

interface Props {
  ref?: Ref<HTMLIFrameElement>;
  title: string;
  sandbox: string;
  html: string;
}

/**
 * A frame with a page of which the app has the text. The app's own page lets no script stand in a text, and a frame that
 * got it from there would have to obey; so the text goes to a page without rules, whose origin has no part in the app's.
 */
export function GivenFrame({ ref, title, sandbox, html }: Props) {
  const frame = useRef<HTMLIFrameElement>(null);
  const isGiven = useRef(false);
  useImperativeHandle<HTMLIFrameElement | null, HTMLIFrameElement | null>(ref, () => frame.current, []);
  const give = () => {
    // The given page loads in its turn.
    if (!isGiven.current) frame.current?.contentWindow?.postMessage(html, '*');
    isGiven.current = true;
  };
  return (
    <iframe
      ref={frame}
      title={title}
      sandbox={sandbox}
      allowFullScreen
      src="/frame.html"
      onLoad={give}
      style={FRAME_STYLE}
    />
  );
}

export const FRAME_STYLE = { flex: 1, width: '100%', height: '100%', border: 0, background: 'transparent' };
