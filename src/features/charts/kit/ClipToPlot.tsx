import { type ReactNode, useId } from 'react';
import { ClipPath, Defs, G, Rect } from 'react-native-svg';
import type { Plot } from './plot';

/** Cuts off what swings above or below the plot. */
export function ClipToPlot({ plot, children }: { plot: Plot; children: ReactNode }) {
  const id = useId();
  return (
    <>
      <Defs>
        <ClipPath id={id}>
          <Rect x={0} y={plot.top} width={plot.width} height={plot.bottom - plot.top} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${id})`}>{children}</G>
    </>
  );
}
