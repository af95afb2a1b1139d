/*
 * Shows a single night in two halves: figures on the left, and on the right a column in which time
 * runs downwards. Bands and summary are read together for the two dates that bound the window. A
 * scale turns times into heights, and the bands, the times and the dates beside the column go
 * through it, so they stay level with one another. The same figures are also put into words for a
 * screen reader, which meets the picture as one element.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { G, Path, Rect, Text as Label } from 'react-native-svg';
import { Text } from '../../../components/text/Text';
import { color, space, text } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { DEVICE_W, IS_SMALLER_DEVICE, PHONE_OS } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import type { SleepDayProps } from '../chartTypes';
import { describeChart } from '../describeChart';
import { Drawing } from '../kit/Drawing';
import { chartFont } from '../kit/Labels';
import { useKept } from '../kit/useKept';
import { TYPE_INDEX } from '../vitalSigns';
import { nightScale, nightTicks, STAGES, WHOLE_WINDOW } from './night';

/**
 * Height of the legend row and also the offset of the timeline below it, so the two move together.
 */
const LEGEND = 28;
const HEIGHT = 300;
/**
 * The column runs from 18 to 235 within the drawing, which leaves 217 for the whole window.
 */
const [TOP, BOTTOM] = [18, HEIGHT - 65];
/**
 * A smaller device is tested first, so it gets 110 on either platform.
 */
const RIGHT = IS_SMALLER_DEVICE ? 110 : PHONE_OS === 'android' ? 105 : 120;

/** The timeline begins at a third of the width. Its column stands in the middle of its plot. */
const START = DEVICE_W / 3;
const COLUMN = 68;
/**
 * Counted from the left edge of the drawing, not of the screen. With a width of 390 and 120 on the
 * right it is 270 / 2 - 34 = 101; the column then ends at 169 and the times start at 177.
 */
const COLUMN_LEFT = Math.round((DEVICE_W - RIGHT) / 2 - COLUMN / 2);
const GAP = 8;
const FONT_SIZE = IS_SMALLER_DEVICE ? 11 : 12;
/**
 * The least distance between the first label and the second.
 */
const ROW = 14;

/**
 * Takes whole minutes: 404 gives 6 hours and 44 minutes, 60 gives 1 and 0.
 */
const durationOf = (minutes: number) => ({ hours: Math.floor(minutes / 60), minutes: minutes % 60 });

/** "6時 44分", or "44分". */
const durationText = (total: number) => {
  // Hours are left out at zero but minutes are not, so 0 still reads as 0 minutes.
  const { hours, minutes } = durationOf(total);
  return `${hours ? `${hours}${I18n.t('healthRecord.date.hours')} ` : ''}${minutes}${I18n.t('healthRecord.date.minutes')}`;
};

/**
 * Splits the total as durationText does, but sets the units smaller. Comparing with 0 matters: a
 * bare zero before && would itself be rendered.
 */
const Duration = ({ total }: { total: number }) => {
  const { hours, minutes } = durationOf(total);
  return (
    <Text style={styles.duration}>
      {hours > 0 && hours}
      {hours > 0 && <Text style={styles.unit}>{`${I18n.t('healthRecord.date.hours')} `}</Text>}
      {minutes}
      <Text style={styles.unit}>{I18n.t('healthRecord.date.minutes')}</Text>
    </Text>
  );
};

/** One night: its stages along 24 hours from top to bottom, and its figures beside them. */
export function SleepDayBarChart({ lastDate, thisDate, getData, getSummaryData }: SleepDayProps) {
  // One callback reads both, so the bands and the figures beside them belong to the same night.
  const { bands, summary } = useKept([lastDate, thisDate], () => ({ bands: getData(), summary: getSummaryData() }));
  const { sleepQuality, sleepTime, bedtime, wakeTime, bedStartTime, bedEndTime } = summary;
  const y = nightScale([lastDate, thisDate], [TOP, BOTTOM]);
  const timeText = (time: Date) => dayjs(time).format(AppGlobal.formatTime);

  // The first tick is marked for two reasons: it carries a date even when it isn't midnight, and
  // its label may move up. With ticks at 18 and 24 it goes to min(18, 24 - 14) = 10, while the
  // second stays at 24.
  const ticks = nightTicks([lastDate, thisDate]).map((time, index) => ({ time, at: y(time), isFirst: index === 0 }));
  // Where midnight follows at once, the first label makes room for it.
  const placeOf = ({ at, isFirst }: (typeof ticks)[number]) =>
    isFirst ? Math.min(at, (ticks[1]?.at ?? at) - ROW) : at;

  // Spoken in place of the texts on screen, which the accessible container hides as separate
  // elements. A figure added to the summary has to be added here too.
  const figures = [
    `${I18n.t('healthRecord.sleeping.sleepQuality')} ${sleepQuality}%`,
    `${I18n.t('healthRecord.sleeping.sleepTime')} ${durationText(sleepTime)}`,
    `${I18n.t('healthRecord.sleeping.bedtime')} ${durationText(bedtime)}`,
    `${I18n.t('healthRecord.sleeping.interruptionSleepTime')} ${durationText(wakeTime)}`,
  ];
  // A band is a closed box: across the column, down to its other end, back and shut. Bands of one
  // stage share a path, and stages are painted in the order of STAGES over the background, so a
  // later one covers an earlier one where they overlap. Labels are lowered by 0.35 of the font
  // size because SVG places text by its baseline; this centres them on their tick.
  return (
    <View
      accessible
      accessibilityRole="image"
      aria-label={describeChart(TYPE_INDEX.sleep, [thisDate, thisDate], figures)}
      pointerEvents="none"
      style={styles.chart}
    >
      <View style={styles.legend}>
        {STAGES.map((stage) => (
          <View key={stage.bands} style={styles.stage}>
            <View style={[styles.dot, { backgroundColor: stage.color }]} />
            <Text style={styles.stageName}>{I18n.t(stage.name)}</Text>
          </View>
        ))}
      </View>

      <View style={styles.summary}>
        <View>
          <Text style={styles.caption}>{I18n.t('healthRecord.sleeping.sleepQuality')}</Text>
          <View style={styles.percent}>
            <Text style={styles.quality}>{sleepQuality}</Text>
            <Text style={styles.sign}>%</Text>
          </View>
        </View>
        <View>
          <Text style={styles.caption}>{I18n.t('healthRecord.sleeping.sleepTime')}</Text>
          <Duration total={sleepTime} />
        </View>
        <View>
          <Text style={styles.caption}>{I18n.t('healthRecord.sleeping.bedtime')}</Text>
          <Duration total={bedtime} />
          <Text style={styles.span}>{`(${timeText(bedStartTime)}-${timeText(bedEndTime)})`}</Text>
        </View>
        <View>
          <Text style={styles.caption}>{I18n.t('healthRecord.sleeping.interruptionSleepTime')}</Text>
          <Duration total={wakeTime} />
        </View>
      </View>

      <Drawing width={DEVICE_W - START} height={HEIGHT} style={styles.timeline}>
        <Rect x={COLUMN_LEFT} y={TOP} width={COLUMN} height={BOTTOM - TOP} rx={4} fill={WHOLE_WINDOW} />
        {STAGES.map((stage) => (
          <Path
            key={stage.bands}
            d={bands[stage.bands]
              .map((band) => `M${COLUMN_LEFT} ${y(band.y)}h${COLUMN}V${y(band.y0)}h${-COLUMN}Z`)
              .join('')}
            fill={stage.color}
          />
        ))}
        <G fill="#FFFFFF" fontFamily={chartFont.fontFamily} fontSize={FONT_SIZE}>
          {ticks.map((tick) => (
            <Label key={tick.at} x={COLUMN_LEFT + COLUMN + GAP} y={placeOf(tick) + FONT_SIZE * 0.35}>
              {timeText(tick.time)}
            </Label>
          ))}
        </G>
        <G fill="#FFFFFF" fontFamily={chartFont.fontFamily} fontSize={FONT_SIZE} textAnchor="end">
          {ticks
            .filter(({ time, isFirst }) => isFirst || time.getHours() === 0)
            .map((tick) => (
              <Label key={tick.at} x={COLUMN_LEFT - GAP} y={placeOf(tick) + FONT_SIZE * 0.35}>
                {dayjs(tick.time).format(AppGlobal.formatDate)}
              </Label>
            ))}
        </G>
      </Drawing>
    </View>
  );
}

/**
 * The timeline is taken out of the flow, so the summary can stand to its left. Its height
 * therefore doesn't stretch the chart, which has to name the sum of legend and drawing itself.
 */
const styles = StyleSheet.create({
  chart: { width: DEVICE_W, height: LEGEND + HEIGHT, userSelect: 'none' },
  legend: { flexDirection: 'row', alignItems: 'center', gap: 20, height: LEGEND, paddingHorizontal: space.l },
  stage: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 10, height: 10, borderRadius: 5, boxShadow: '0 0 0 1px rgba(255,255,255,0.6)' },
  stageName: { ...text.small, color: color.white },
  summary: { gap: 14, paddingTop: space.l, paddingLeft: space.l },
  caption: { ...text.small, color: 'rgba(255,255,255,0.7)' },
  percent: { flexDirection: 'row', alignItems: 'baseline', gap: 2 },
  quality: { fontSize: 35, lineHeight: 42, fontWeight: 'bold', color: color.white },
  sign: { ...text.sub, color: color.white },
  duration: { fontSize: 20, lineHeight: 24, fontWeight: 'bold', color: color.white },
  unit: { fontSize: 12, fontWeight: '400' },
  span: { ...text.small, color: color.white },
  timeline: { position: 'absolute', left: START, top: LEGEND },
});
