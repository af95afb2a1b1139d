import dayjs from 'dayjs';
import { useState } from 'react';
import { CalendarPicker } from '../../components/calendar/CalendarPicker';
import { CalendarSelector } from '../../components/calendar/CalendarSelector';
import { Text } from '../../components/text/Text';
import { text } from '../../components/theme';
import { RANGE_TYPES, type RangeType } from '../../core/appConstants';
import { DemoButton } from './DemoButton';
import { Sample } from './Sample';

const bookable = [3, 4, 5, 10, 11, 12, 17, 18, 19, 24, 25, 26];
const special = [6, 13, 20, 27];

const BookingMonth = () => {
  const [month, setMonth] = useState(dayjs().startOf('month'));
  return (
    <Sample title="CalendarSelector" isWide>
      <CalendarSelector
        year={month.year()}
        month={month.month() + 1}
        validDays={bookable}
        specialValidDays={special}
        resvDate={dayjs().date(18).format('YYYY/MM/DD')}
        preMonth={() => setMonth(month.subtract(1, 'month'))}
        nextMonth={() => setMonth(month.add(1, 'month'))}
        getCurrentDate={console.log}
      />
    </Sample>
  );
};

const Periods = () => {
  const [rangeType, setRangeType] = useState<RangeType | null>(null);
  const [dateRange, setDateRange] = useState<[Date, Date]>([new Date(), new Date()]);
  return (
    <Sample title="CalendarPicker">
      <Text style={text.body}>{dateRange.map((date) => dayjs(date).format('YYYY/MM/DD')).join(' ~ ')}</Text>
      {Object.values(RANGE_TYPES).map((type) => (
        <DemoButton key={type} label={`Pick a ${type}`} onPress={() => setRangeType(type)} />
      ))}
      <CalendarPicker
        isVisible={rangeType !== null}
        rangeType={rangeType ?? undefined}
        dateRange={dateRange}
        onSelectDate={setDateRange}
        onClose={() => setRangeType(null)}
      />
    </Sample>
  );
};

export const CalendarSamples = () => (
  <>
    <BookingMonth />
    <Periods />
  </>
);
