import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { showDate } from '../../../components/dateFormat';
import { Text } from '../../../components/text/Text';
import { color, lift, radius, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { CalendarItem } from '../healthScheduleService';
import { DATE_HEIGHT, ENTRY_HEIGHT, type TimelineRow } from '../timelineRows';

const CHECKUP = { icon: images.ic_calendar_healthreport, name: 'healthSchedule.healthCheck' } as const;
const PASSBOOK = { icon: images.ic_calendar_bankbook, name: 'healthSchedule.healthBook' } as const;
const BOOKING = { icon: images.ic_calendar_appointment, name: 'healthSchedule.resvItem' } as const;

function signOf({ dataType }: CalendarItem) {
  if (dataType === 'healthBook') return PASSBOOK;
  return dataType === 'healthReport' || dataType === 'bookingHealth' ? CHECKUP : BOOKING;
}

interface Props extends Pick<TimelineRow, 'date' | 'entry'> {
  onOpen: (entry: CalendarItem, date: string) => void;
}

/** A date, or a record that opens. Each draws its own part of the line behind them. */
export const TimelineLine = memo(function TimelineLine({ date, entry, onOpen }: Props) {
  if (!entry) {
    return (
      <View style={styles.date}>
        <View style={styles.line} />
        <View style={styles.pill}>
          <Text accessibilityRole="header" style={styles.day}>
            {showDate(date, 'MM/DD')}
          </Text>
        </View>
      </View>
    );
  }
  const { icon, name } = signOf(entry);
  return (
    <TolvyTouchableOpacity
      accessibilityRole="link"
      accessibilityLabel={`${I18n.t(name)} ${entry.name}`}
      activeOpacity={0.6}
      onPress={() => onOpen(entry, date)}
      style={styles.entry}
    >
      <View style={styles.line} />
      <Image source={icon} style={styles.icon} />
      <View style={styles.box}>
        <Text numberOfLines={1} style={styles.name}>
          {entry.name}
        </Text>
      </View>
    </TolvyTouchableOpacity>
  );
});

const styles = StyleSheet.create({
  line: { position: 'absolute', top: 0, bottom: 0, left: 45, width: 1, backgroundColor: '#DFDFDF' },
  date: { height: DATE_HEIGHT, paddingVertical: 16 },
  pill: {
    width: 59,
    height: 30,
    marginLeft: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: color.tint,
  },
  day: { ...text.sub, color: color.primary, fontWeight: 'bold' },
  entry: { height: ENTRY_HEIGHT, flexDirection: 'row', paddingRight: 16 },
  icon: { width: 33, height: 33, marginTop: 3.5, marginLeft: 29, marginRight: 13 },
  box: {
    ...lift,
    flex: 1,
    height: 40,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: radius.box,
    backgroundColor: color.white,
  },
  name: { ...text.body, color: color.ink },
});
