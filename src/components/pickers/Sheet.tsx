import { type ReactNode, useRef } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { I18n } from '../../i18n/I18n';
import { Overlay } from '../overlay/Overlay';
import { SheetBar } from './SheetBar';
import { color } from '../theme';
import { useReaderFocus } from '../overlay/readerFocus';
import { useEntrance } from '../overlay/useEntrance';

interface Props {
  title?: string;
  /** What a screen reader calls a sheet without a title. */
  name?: string;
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
  <Overlay slidesOut onClose={props.onCancel}>
    <SheetBody {...props} />
  </Overlay>
);

function SheetBody({
  title,
  name,
  confirmText = I18n.t('common.confirm2'),
  cancelText,
  onConfirm,
  onCancel,
  children,
}: Props) {
  const box = useRef(null);
  useReaderFocus(box);
  const { bottom } = useSafeAreaInsets();
  const translateY = useEntrance(300).interpolate({ inputRange: [0, 1], outputRange: [HEIGHT, 0] });
  return (
    <View style={styles.page}>
      <Pressable accessible={false} aria-hidden tabIndex={-1} onPress={onCancel} style={styles.dim} />
      <Animated.View
        ref={box}
        role="dialog"
        aria-modal
        aria-label={title ?? name}
        style={[styles.sheet, { paddingBottom: bottom, transform: [{ translateY }] }]}
      >
        <SheetBar
          title={title}
          cancelText={cancelText}
          confirmText={confirmText}
          onCancel={onCancel}
          onConfirm={onConfirm}
        />
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 44, justifyContent: 'flex-end', overflow: 'hidden' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: '#00000077' },
  sheet: { flexShrink: 1, backgroundColor: color.white },
});
