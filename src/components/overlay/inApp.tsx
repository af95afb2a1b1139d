import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { OverlayHost } from './OverlayHost';

const FRAME = { x: 0, y: 0, width: 390, height: 844 };

/** For tests: what the app has around its screens, so that widgets can open sheets. `top` is the phone's status bar. */
export const inApp = (children: ReactNode, top = 0) => (
  <SafeAreaProvider initialMetrics={{ frame: FRAME, insets: { top, right: 0, bottom: 0, left: 0 } }}>
    <OverlayHost>{children}</OverlayHost>
  </SafeAreaProvider>
);
