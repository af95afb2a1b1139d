import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IS_SMALLER_DEVICE } from '../../core/deviceConstants';
import type { RootState } from '../../core/store/RootState';
import { Banner, BannerCloseButton } from './Banner';
import { Text } from '../text/Text';
import { color, text } from '../theme';
import { useBarTop } from './useBarTop';
import { useAppSelector } from '../../core/store/hooks';

interface Props {
  /** For screens that reach under the phone's status bar. */
  isFullScreen?: boolean;
}

/** Says that the network or the service can't be reached. Closing it counts for this screen, until the next failure. */
export function NetInfoToast({ isFullScreen = false }: Props) {
  const { isShowNetInfo, title, times } = useAppSelector(({ network }: RootState) => network);
  const [closedAt, setClosedAt] = useState<number | null>(null);
  const barTop = useBarTop();
  if (!isShowNetInfo || closedAt === times) return null;
  return (
    <Banner style={[styles.bar, { top: isFullScreen ? barTop : 0 }]}>
      <View style={styles.balance} />
      <Text style={styles.title}>{title}</Text>
      <BannerCloseButton onPress={() => setClosedAt(times)} />
    </Banner>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 44, backgroundColor: 'rgba(255,255,255, 0.95)' },
  balance: { width: IS_SMALLER_DEVICE ? 16 : 40 },
  title: { ...text.sub, flex: 1, paddingVertical: 4, color: color.inkSoft, textAlign: 'center' },
});
