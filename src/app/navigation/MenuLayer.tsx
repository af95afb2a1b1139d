import { useDrawerStatus } from '@react-navigation/drawer';
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useReaderFocus, useReaderReturn } from '../../components/overlay/readerFocus';
import { useTopLayer } from '../../components/overlay/useTopLayer';
import { spoken } from '../../i18n/spokenNames';

interface Props {
  closeDrawer: () => void;
  children: ReactNode;
}

// Its screen reader goes to nothing that has no name.
const NAME_ON_ANDROID = Platform.OS === 'android' ? spoken('menu') : undefined;

/** Keeps keyboard and screen reader inside the open menu, and out of the closed one. */
export function MenuLayer({ closeDrawer, children }: Props) {
  const layer = useRef<View>(null);
  const isOpen = useDrawerStatus() === 'open';
  const opener = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    if (Platform.OS !== 'web') return;
    if (isOpen) opener.current = document.activeElement as HTMLElement;
    else opener.current?.focus();
  }, [isOpen]);
  useTopLayer(layer, { isOverlay: true, isTop: isOpen, onClose: closeDrawer });
  useReaderReturn(!isOpen);
  useReaderFocus(layer, isOpen);
  return (
    <View
      ref={layer}
      collapsable={false}
      role="navigation"
      accessibilityLabel={NAME_ON_ANDROID}
      aria-hidden={!isOpen || undefined}
      style={styles.layer}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
