/*
 * Shows the booking calendar and the period picker with made-up data that is counted from today,
 * so that the samples do not run out of date. BookingMonth plays the part of a booking screen: it
 * holds the month, the day and the slot, passes them down, and resets the narrower choice when the
 * wider one changes. Periods keeps a date range and opens the picker for one range type at a time.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { BookableMonth } from '../../components/calendar/BookableMonth';
import { CalendarPicker } from '../../components/calendar/CalendarPicker';
import { SlotButtons } from '../../components/calendar/SlotButtons';
import { NoteStrip } from '../../components/page/NoteStrip';
import { Text } from '../../components/text/Text';
import { text } from '../../components/theme';
import { RANGE_TYPES, type RangeType } from '../../core/appConstants';
import { I18n } from '../../i18n/I18n';
import { spoken } from '../../i18n/spokenNames';
import { DemoButton } from './DemoButton';
import { Sample } from './Sample';

/**
 * Read once as the module loads, so the bookable days, the reserved day and the failing month all
 * count from the same moment. In the days below, a weekday number divisible by 6 drops out, which
 * is Sunday (0) and Saturday (6), and Wednesday (3) is marked special.
 */
const today = dayjs();
/**
 * Year before month with a fixed width makes these texts sort by time, which the filter below
 * needs for its comparison.
 */
const inMonth = (months: number) => today.add(months, 'month').format('YYYY-MM');
/** The last days of this month and some of the next; then a month without any, and one that fails to load. */
const days = Array.from({ length: 45 }, (_, at) => today.add(at, 'day'))
  .filter((day) => day.day() % 6 !== 0 && day.format('YYYY-MM') <= inMonth(1))
  .map((day) => ({ date: day.format('YYYY/MM/DD'), isSpecial: day.day() === 3 }));
/**
 * The ids are what BookingMonth compares with its chosen slot, so they must differ within this
 * list.
 */
const slots = [
  {
    id: 1,
    text: '09:00  ~ 09:30 . 陳治療師 . 0 個名額',
    isDisabled: true,
    state: I18n.t('bookingDate.fulfilledQuota'),
  },
  { id: 2, text: '10:00  ~ 10:30 . 陳治療師 . 1 個名額' },
  { id: 3, text: '14:00  ~ 14:30 . 吳治療師 . 2 個名額' },
];
const places = [
  { id: 1, text: '南港園區 08:00~10:00 (12個名額)', isFilled: true, state: spoken('reserved') },
  { id: 2, text: '臺北總公司 13:30~15:30 (8個名額)', note: '加做噪音作業特殊體檢' },
];

/**
 * Joining three pieces with '3' puts the number in twice: prefix, 3, infix, 3, suffix.
 */
const note = (['Prefix', 'Infix', 'Suffix'] as const).map((part) => I18n.t(`bookingDate.notice${part}Msg`)).join('3');

const BookingMonth = () => {
  const [month, setMonth] = useState(inMonth(0));
  // The month three ahead counts as failed until the first retry; after that it stays repaired for
  // as long as this component is mounted.
  const [isRepaired, setRepaired] = useState(false);
  const [chosen, setChosen] = useState('');
  // Undefined means no slot yet, which keeps the create button disabled.
  const [slot, setSlot] = useState<number>();
  // The same slots are offered for every day, so without the reset a slot picked for one day would
  // still look chosen on the next. An empty date stands for no day.
  const choose = (date: string) => {
    setChosen(date);
    setSlot(undefined);
  };
  return (
    <Sample title="BookableMonth" isWide>
      <NoteStrip text={note} />
      <BookableMonth
        month={month}
        onMonth={(next) => {
          // Moving to another month also drops the day and the slot, as the chosen day belongs to
          // the month just left.
          setMonth(next);
          choose('');
        }}
        days={days}
        hasFailed={month === inMonth(3) && !isRepaired}
        onRetry={() => setRepaired(true)}
        chosen={chosen}
        onDay={({ date }) => choose(date)}
        reserved={today.add(1, 'day').format('YYYY/MM/DD')}
        failedText={I18n.t('bookingDate.fetchDatesError')}
        emptyText={I18n.t('bookingDate.emptyMsg')}
      >
        <SlotButtons
          kind="choice"
          slots={slots.map((one) => ({ ...one, isFilled: one.id === slot }))}
          onPress={({ id }) => setSlot(id)}
        />
        <SlotButtons slots={places} onPress={console.log} />
      </BookableMonth>
      <SlotButtons
        slots={[
          { id: 'create', text: I18n.t('bookingCalendar.create'), isFilled: true, isDisabled: slot === undefined },
        ]}
        onPress={console.log}
      />
    </Sample>
  );
};

const Periods = () => {
  // Doubles as the visibility of the picker: a type opens it, null closes it.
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
