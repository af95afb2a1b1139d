import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { showDate } from '../dateFormat';
import { FailedLoad } from '../page/FailedLoad';
import { Text } from '../text/Text';
import { color, text } from '../theme';
import { type BookableDay, bookableDays, MONTH } from './bookableDays';
import { CalendarSelector } from './CalendarSelector';

interface Props<Day> {
  /** The month on show, "YYYY-MM". Its owner loads its days. */
  month: string;
  onMonth: (month: string) => void;
  /** The days with free places; those of other months and those that are over are left out. Undefined while they load. */
  days?: readonly Day[];
  hasFailed?: boolean;
  onRetry: () => void;
  /** The date of the chosen day, "" for none. */
  chosen: string;
  onDay: (day: Day) => void;
  /** The date of an existing reservation. */
  reserved?: string;
  failedText?: string;
  /** Says that the month has no free day. */
  emptyText?: string;
  /** What the chosen day offers. It shows while that day can be seen and booked. */
  children?: ReactNode;
}

/** A month to book a day in. */
export function BookableMonth<Day extends BookableDay>({
  month,
  onMonth,
  days,
  hasFailed = false,
  onRetry,
  chosen,
  onDay,
  reserved,
  failedText,
  emptyText,
  children,
}: Props<Day>) {
  const first = dayjs(month);
  const offered = hasFailed ? [] : bookableDays(days ?? [], month);
  const numbers = (isSpecial: boolean) => offered.filter((day) => day.isSpecial === isSpecial).map((day) => day.number);
  const turn = (step: number) => () => onMonth(first.add(step, 'month').format(MONTH));
  const chosenDay = showDate(chosen, 'YYYY-M-D', '');
  const isChosenShown = offered.some(({ number }) => chosenDay === `${first.format('YYYY-M')}-${number}`);
  return (
    <View>
      <CalendarSelector
        year={first.year()}
        month={first.month() + 1}
        validDays={numbers(false)}
        specialValidDays={numbers(true)}
        checkDate={chosenDay}
        resvDate={showDate(reserved, 'YYYY/MM/DD', '')}
        preMonth={turn(-1)}
        nextMonth={turn(1)}
        getCurrentDate={({ selectDate }) => {
          const found = offered.find(({ number }) => number === selectDate);
          if (found) onDay(found.day);
        }}
      >
        {hasFailed && <FailedLoad text={failedText} onRetry={onRetry} />}
      </CalendarSelector>
      {emptyText !== undefined && days && !hasFailed && offered.length === 0 && (
        <Text style={styles.empty}>{emptyText}</Text>
      )}
      {isChosenShown && children}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { ...text.sub, marginVertical: 24, marginHorizontal: 16, color: color.inkSoft, textAlign: 'center' },
});
