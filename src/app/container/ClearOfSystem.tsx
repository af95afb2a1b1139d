import { type ReactNode, useMemo } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { color } from '../../components/theme';
import { useKeyboardHeight } from '../../core/useKeyboardHeight';

/**
 * Android draws the app below its navigation bar and the keyboard as well. This keeps everything clear of both; what
 * lies inside finds nothing left to keep clear of at its lower edge. On iPhones the pages do that themselves.
 */
export function ClearOfSystem({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  const inner = useMemo(() => ({ ...insets, bottom: 0 }), [insets]);
  if (Platform.OS !== 'android') return children;
  return (
    <View style={[styles.ground, { paddingBottom: insets.bottom + keyboard }]}>
      <SafeAreaInsetsContext.Provider value={inner}>{children}</SafeAreaInsetsContext.Provider>
    </View>
  );
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: color.white } });
