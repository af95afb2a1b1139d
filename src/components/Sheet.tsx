import type { ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { I18n } from '../i18n/I18n';
import { Overlay } from './Overlay';
import { Text } from './Text';
import { color } from './theme';
import { useEntrance } from './useEntrance';

interface Props {
  title?: string;
  confirmText?: string;
  cancelText?: string;
  onConfirm: () => void;
  /** Runs at the cancel button, beside the sheet, at Escape and at back. */
  onCancel: () => void;
  children: ReactNode;
}

const HEIGHT = 360;

/** Rises from the lower edge, with a cancel and a confirm button over its content. */
export const Sheet = (props: Props) => (
  <Overlay onClose={props.onCancel}>
    <SheetBody {...props} />
  </Overlay>
);

function SheetBody({
  title = '',
  confirmText = I18n.t('common.confirm2'),
  cancelText = I18n.t('common.cancel'),
  onConfirm,
  onCancel,
  children,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const translateY = useEntrance(300).interpolate({ inputRange: [0, 1], outputRange: [HEIGHT, 0] });
  return (
    <View style={styles.page}>
      <Pressable aria-hidden tabIndex={-1} onPress={onCancel} style={styles.dim} />
      <Animated.View
        role="dialog"
        aria-modal
        aria-label={title || confirmText}
        style={[styles.sheet, { paddingBottom: bottom, transform: [{ translateY }] }]}
      >
        <View style={styles.bar}>
          <TouchableOpacity accessibilityRole="button" onPress={onCancel} style={styles.button}>
            <Text style={[styles.text, styles.cancel]}>{cancelText}</Text>
          </TouchableOpacity>
          <Text accessibilityRole="header" numberOfLines={1} style={[styles.text, styles.title]}>
            {title}
          </Text>
          <TouchableOpacity accessibilityRole="button" onPress={onConfirm} style={styles.button}>
            <Text style={[styles.text, styles.confirm]}>{confirmText}</Text>
          </TouchableOpacity>
        </View>
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: '#00000077' },
  sheet: { backgroundColor: color.white },
  bar: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: color.line,
  },
  button: { minWidth: 44, minHeight: 44, paddingHorizontal: 20, justifyContent: 'center' },
  text: { fontSize: 16, lineHeight: 22 },
  title: { flex: 1, textAlign: 'center', color: color.ink },
  cancel: { color: '#666666' },
  confirm: { color: color.primary },
});
