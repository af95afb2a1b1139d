/*
 * Plots sleep against the days of the lunar month, with moons along the axis and a table of totals
 * and notable nights below. Two independent queries run once on mounting: one feeds the curve, the
 * average and the totals, the other the dates of the shortest, longest, best and worst night.
 * Until the first arrives, the frame stands with stand-by ticks and no curve, so the page keeps
 * its layout.
 */
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Text as Label } from 'react-native-svg';
import { Text } from '../../../components/text/Text';
import { color, hairline, size, space, text } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { DEVICE_W, IS_SMALLER_DEVICE } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { nightDate } from '../chartSeriesHelpers';
import { describeChart } from '../describeChart';
import { ClipToPlot } from '../kit/ClipToPlot';
import { Gap } from '../kit/Gap';
import { chartFont } from '../kit/Labels';
import { curvePaths } from '../kit/paths';
import { plotOf, sharp } from '../kit/plot';
import { WhiteFrame } from '../kit/WhiteFrame';
import { BACKGROUND_COLOR, TYPE_INDEX } from '../vitalSigns';
import { lunarDate, lunarSeries } from './lunarSeries';
import { MoonImage } from './MoonImage';
import { fetchMaxAndMin, fetchSleepLunarData, type LunarDayRow, type RecordNightRow } from './sleepQueries';

/**
 * The bottom margin of 50 has to hold the tick of 15 and the moon of 24 below it.
 */
const SIZE = { width: DEVICE_W, height: 235, margin: { top: 70, right: 47, bottom: 50, left: 27 } };
const LEGEND_Y = 52;
/** From the axis down to the moons. */
const TICK = 15;
/**
 * Ticks and moons share these days. The day of the month serves as React key, so no two of these
 * dates may have the same one.
 */
const MOONS = [1, 4, 8, 12, 16, 20, 24, 27, 30].map(lunarDate);

/**
 * Going back to a number drops closing zeros: 2.04 to one digit gives 2, not 2.0.
 */
const round = (value: number, digits = 0) => Number(value.toFixed(digits));

/** Whether the quality of sleep follows the moon, over all nights, and which nights stand out. */
export function SleepMoonChart() {
  // Null means that nothing has been read, or that reading failed; an empty list is a result. The
  // ticks and the curve depend on this difference.
  const [lunarDays, setLunarDays] = useState<readonly LunarDayRow[] | null>(null);
  const [records, setRecords] = useState<readonly RecordNightRow[]>([]);

  useEffect(() => {
    // Cleared on unmounting, so that a query which ends later no longer sets state.
    let isWanted = true;
    const keep =
      <Rows,>(set: (rows: Rows) => void) =>
      (rows: Rows) => {
        if (isWanted) set(rows);
      };
    // Each query has its own handler for failure, so one can fail and the other still fill its
    // part.
    fetchSleepLunarData().then(keep(setLunarDays), (error) => console.error('db fetchSleepLunarData error: ', error));
    fetchMaxAndMin().then(keep(setRecords), (error) => console.error('db fetchShortest error: ', error));
    return () => {
      isWanted = false;
    };
  }, []);

  // Also runs on an empty list before the data are there, so lunarSeries has to cope with no rows.
  const { data, tickValues, averageQuality, totalNight, totalSleepTime } = lunarSeries(lunarDays ?? []);
  const values = lunarDays ? tickValues : [-10, 0, 10];
  // The first and last tick are the bounds of the plot, so the ticks must be in order.
  const plot = plotOf(SIZE, [lunarDate(1), lunarDate(30)], [values[0] ?? 0, values.at(-1) ?? 0]);
  const title = I18n.t('healthRecord.sleeping.chart4Title_1');
  const average = `${I18n.t('healthRecord.sleeping.averageSleepQuality')} : ${averageQuality}%`;

  const [hours, days] = [I18n.t('healthRecord.sleeping.unitH'), I18n.t('healthRecord.sleeping.day')];
  // Minutes become hours here, and days further on: 14520 minutes are 242 hours, or 10.1 days, and
  // over 30 nights 8 hours each.
  const total = totalSleepTime / 60;
  // Gives an empty text while the records are still being read, and for a kind that has none.
  const dateOf = (type: RecordNightRow['type']) => {
    const night = records.find((record) => record.type === type);
    return night ? dayjs(nightDate(night.sleepDate)).format(AppGlobal.formatDate) : '';
  };
  // The names complete the translation keys and serve as React keys; as const keeps them literal.
  // Without nights the average is set to 0, since 0 / 0 would show as NaN.
  const rows = [
    ['totalNight', String(totalNight)],
    ['totalSleepTime', `${round(total)}${hours}(${round(total / 24, 1)}${days})`],
    ['averageSleepTime2', `${totalNight ? round(total / totalNight) : 0} ${hours}`],
    ['shortest', dateOf('shortest')],
    ['longest', dateOf('longest')],
    ['best', dateOf('best')],
    ['worst', dateOf('worst')],
  ] as const;

  // The chart alone is one image to a screen reader, and the rows stay readable text. Tick labels
  // are empty because the moons stand in their place. The curve is clipped, so that a bend beyond
  // the bounds doesn't run into the title or the moons.
  return (
    <View pointerEvents="none" style={styles.page}>
      <View
        accessible
        accessibilityRole="image"
        aria-label={describeChart(title, null, totalNight ? [average] : [])}
        style={styles.chart}
      >
        <WhiteFrame
          plot={plot}
          title={title}
          titleSize={IS_SMALLER_DEVICE ? 18 : 20}
          ticksX={MOONS.map((date) => ({ at: plot.x(date), label: '' }))}
          right={{ ticks: values.map((value) => ({ at: plot.y(value), label: String(value) })) }}
        >
          <Label x={space.l} y={LEGEND_Y} fill={color.inkMuted} {...chartFont}>
            {average}
          </Label>
          <Label x={DEVICE_W - 40} y={LEGEND_Y} fill={color.inkMuted} {...chartFont}>
            %
          </Label>
          <Path
            d={MOONS.map((date) => `M${sharp(plot.x(date), hairline)} ${plot.bottom}v${TICK}`).join('')}
            stroke={color.line}
            strokeWidth={hairline}
          />
          {lunarDays && (
            <ClipToPlot plot={plot}>
              <Path
                d={curvePaths(plot, data).line}
                fill="none"
                stroke={BACKGROUND_COLOR[TYPE_INDEX.sleep]}
                strokeWidth={2.5}
                strokeLinecap="round"
              />
            </ClipToPlot>
          )}
          {MOONS.map((date) => (
            <MoonImage key={date.getDate()} x={plot.x(date)} y={plot.bottom + TICK} datum={date} />
          ))}
        </WhiteFrame>
      </View>
      <Gap lineColor={color.bandLine} />
      {rows.map(([name, value], index) => (
        <View key={name} style={[styles.row, index > 0 && styles.line]}>
          <Text style={styles.name}>{I18n.t(`healthRecord.sleeping.${name}`)}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: DEVICE_W, backgroundColor: color.white },
  chart: { userSelect: 'none', marginBottom: 35 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: size.row,
    marginLeft: space.l,
    paddingRight: space.l,
  },
  line: { borderTopWidth: hairline, borderTopColor: color.line },
  name: { ...text.body, color: color.ink },
  value: { ...text.body, fontVariant: ['tabular-nums'], color: color.inkSoft },
});
