/*
 * Shows a single night as a strip in a card, with time running from left to right and a date over
 * either end. The bands are fetched for the two dates that bound the window, and one scale places
 * both them and the hours below. The first band of time in bed also supplies the spoken
 * description.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { Path, Rect } from 'react-native-svg';
import { Text } from '../../../components/text/Text';
import { text } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { I18n } from '../../../i18n/I18n';
import type { NightProps } from '../chartTypes';
import { describeChart } from '../describeChart';
import { Drawing } from '../kit/Drawing';
import { XLabels } from '../kit/Labels';
import { plotOf, sharp } from '../kit/plot';
import { chartSize } from '../kit/size';
import { useKept } from '../kit/useKept';
import { timesIn } from '../range/timeAxis';
import { TYPE_INDEX } from '../vitalSigns';
import { nightScale, STAGES, WHOLE_WINDOW } from './night';

/** The dates stand over the picture. */
const HEADER = 16;
/**
 * The header is taken off the height, so that header and drawing together fill the card exactly.
 */
const SIZE = {
  width: chartSize.card.width,
  height: chartSize.card.height - HEADER,
  margin: { top: 10, right: 16, bottom: 30, left: 16 },
};

/** The time of a tick. */
export const tickLabelX = (time: Date) => dayjs(time).format(AppGlobal.formatTime);

/** One night in a card: its stages along 24 hours from left to right. */
export function SleepDayHorizontalChart({ lastDate, thisDate, getData }: NightProps) {
  const bands = useKept([lastDate, thisDate], getData);
  // Bands fill the full height and carry no value, so the domain of 0 to 1 is a mere filler; the
  // plot is wanted for its edges and for the labels.
  const plot = plotOf(SIZE, [lastDate, thisDate], [0, 1]);
  const { left, right, top, bottom } = plot;
  const x = nightScale([lastDate, thisDate], [left, right]);
  const [lastDateLabel, thisDateLabel] = [lastDate, thisDate].map((date) => dayjs(date).format(AppGlobal.formatDate));

  // A night without such a band is described without figures.
  const [bed] = bands.bedTime;
  const figures = bed ? [`${I18n.t('healthRecord.sleeping.bedtime')} ${tickLabelX(bed.x)}-${tickLabelX(bed.x0)}`] : [];
  // Hours are counted from midnight in steps of 6, not from the start of the window: one from
  // 15:00 to 15:00 is labelled at 18, 0, 6 and 12, and one from 12:00 to 12:00 at both ends as
  // well.
  return (
    <View
      accessible
      accessibilityRole="image"
      aria-label={describeChart(TYPE_INDEX.sleep, [thisDate, thisDate], figures)}
      pointerEvents="none"
      style={styles.chart}
    >
      <View style={styles.header}>
        <Text style={styles.date}>{lastDateLabel}</Text>
        <Text style={styles.date}>{thisDateLabel}</Text>
      </View>
      <Drawing width={SIZE.width} height={SIZE.height}>
        <Rect x={left} y={top} width={right - left} height={bottom - top} fill={WHOLE_WINDOW} />
        {STAGES.map((stage) => (
          <Path
            key={stage.bands}
            d={bands[stage.bands].map((band) => `M${x(band.x)} ${top}V${bottom}H${x(band.x0)}V${top}Z`).join('')}
            fill={stage.color}
          />
        ))}
        <Path d={`M${left} ${sharp(bottom)}H${right}`} stroke="#FFFFFF" />
        <XLabels
          plot={plot}
          ticks={timesIn([lastDate, thisDate], 6, 'hour').map((time) => ({ at: x(time), label: tickLabelX(time) }))}
          color="#FFFFFF"
        />
      </Drawing>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { ...chartSize.card, userSelect: 'none' },
  header: { flexDirection: 'row', justifyContent: 'space-between', height: HEADER },
  date: { ...text.small, color: 'rgba(255,255,255,0.7)' },
});
