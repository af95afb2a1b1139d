import { useEffect, useState } from 'react';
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

/** Other calls go on, and the next good answer would take the words away unread. */
const READING_TIME = 3000;

/** Says that the network or the service can't be reached. Closing it counts for this screen, until the next failure. */
export function NetInfoToast({ isFullScreen = false }: Props) {
  const network = useAppSelector(({ network: slice }: RootState) => slice);
  const [{ isShowNetInfo: hasFailed, title, times }, setFailure] = useState(network);
  if (network.isShowNetInfo && network.times !== times) setFailure(network);
  const [readAt, setReadAt] = useState<number | null>(null);
  const [closedAt, setClosedAt] = useState<number | null>(null);
  const barTop = useBarTop();

  useEffect(() => {
    if (!hasFailed) return undefined;
    const timer = setTimeout(() => setReadAt(times), READING_TIME);
    return () => clearTimeout(timer);
  }, [hasFailed, times]);

  const isOver = !network.isShowNetInfo && readAt === times;
  if (!hasFailed || isOver || closedAt === times) return null;
  return (
    <Banner news={title} style={[styles.bar, { top: isFullScreen ? barTop : 0 }]}>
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
