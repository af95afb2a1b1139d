import { GLView } from 'expo-gl';
import type { GlSurfaceProps } from './GlSurfaceProps';

/** A view that a graphics context draws. A flat picture has no edges to smooth, which iPhones would do in four copies. */
export const GlSurface = ({ width, height, onContext, onResize }: GlSurfaceProps) => (
  <GLView msaaSamples={0} onContextCreate={onContext} onLayout={onResize} style={{ width, height }} />
);
