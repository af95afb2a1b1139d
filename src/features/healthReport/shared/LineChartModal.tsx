import { useRef } from 'react';
import { Animated, Image, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Overlay } from '../../../components/overlay/Overlay';
import { useReaderFocus } from '../../../components/overlay/readerFocus';
import { useEntrance } from '../../../components/overlay/useEntrance';
import { Text } from '../../../components/text/Text';
import { color, hairline, radius, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ValueChart } from './valueChart';
import { ValuePlot } from './ValuePlot';

interface Props extends ValueChart {
  isVisible?: boolean;
  /** Asks for the values of another item. They come as new properties. */
  callBack?: (itemId: string) => void;
  onClose: () => void;
}

/** Shows how the values of a check item have changed, and leads to the items beside it. */
export const LineChartModal = ({ isVisible = false, ...props }: Props) =>
  isVisible ? (
    <Overlay slidesOut onClose={props.onClose}>
      <ChartSheet {...props} />
    </Overlay>
  ) : null;

const HEIGHT = 480;

function ChartSheet({
  title,
  selectedIndex,
  itemValueList,
  currentItemId,
  prevItemId,
  nextItemId,
  callBack,
  onClose,
}: Omit<Props, 'isVisible'>) {
  const { bottom } = useSafeAreaInsets();
  const box = useRef(null);
  useReaderFocus(box);
  const translateY = useEntrance(300).interpolate({ inputRange: [0, 1], outputRange: [HEIGHT, 0] });
  const stepTo = (itemId: string) => (callBack && itemId !== currentItemId ? () => callBack(itemId) : undefined);
  return (
    <View style={styles.page}>
      <Pressable accessible={false} aria-hidden tabIndex={-1} onPress={onClose} style={styles.dim} />
      <Animated.View
        ref={box}
        role="dialog"
        aria-modal
        aria-label={title}
        style={[styles.sheet, { paddingBottom: bottom, transform: [{ translateY }] }]}
      >
        <View style={styles.bar}>
          <Text accessibilityRole="header" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={I18n.t('common.close')}
            onPress={onClose}
            style={styles.close}
          >
            <Image source={images.btn_nv_close} style={styles.closeIcon} />
          </TouchableOpacity>
        </View>
        <ValuePlot key={currentItemId} title={title} values={itemValueList} selectedIndex={selectedIndex} />
        <View style={styles.foot}>
          <StepButton label={I18n.t('common.prevItem')} onPress={stepTo(prevItemId)} />
          <StepButton label={I18n.t('common.nextItem')} onPress={stepTo(nextItemId)} />
        </View>
      </Animated.View>
    </View>
  );
}

interface StepButtonProps {
  label: string;
  /** Missing where there is no further item. */
  onPress?: () => void;
}

const StepButton = ({ label, onPress }: StepButtonProps) => (
  <TouchableOpacity accessibilityRole="button" disabled={!onPress} onPress={onPress} style={styles.step}>
    <Text style={[styles.stepText, !onPress && styles.noStep]}>{label}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: color.dim },
  sheet: { borderTopLeftRadius: radius.card, borderTopRightRadius: radius.card, backgroundColor: color.white },
  bar: { minHeight: 52, justifyContent: 'center', paddingHorizontal: 60 },
  title: { ...text.title, color: color.ink, textAlign: 'center' },
  close: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 56,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeIcon: { width: 27, height: 27 },
  foot: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: hairline,
    borderTopColor: color.line,
  },
  step: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  stepText: { ...text.body, color: color.primary },
  noStep: { color: color.off },
});
