/*
 * Lets people pick a first and a last day and hands the span on as dates. While the page is open
 * both days are kept as text; confirm turns them into the start of the first day and the end of
 * the last. The order of the days is checked at each pick, the length only on confirm, so a span
 * that is too long can stand in the fields until then.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { OutlinedDate } from '../../../components/fields/OutlinedFields';
import { FilterPage } from '../../../components/page/FilterPage';
import { SlidingPage } from '../../../components/page/SlidingPage';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import type { DateRange } from '../chartTypes';

/**
 * Year first and padded with zeros, so that comparing the texts also compares the days: 2026/09/30
 * sorts before 2026/10/01.
 */
const FORMAT = 'YYYY/MM/DD';
/**
 * Both ends count as days. From 12/01 to 12/30 the difference is 29 and passes; to 12/31 it is 30
 * and is refused.
 */
const LONGEST = 30;
/** Lets the sheet with the dates go before an alert comes. */
const PAUSE = 200;
const alertLater = (content: string) => void setTimeout(() => showAlert({ content }), PAUSE);

interface Props {
  dates: DateRange;
  onClose: () => void;
  onSearch: (dates: DateRange) => void;
}

/** Asks for a span of at most 30 days. */
export function GlucoseSearch({ dates, onClose, onSearch }: Props) {
  // Read from dates only when the page opens; a later change of that prop doesn't touch the
  // fields.
  const [span, setSpan] = useState(() => ({
    start: dayjs(dates[0]).format(FORMAT),
    end: dayjs(dates[1]).format(FORMAT),
  }));
  const title = I18n.t('glucose.manager.search.title');

  const take = (day: Partial<typeof span>) => {
    const next = { ...span, ...day };
    // A refused pick leaves span as it was. Equal days pass, which makes a span of one day.
    if (next.start > next.end) alertLater(I18n.t('glucose.manager.error.datesCompare'));
    else setSpan(next);
  };
  const confirm = () => {
    // Both are local midnights, so the end has to be moved to the close of its day, or the last
    // day would be left out of the search.
    const [start, end] = [dayjs(span.start), dayjs(span.end)];
    // Counted in days of the calendar: one of them may have 23 or 25 hours.
    if (end.diff(start, 'day') >= LONGEST) alertLater(I18n.t('glucose.manager.error.datesOver'));
    else onSearch([start.toDate(), end.endOf('day').toDate()]);
  };

  return (
    <SlidingPage name={title} onClose={onClose}>
      <FilterPage title={title} onClose={onClose} onConfirm={confirm}>
        <Text style={styles.info}>{I18n.t('glucose.manager.search.info')}</Text>
        <OutlinedDate
          name={I18n.t('glucose.manager.search.startDate')}
          format={FORMAT}
          date={span.start}
          onChange={(start) => take({ start })}
        />
        <OutlinedDate
          name={I18n.t('glucose.manager.search.endDate')}
          format={FORMAT}
          date={span.end}
          onChange={(end) => take({ end })}
        />
      </FilterPage>
    </SlidingPage>
  );
}

const styles = StyleSheet.create({ info: { ...text.sub, marginBottom: 24, color: color.white } });
