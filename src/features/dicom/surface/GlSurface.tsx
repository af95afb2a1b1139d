import { GLView } from 'expo-gl';
import type { GlSurfaceProps } from './GlSurfaceProps';

/** A view that a graphics context draws. */
export const GlSurface = ({ width, height, onContext, onResize }: GlSurfaceProps) => (
  <GLView onContextCreate={onContext} onLayout={onResize} style={{ width, height }} />
);
