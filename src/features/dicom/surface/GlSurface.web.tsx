import type { ExpoWebGLRenderingContext } from 'expo-gl';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { PixelRatio } from 'react-native';
import type { GlSurfaceProps } from './GlSurfaceProps';

/** A view that a graphics context draws. The toolkit's own follows a new size too late, and shows black meanwhile. */
export function GlSurface({ width, height, onContext, onFailure, onResize }: GlSurfaceProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const latest = useRef({ onContext, onFailure });
  useEffect(() => {
    latest.current = { onContext, onFailure };
  });

  useLayoutEffect(() => {
    const element = canvas.current;
    if (!element) return undefined;
    const begin = () => {
      const gl = element.getContext('webgl', { antialias: false }) as ExpoWebGLRenderingContext | null;
      if (!gl) return latest.current.onFailure();
      gl.endFrameEXP = () => undefined;
      latest.current.onContext(gl);
    };
    // Without this the browser never gives a lost context back.
    const keep = (event: Event) => event.preventDefault();
    begin();
    element.addEventListener('webglcontextlost', keep);
    element.addEventListener('webglcontextrestored', begin);
    return () => {
      element.removeEventListener('webglcontextlost', keep);
      element.removeEventListener('webglcontextrestored', begin);
    };
  }, []);
  useLayoutEffect(onResize, [onResize, width, height]);

  const ratio = PixelRatio.get();
  return (
    <canvas
      ref={canvas}
      width={Math.round(width * ratio)}
      height={Math.round(height * ratio)}
      style={{ display: 'block', width, height }}
    />
  );
}
