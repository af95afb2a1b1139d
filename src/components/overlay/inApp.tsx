import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { OverlayHost } from './OverlayHost';

const WINDOW = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };

/** For tests: what the app has around its screens, so that widgets can open sheets. */
export const inApp = (children: ReactNode) => (
  <SafeAreaProvider initialMetrics={WINDOW}>
    <OverlayHost>{children}</OverlayHost>
  </SafeAreaProvider>
);
