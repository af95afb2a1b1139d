/*
 * Shows the panel of one vital sign and picks what stands in it: the chart, a notice that there
 * are no data, a retry after a failed sync, or a spinner. The choice rests on hasData, isComing
 * and the state of the sync from the app context. While a next range loads, the last reading stays
 * visible and a slow load only lays a spinner over it.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Spinner } from '../../../components/dialogs/Spinner';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { useAppContext } from '../../../core/AppContext';
import { DEVICE_W, IS_SMALLER_DEVICE } from '../../../core/deviceConstants';
import { getPostParams, postMessage } from '../../../core/sync/postMessage';
import { useIsSlow } from '../../../core/useIsSlow';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ChartWindow } from '../chartTypes';
import { BACKGROUND_COLOR, type TypeIndex } from '../vitalSigns';
import type { Reading } from './readings';
import { SignChart } from './SignChart';

interface Props {
  typeIndex: TypeIndex;
  /** What was read last; it stays until the next range is there. */
  reading?: Reading;
  /** False when there are no data of the sign at all, null while nobody knows. */
  hasData: boolean | null;
  /**
   * Brings up a spinner only once useIsSlow says so, and doesn't hide the chart.
   */
  isLoading: boolean;
  /** Data may be on their way. */
  isComing: boolean;
  onChangeDomainX: (window: ChartWindow) => void;
}

/** One vital sign on its colour, as wide as the window. */
export function Chart({ typeIndex, reading, hasData, isLoading, isComing, onChangeDomainX }: Props) {
  // Compared with false on purpose: null means that nobody knows yet, and then neither the notice
  // nor the retry may show.
  const isMissing = hasData === false && !isComing;
  // After a failed sync, having no data proves little, so the retry takes the place of the notice
  // and its picture.
  const hasSyncFailed = useAppContext().hasSyncFailed();
  const hasNone = isMissing && !hasSyncFailed;
  // The spinner that depends on this is left out when hasData is false, because that case has its
  // own one with a text while data are coming.
  const isSlow = useIsSlow(isLoading);
  return (
    <View style={[styles.panel, { backgroundColor: BACKGROUND_COLOR[typeIndex] }]}>
      {hasNone && (
        <Image
          source={IS_SMALLER_DEVICE ? images.bg_image_spider1x : images.bg_image_spider}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={styles.content}>
        {hasNone && <Text style={styles.noData}>{I18n.t('healthRecord.noData')}</Text>}
        {isMissing && hasSyncFailed && (
          <FailedLoad isWhite onRetry={() => void postMessage(getPostParams('execute'))} />
        )}
        {hasData === false && isComing && (
          <>
            <Spinner color={color.white} style={styles.waiting} />
            <Text style={styles.coming}>{I18n.t('initSetup.healthDataSync')}</Text>
          </>
        )}
        {hasData !== false && isSlow && <Spinner color={color.white} style={reading ? styles.above : styles.waiting} />}
        {hasData && reading && <SignChart reading={reading} onChangeDomainX={onChangeDomainX} />}
      </View>
    </View>
  );
}

/**
 * The picture fills the whole panel of 377, but the content ends at 328 and leaves 49 free at the
 * bottom. The style above is absolute, so that a spinner over a chart doesn't push it down.
 */
const styles = StyleSheet.create({
  panel: { width: DEVICE_W, height: 377, overflow: 'hidden' },
  content: { width: DEVICE_W, height: 328, alignItems: 'center' },
  noData: { ...text.body, marginTop: 189, color: color.white },
  waiting: { marginTop: 130 },
  above: { position: 'absolute', top: 31 },
  coming: { ...text.body, marginTop: 12, color: color.white },
});
