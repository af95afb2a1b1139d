import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native';
import { CalendarPicker } from '../../components/calendar/CalendarPicker';
import { Text } from '../../components/text/Text';
import { color, size, text } from '../../components/theme';
import { useAppContext } from '../../core/AppContext';
import { AppGlobal } from '../../core/AppGlobal';
import { DEVICE_W } from '../../core/deviceConstants';
import { useToday } from '../../core/useToday';
import { spoken } from '../../i18n/spokenNames';
import { images } from '../../images/images';
import { getCorrectDateRange } from './chartSeriesHelpers';
import type { ChartWindow } from './chartTypes';
import { Chart } from './viewer/Chart';
import { givenReading } from './viewer/givenReading';
import { GlucoseSearch } from './viewer/GlucoseSearch';
import { daysUpToToday, firstRanges, searchOf } from './viewer/firstRanges';
import {
  calDateRange,
  changeRangeType,
  getCurrentRangeText,
  isLastRange,
  isSameRange,
  rangeOf,
  renewed,
  sameRangeOf,
} from './viewer/rangeSteps';
import { GlucoseTabs, RangeTabs } from './viewer/RangeTabs';
import type { AskedRange } from './viewer/readings';
import { useReadings } from './viewer/useReadings';
import type { ChartViewerProps } from './viewerProps';
import { BACKGROUND_COLOR, TYPE_INDEX, type TypeIndex } from './vitalSigns';

const kindOf = (typeIndex: TypeIndex) => (typeIndex === TYPE_INDEX.glucose ? 'glucose' : 'calendar');

/**
 * A full-size chart with tabs for the length of its range, arrows to the ranges beside it, and a calendar or a search to
 * any other. It names and steps from the range that was read last; its owner hears of each one.
 */
export function ChartViewer(props: ChartViewerProps) {
  const { typeIndex, isHome = false, isGlucose = false, toggleChartRefresh = false, containerStyle, onChange } = props;
  const [given] = useState(() => givenReading(props));
  const { readings, known, loading, load, open, repeat } = useReadings(typeIndex, given, (summary, sign, isKept) => {
    if (summary) onChange?.(summary, sign, isKept ?? false);
  });
  const isSyncing = useAppContext().getSyncStatus();
  // Until what a sync has brought is read.
  const [isComing, setComing] = useState(isSyncing);
  if (isSyncing && !isComing) setComing(true);
  const [sheet, setSheet] = useState<'calendar' | 'search' | null>(null);
  const today = useToday();

  const [first] = useState(() => firstRanges(props));
  const rangeOfSign = (sign: TypeIndex): AskedRange => readings[sign]?.range ?? first[kindOf(sign)];
  const range = rangeOfSign(typeIndex);

  // Signs of one kind share the range that somebody has chosen. Until then each shows its newest data.
  const chosen = useRef<{ calendar?: AskedRange; glucose?: AskedRange }>({});
  const show = (next: AskedRange) => {
    chosen.current[kindOf(typeIndex)] = next;
    void load(typeIndex, next);
  };

  const wantedFor = (sign: TypeIndex) => {
    const wanted = chosen.current[kindOf(sign)];
    // A month of nights is another one than a month of days.
    return wanted && 'rangeType' in wanted ? sameRangeOf(wanted, sign) : wanted;
  };
  /** The last days up to today go on with the days: what people write down now belongs to them. */
  const goOnFrom = (formerDay: string) => {
    const days = wantedFor(TYPE_INDEX.glucose) ?? rangeOfSign(TYPE_INDEX.glucose);
    if (!('dateRange2' in days) || days.glucoseSearchKey === -1) return;
    if (!dayjs(days.dateRange2[1]).isSame(formerDay, 'day')) return;
    const next = daysUpToToday(days.glucoseSearchKey);
    chosen.current.glucose = next;
    if (typeIndex === TYPE_INDEX.glucose || (isHome && AppGlobal.glucose)) void load(TYPE_INDEX.glucose, next);
  };
  const readAnew = (sign: TypeIndex) => {
    const isNewest = isHome && kindOf(sign) === 'calendar' && !chosen.current.calendar;
    return open(sign, isNewest ? undefined : renewed(wantedFor(sign) ?? rangeOfSign(sign)));
  };
  /** The sign on show comes first: the database answers one question after the other. */
  const readAll = async () => {
    const reading = readAnew(typeIndex);
    for (const sign of Object.values(TYPE_INDEX)) {
      if (sign !== typeIndex && (sign !== TYPE_INDEX.glucose || AppGlobal.glucose)) void readAnew(sign);
    }
    await reading;
  };
  const begin = () => {
    if (isHome) void readAll();
    else if (isGlucose) void readAnew(typeIndex);
    else if (!given) void load(typeIndex, range);
  };
  const turnTo = (sign: TypeIndex) => {
    const reading = readings[sign];
    const next = wantedFor(sign);
    if (next && !(reading && isSameRange(reading.range, next))) void load(sign, next);
    else if (reading) repeat(reading);
  };

  const former = useRef<{
    typeIndex: TypeIndex;
    toggleChartRefresh: boolean;
    isSyncing: boolean;
    today: string;
  }>(undefined);
  useEffect(() => {
    const before = former.current;
    former.current = { typeIndex, toggleChartRefresh, isSyncing, today };
    if (!before) return begin();
    if (before.today !== today) goOnFrom(before.today);
    if (before.isSyncing && !isSyncing) void (isHome ? readAll() : readAnew(typeIndex)).then(() => setComing(false));
    else if (before.toggleChartRefresh !== toggleChartRefresh) void readAnew(TYPE_INDEX.glucose);
    else if (before.typeIndex !== typeIndex) turnTo(typeIndex);
  });

  const step = (direction: 1 | -1) => {
    const dates = calDateRange(range, direction, typeIndex);
    show('dateRange2' in range ? { ...range, dateRange2: dates } : { ...range, dateRange: dates });
  };
  const onChangeDomainX = ({ x }: ChartWindow) => {
    if ('rangeType' in range) show({ ...range, dateRange: getCorrectDateRange(range.rangeType, ...x) });
  };

  const isLast = isLastRange(range, typeIndex, dayjs(today).endOf('day').valueOf());
  const rangeText = getCurrentRangeText(range);
  return (
    <View style={[styles.viewer, containerStyle]}>
      <View style={{ backgroundColor: BACKGROUND_COLOR[typeIndex] }}>
        {'dateRange2' in range ? (
          <GlucoseTabs
            chosen={range.glucoseSearchKey}
            onChoose={(days) => days !== range.glucoseSearchKey && show(daysUpToToday(days))}
            onSearch={() => setSheet('search')}
          />
        ) : (
          <RangeTabs
            chosen={range.rangeType}
            onChoose={(rangeType) =>
              rangeType !== range.rangeType &&
              show({ rangeType, dateRange: changeRangeType(range, rangeType, typeIndex, dayjs()) })
            }
          />
        )}
        <View style={styles.bar}>
          <StepButton name={spoken('previous')} icon={images.btn_chart_pre_wh} onPress={() => step(-1)} />
          <TouchableOpacity
            accessibilityRole="button"
            disabled={'dateRange2' in range}
            onPress={() => setSheet('calendar')}
            style={styles.range}
          >
            <Text style={styles.rangeText}>{rangeText}</Text>
          </TouchableOpacity>
          <StepButton
            name={spoken('next')}
            icon={images.btn_chart_next_wh}
            isDisabled={isLast}
            onPress={() => step(1)}
          />
        </View>
      </View>
      <Chart
        typeIndex={typeIndex}
        reading={readings[typeIndex]}
        hasData={known[typeIndex] ?? (loading[typeIndex] === false ? false : null)}
        isLoading={loading[typeIndex] ?? false}
        isComing={isComing}
        onChangeDomainX={onChangeDomainX}
      />
      {'rangeType' in range && (
        <CalendarPicker
          isVisible={sheet === 'calendar'}
          rangeType={range.rangeType}
          // The six weeks of a month's nights may begin in the year before.
          dateRange={sameRangeOf(range, TYPE_INDEX.heartRate).dateRange}
          onSelectDate={([day]) => show({ ...range, dateRange: rangeOf(range.rangeType, day, typeIndex) })}
          onClose={() => setSheet(null)}
        />
      )}
      {sheet === 'search' && 'dateRange2' in range && (
        <GlucoseSearch
          dates={range.dateRange2}
          onClose={() => setSheet(null)}
          onSearch={(dates) => {
            setSheet(null);
            show(searchOf(dates));
          }}
        />
      )}
    </View>
  );
}

interface StepProps {
  name: string;
  icon: ImageSourcePropType;
  isDisabled?: boolean;
  onPress: () => void;
}

const StepButton = ({ name, icon, isDisabled = false, onPress }: StepProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={name}
    disabled={isDisabled}
    onPress={onPress}
    style={styles.step}
  >
    <Image source={icon} style={[styles.icon, isDisabled && styles.faded]} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  viewer: { width: DEVICE_W, height: 475, backgroundColor: color.ground },
  bar: { height: 50, flexDirection: 'row' },
  step: { width: 56, alignItems: 'center', justifyContent: 'center' },
  icon: { width: size.icon, height: size.icon },
  faded: { opacity: 0.4 },
  range: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  rangeText: { ...text.body, color: color.white, textAlign: 'center' },
});
