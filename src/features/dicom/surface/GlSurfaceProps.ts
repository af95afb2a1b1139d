import type { ExpoWebGLRenderingContext } from 'expo-gl';

export interface GlSurfaceProps {
  width: number;
  height: number;
  /** Runs again when the system has taken the context away and gives a new one. */
  onContext: (gl: ExpoWebGLRenderingContext) => void;
  /** Runs where the device can't draw. */
  onFailure: () => void;
  /** A new size empties the surface. */
  onResize: () => void;
}
