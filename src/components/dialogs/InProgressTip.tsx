/*
 * Draws a message in a banner, `NAV_BAR_H` below the top that the hook gives, while its owner sets
 * the flag.
 */
import { View } from 'react-native';
import { Banner } from '../banners/Banner';
import { inProgressTipStyles as styles } from './inProgressTipStyles';
import { NAV_BAR_H } from '../sharedStyles';
import { Text } from '../text/Text';
import { useBarTop } from '../banners/useBarTop';

/** Lies under the navigation bar while the app is at work on something. */
export function InProgressTip({ isShowTip, tipMsg }: { isShowTip: boolean; tipMsg: string }) {
  // Stays above the early return, as React needs the same hooks on each render.
  const barTop = useBarTop();
  if (!isShowTip) return null;
  return (
    <Banner news={tipMsg} style={[styles.alerterContainer, { top: barTop + NAV_BAR_H }]}>
      <View style={styles.in_progress_content}>
        <Text style={styles.alerter_title}>{tipMsg}</Text>
      </View>
    </Banner>
  );
}
