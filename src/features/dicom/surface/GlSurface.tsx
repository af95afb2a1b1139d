import { GLView } from 'expo-gl';
import type { GlSurfaceProps } from './GlSurfaceProps';

/**
 * A view that a graphics context draws. Phones measure it as it comes and never again, so each size has a view of its
 * own. A flat picture has no edges to smooth, which iPhones would do in four copies.
 */
export const GlSurface = ({ width, height, onContext }: GlSurfaceProps) => (
  <GLView key={`${width} ${height}`} msaaSamples={0} onContextCreate={onContext} style={{ width, height }} />
);
