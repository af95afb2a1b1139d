import { type ReactNode, useRef } from 'react';
import {
  Animated,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PHONE_OS } from '../../core/deviceConstants';
import { I18n } from '../../i18n/I18n';
import { Overlay } from '../overlay/Overlay';
import { Text } from '../text/Text';
import { blur, color, radius } from '../theme';
import { useReaderFocus } from '../overlay/readerFocus';
import { useEntrance } from '../overlay/useEntrance';

export interface OptionSheetProps {
  /** What a screen reader calls the sheet. */
  name?: string;
  cancelText?: string;
  /** Runs at the cancel button, Escape and back. A tap beside the sheet does nothing. */
  onCancel: () => void;
  overlayStyle?: StyleProp<ViewStyle>;
  cancelStyle?: StyleProp<ViewStyle>;
  cancelTextStyle?: StyleProp<TextStyle>;
}

interface Props extends OptionSheetProps {
  /** The rows. */
  children: ReactNode;
}

/** A box of rows over a cancel button, at the lower edge of the dimmed app. */
export const OptionSheet = (props: Props) => (
  <Overlay slidesOut onClose={props.onCancel}>
    <SheetBody {...props} />
  </Overlay>
);

function SheetBody({
  name = I18n.t('common.pleaseSelect'),
  cancelText = I18n.t('common.cancel'),
  onCancel,
  overlayStyle,
  cancelStyle,
  cancelTextStyle,
  children,
}: Props) {
  const box = useRef(null);
  useReaderFocus(box);
  const { top, bottom } = useSafeAreaInsets();
  const opacity = useEntrance(200);
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [100, 0] });
  return (
    <View
      style={[styles.overlay, { paddingTop: Math.max(top, 44), paddingBottom: Math.max(bottom, RAISED) }, overlayStyle]}
    >
      <Animated.View
        ref={box}
        role="dialog"
        aria-modal
        aria-label={name}
        style={[styles.sheet, { opacity, transform: [{ translateY }] }]}
      >
        <ScrollView keyboardShouldPersistTaps="always" style={styles.box}>
          {children}
        </ScrollView>
        <TouchableOpacity accessibilityRole="button" onPress={onCancel} style={[styles.cancel, cancelStyle]}>
          <Text style={[styles.cancelText, cancelTextStyle]}>{cancelText}</Text>
        </TouchableOpacity>
      </Animated.View>
    </View>
  );
}

const RAISED = PHONE_OS === 'android' ? 40 : 20;

const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    justifyContent: 'flex-end',
    alignItems: 'center',
    backgroundColor: color.sheetDim,
  },
  sheet: { flexShrink: 1, width: '95%' },
  box: {
    ...blur,
    flexGrow: 0,
    flexShrink: 1,
    marginBottom: 10,
    paddingHorizontal: 10,
    borderRadius: radius.card,
    backgroundColor: 'rgba(248,248,248,0.95)',
  },
  cancel: {
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.card,
    backgroundColor: color.ground,
  },
  cancelText: { color: color.sheetBlue, fontSize: 20, lineHeight: 25, fontWeight: 'bold', textAlign: 'center' },
});
