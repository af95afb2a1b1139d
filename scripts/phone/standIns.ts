// What a phone gives, beside what all tests play.
import 'react-native-gesture-handler/jestSetup';
import type { ReactNode, Ref } from 'react';
import { AccessibilityInfo, Dimensions, NativeModules, type ViewProps } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { phones, readTask } from './phones';

const task = readTask();
process.env.EXPO_PUBLIC_SERVICE_URL = task.url;

const { width, height, top } = phones[task.os];
const window = { width, height, scale: 3, fontScale: 1 };
Dimensions.set({ window, screen: window });
const { StatusBarManager } = NativeModules as Record<string, { getConstants: () => object }>;
if (StatusBarManager) StatusBarManager.getConstants = () => ({ HEIGHT: top });
// Every state is drawn as it is in the end.
AccessibilityInfo.isReduceMotionEnabled = () => Promise.resolve(true);
// The toolkit's own needs a phone.
globalThis.fetch = (globalThis as unknown as { originalfetch: typeof fetch }).originalfetch;

jest.mock('react-native-safe-area-context', () => {
  const { phones, readTask } = jest.requireActual<typeof import('./phones')>('./phones');
  const { width, height, top, bar } = phones[readTask().os];
  return {
    ...jest.requireActual<object>('react-native-safe-area-context'),
    initialWindowMetrics: {
      frame: { x: 0, y: 0, width, height },
      insets: { top, bottom: bar, left: 0, right: 0 },
    },
  };
});
// Pages load at once, and answer a questionnaire as soon as they are asked to.
jest.mock('react-native-webview', () => {
  const { createElement, useEffect, useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  const WebView = ({ ref, source, onLoadEnd, onMessage, style }: WebViewProps & { ref?: Ref<object> }) => {
    const url = source && 'uri' in source ? source.uri : 'about:blank';
    const post = (message: object) =>
      onMessage?.({ nativeEvent: { url, data: JSON.stringify(message) } } as Parameters<typeof onMessage>[0]);
    useEffect(() => {
      onLoadEnd?.({ nativeEvent: { url } } as Parameters<typeof onLoadEnd>[0]);
      post(url === 'about:blank' ? { type: 'setHeight', height: 300 } : { type: 'ready' });
      // eslint-disable-next-line react-hooks/exhaustive-deps -- a page loads once
    }, []);
    useImperativeHandle(ref, () => ({
      goBack: () => undefined,
      injectJavaScript: (script: string) => {
        if (script.includes('"action":"submit"')) post({ answer: {}, property: {} });
      },
    }));
    return createElement('WebView', { style });
  };
  return { WebView };
});
interface DrawerProps {
  open: boolean;
  renderDrawerContent: () => ReactNode;
  drawerStyle: ViewProps['style'];
  children: ReactNode;
}
jest.mock('react-native-drawer-layout', () => {
  const { createElement, Fragment } = jest.requireActual<typeof import('react')>('react');
  const { View } = jest.requireActual<typeof import('react-native')>('react-native');
  return {
    Drawer: ({ open, renderDrawerContent, drawerStyle, children }: DrawerProps) => {
      const style = [{ position: 'absolute', top: 0, bottom: 0, left: 0 } as const, drawerStyle];
      return createElement(Fragment, null, children, open && createElement(View, { style }, renderDrawerContent()));
    },
  };
});

jest.mock('../../src/core/ports/RNOzvinFileSystem', () => {
  const { phones, readTask } = jest.requireActual<typeof import('./phones')>('./phones');
  const { language } = phones[readTask().os];
  const texts = new Map<string, string>();
  return {
    RNOzvinFileSystem: {
      languages: Buffer.from(JSON.stringify([{ languageCode: language }])).toString('base64'),
      getStringByKey: (key: string) =>
        texts.has(key) ? Promise.resolve(texts.get(key)) : Promise.reject(new Error(`No text under ${key}`)),
      setStringByKey: (key: string, text: string) => Promise.resolve(Boolean(texts.set(key, text))),
    },
  };
});
jest.mock('../../src/core/ports/network', () => ({
  listenToNetwork: () => () => undefined,
  readNetwork: () => Promise.resolve({ type: 'wifi' }),
}));
jest.mock('../../src/core/ports/push', () => ({
  PushNotification: {
    requestPermissions: () => Promise.resolve(),
    doRegister: () => () => undefined,
    popInitialNotification: () => undefined,
    doNotification: () => () => undefined,
    setBadgesCount: () => undefined,
    decreaseBadgesCount: () => undefined,
  },
}));
jest.mock('../../src/core/ports/backgroundTask', () => ({
  backgroundTask: { configure: () => Promise.resolve(), getStatus: () => Promise.resolve('enabled') },
}));
jest.mock('../../src/core/ports/biometrics', () => ({
  RNOzvinBiometrics: {
    isSensorAvailable: () => Promise.resolve({ available: true, biometryType: 'FaceID' }),
    biometricKeysExist: () => Promise.resolve({ keysExist: true }),
  },
}));
jest.mock('../../src/core/ports/sqlite');
jest.mock('../../src/core/ports/downloadFile', () => ({ downloadFile: () => Promise.resolve('AAAA') }));
jest.mock('../../src/core/ports/restartApp', () => ({ restartApp: () => undefined }));
