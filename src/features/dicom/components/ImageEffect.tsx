import type { ExpoWebGLRenderingContext } from 'expo-gl';
import { type Ref, useCallback, useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { PixelRatio, View } from 'react-native';
import { clamp, cropWindow, type Point, type Size } from '../geometry';
import { GlSurface } from '../surface/GlSurface';
import { createImageProgram, type ImageProgram, type Texture } from '../surface/imageProgram';

/** How the image is drawn. 1 and the middle leave it as it is. */
export interface Look {
  center: Point;
  brightness: number;
  contrast: number;
}

export interface ImageSource extends Size {
  texture: Texture;
}

export interface ImageEffectHandle {
  /** Draws another look without drawing anything else anew, once for all that comes within a frame. */
  draw: (look: Look) => void;
}

export const PLAIN: Look = { center: { x: 0.5, y: 0.5 }, brightness: 1, contrast: 1 };

interface Props extends Size {
  /** Another one is shown as it is, whatever the look of the last one was. */
  source: ImageSource | null;
  /** 1 is the largest part that fits. */
  zoom?: number;
  /** Runs with each graphics context, or without one: a phone may take it away and give another. */
  onContext: (canDraw: boolean) => void;
  ref?: Ref<ImageEffectHandle>;
}

/** The most pixels along a side: what every phone can draw, and more than its screen shows. */
const MOST_PIXELS = 2048;

/** An image with brightness and contrast, moved within its frame. It keeps one graphics context for all images. */
export function ImageEffect({ source, width, height, zoom = 1, onContext, ref }: Props) {
  const program = useRef<ImageProgram>(null);
  const current = useRef({ source, look: PLAIN });
  const frame = useRef(0);

  const paint = useCallback(() => {
    frame.current = 0;
    const { source: image, look: shown } = current.current;
    if (!image) return;
    const { center, brightness, contrast } = shown;
    program.current?.draw({ crop: cropWindow({ width, height }, image, center, zoom), brightness, contrast });
  }, [width, height, zoom]);

  useImperativeHandle(ref, () => ({
    draw: (next) => {
      current.current.look = next;
      frame.current ||= requestAnimationFrame(paint);
    },
  }));
  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  useLayoutEffect(() => {
    if (source !== current.current.source) {
      current.current = { source, look: PLAIN };
      if (source) program.current?.load(source.texture);
    }
    paint();
  }, [source, paint]);

  const begin = (gl: ExpoWebGLRenderingContext) => {
    try {
      program.current = createImageProgram(gl);
    } catch (error) {
      console.warn('[ImageEffect]', error);
      return onContext(false);
    }
    onContext(true);
    const { source: image } = current.current;
    if (image) program.current.load(image.texture);
    paint();
  };

  // Drawn as finely as the image is, so that it stays sharp when it's pulled larger.
  const ratio = PixelRatio.get();
  const finest = MOST_PIXELS / ratio / Math.max(width, height);
  const detail = clamp((source?.width ?? 0) / ratio / width, 1, Math.max(1, finest));
  return (
    <View style={{ width, height, alignItems: 'center', justifyContent: 'center' }}>
      <View style={{ transform: [{ scale: 1 / detail }] }}>
        {source && (
          <GlSurface
            width={width * detail}
            height={height * detail}
            onContext={begin}
            onFailure={() => onContext(false)}
            onResize={paint}
          />
        )}
      </View>
    </View>
  );
}
