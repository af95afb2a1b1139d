import dayjs, { type Dayjs } from 'dayjs';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppGlobal } from '../../core/AppGlobal';
import { spoken } from '../../i18n/spokenNames';
import { CalendarGrid, WeekDays } from './CalendarGrid';
import { CalendarHeader } from './CalendarHeader';
import { calendarDays, firstOfMonth, monthTitle } from './calendarMonth';
import { parseDate } from '../dateFormat';
import { Text } from '../text/Text';
import { color } from '../theme';

interface ChosenDay {
  year: number;
  /** From 1 to 12. */
  month: number;
  selectDate: number;
  isSpecial: boolean;
}

interface Props {
  year?: number;
  /** From 1 to 12. */
  month?: number;
  /** The days of the month that can be chosen. */
  validDays?: readonly number[];
  /** More of them, of the special kind. */
  specialValidDays?: readonly number[];
  /** The day that is chosen to begin with, -1 for none. */
  selectDate?: number;
  /** The chosen day as its owner keeps it, like "2026-3-5", "" for none. Without it the calendar keeps the choice. */
  checkDate?: string;
  /** "YYYY/MM/DD" of an existing reservation, "" for none. Keeps what it was at first. */
  resvDate?: string;
  preMonth?: () => void;
  nextMonth?: () => void;
  getCurrentDate?: (day: ChosenDay) => void;
  /** Takes the place of the weeks. */
  children?: ReactNode;
}

/** A month of bookable days. Its owner turns the months; the chosen day keeps its own. */
export function CalendarSelector({
  year = dayjs().year(),
  month = dayjs().month() + 1,
  validDays = [],
  specialValidDays = [],
  selectDate = -1,
  resvDate = '',
  preMonth = () => {},
  nextMonth = () => {},
  getCurrentDate,
  checkDate: given,
  children,
}: Props) {
  const [pressed, setCheckDate] = useState(`${year}-${month}-${selectDate}`);
  const checkDate = given ?? pressed;
  const [reserved] = useState(() => parseDate(resvDate, 'YYYY/MM/DD'));
  const today = dayjs();
  const first = firstOfMonth(year, month - 1);
  const days = calendarDays(first);

  const doSelectDate = (day: number, isSpecial: boolean) => {
    const text = `${year}-${month}-${day}`;
    if (text === checkDate) return;
    setCheckDate(text);
    getCurrentDate?.({ year, month, selectDate: day, isSpecial });
  };

  const drawDay = (date: Dayjs) => {
    const day = date.date();
    const isInMonth = date.isSame(first, 'month');
    const isValid = isInMonth && validDays.includes(day);
    const isSpecial = isInMonth && !isValid && specialValidDays.includes(day);
    const isChosen = (isValid || isSpecial) && checkDate === `${year}-${month}-${day}`;
    const isToday = date.isSame(today, 'day');
    const isReserved = reserved !== null && date.isSame(reserved, 'day');
    const name = [
      date.format(AppGlobal.formatDate),
      isToday && spoken('today'),
      isReserved && spoken('reserved'),
      isSpecial && spoken('special'),
    ];
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={name.filter(Boolean).join(' ')}
        accessibilityState={{ selected: isChosen }}
        aria-pressed={isChosen}
        disabled={!isValid && !isSpecial}
        onPress={() => doSelectDate(day, isSpecial)}
        style={styles.cell}
      >
        <View
          style={[styles.box, isReserved && styles.reserved, isToday && styles.today, isChosen && styles.chosenBox]}
        >
          <Text
            style={[
              styles.digits,
              isValid && styles.valid,
              isSpecial && styles.special,
              (isReserved || isChosen) && isValid && styles.onColour,
            ]}
          >
            {isValid || isSpecial ? day : <Text style={styles.closed}>{day}</Text>}
          </Text>
        </View>
      </Pressable>
    );
  };

  return (
    <View style={styles.calendar}>
      <CalendarHeader title={monthTitle(first)} onPrevious={preMonth} onNext={nextMonth} style={styles.header} />
      <View style={styles.grid}>
        <WeekDays style={styles.weekDays} />
        {children ? (
          <View style={{ height: (days.length / 7) * WEEK }}>{children}</View>
        ) : (
          <CalendarGrid items={days} columns={7} rowStyle={styles.week}>
            {drawDay}
          </CalendarGrid>
        )}
      </View>
    </View>
  );
}

const WEEK = 50;

const styles = StyleSheet.create({
  calendar: { paddingBottom: 12, backgroundColor: color.band },
  header: { height: 50 },
  grid: { marginHorizontal: 21 },
  weekDays: { height: 47 },
  week: { height: WEEK },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: '80%',
    height: '80%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: color.white,
  },
  reserved: { backgroundColor: color.accent },
  today: { borderWidth: 1, borderColor: color.gridBlue },
  chosenBox: { borderWidth: 0, backgroundColor: color.gridBlue },
  digits: { fontSize: 16, lineHeight: 20 },
  // Within the line of the others, so that all digits of a week stand on it.
  closed: { fontSize: 14, lineHeight: 14, color: color.closedDay },
  valid: { color: color.gridBlue },
  special: { color: color.specialDay },
  onColour: { color: color.white },
});
