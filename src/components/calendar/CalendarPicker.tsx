/*
 * Slides a sheet up from the bottom in which a day, week, month or year is picked. Three states
 * work together: `page` is what the grid shows, `today` limits how far it can be turned and which
 * cells are open, and `selectDateRange` holds the choice. A press on a cell only fills that
 * choice; it reaches the owner through `onSelectDate` when the sheet is confirmed. The owner
 * closes the sheet by answering `onClose` with `isVisible` false.
 */
import dayjs from 'dayjs';
import { useState, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppGlobal } from '../../core/AppGlobal';
import type { RangeType } from '../../core/appConstants';
import { useForeground } from '../../core/useForeground';
import { I18n } from '../../i18n/I18n';
import { CalendarGrid, WeekDays } from './CalendarGrid';
import { CalendarHeader } from './CalendarHeader';
import { firstOfMonth } from './calendarMonth';
import { calDisabledNextBtn, getHeaderTitle, getItems, hasDays, periodOf, turnPage } from './calendarPages';
import { CalendarPickerCell } from './CalendarPickerCell';
import { Overlay } from '../overlay/Overlay';
import { SheetBar } from '../pickers/SheetBar';
import { color } from '../theme';
import { useReaderFocus } from '../overlay/readerFocus';
import { useEntrance } from '../overlay/useEntrance';

interface SheetProps {
  /** What is picked: a day, a week, a month or a year. */
  rangeType?: RangeType;
  /** The present period; the sheet opens on the page of its start. */
  dateRange?: readonly [Date, Date];
  /** Takes the first and the last millisecond of the period. */
  onSelectDate?: (range: [Date, Date]) => void;
  /** Runs after every answer: at done, cancel, Escape and back. */
  onClose: () => void;
}

interface Props extends SheetProps {
  isVisible: boolean;
}

/** A sheet to pick a period that has begun. Each showing starts anew. */
export const CalendarPicker = ({ isVisible, ...sheet }: Props) =>
  isVisible && (
    <Overlay onClose={sheet.onClose}>
      <CalendarSheet {...sheet} />
    </Overlay>
  );

/**
 * Kept apart from `CalendarPicker` so that its state lives only as long as it is mounted: hiding
 * the picker unmounts it and drops page and choice.
 */
function CalendarSheet({ rangeType = 'day', dateRange, onSelectDate, onClose }: SheetProps) {
  const [today, setToday] = useState(() => dayjs());
  // Without a `dateRange`, `dayjs(undefined)` is the present moment, so the sheet opens on the
  // current month.
  const [page, setPage] = useState(() => {
    const start = dayjs(dateRange?.[0]);
    return firstOfMonth(start.year(), start.month());
  });
  // Undefined until a cell is pressed, which keeps the confirm button disabled. Being separate
  // from `page`, the choice survives turning the pages.
  const [selectDateRange, setSelectDateRange] = useState<[Date, Date]>();
  const { bottom } = useSafeAreaInsets();
  const box = useRef(null);
  useReaderFocus(box);
  const translateY = useEntrance(500).interpolate(BOUNCE);

  // Renews the day for a sheet that stayed open past midnight; otherwise the cells and the next
  // arrow would go on judging by the old date.
  const handleAppStateChange = () => {
    if (AppGlobal.uid) setToday(dayjs());
  };
  useForeground(handleAppStateChange);

  const onChangeRange = (step: number) => setPage(turnPage(page, rangeType, step));
  // Reports the choice first and closes afterwards. Cancel goes straight to `onClose`, so a choice
  // that was not confirmed is dropped.
  const doConfirmModal = () => {
    if (selectDateRange) onSelectDate?.(selectDateRange);
    onClose();
  };

  // Decides the weekday names, the columns and the heights together; they must change as one,
  // since seven columns belong to days and four to months or years.
  const isDayPage = hasDays(rangeType);
  const title = I18n.t('calendar.selectRange');
  return (
    <View style={styles.overlay}>
      <Animated.View
        ref={box}
        role="dialog"
        aria-modal
        aria-label={title}
        style={[styles.sheet, { paddingBottom: bottom + BOUNCE_ROOM, transform: [{ translateY }] }]}
      >
        <SheetBar
          title={title}
          confirmText={I18n.t('common.done')}
          isConfirmDisabled={!selectDateRange}
          onCancel={onClose}
          onConfirm={doConfirmModal}
        />
        <View style={isDayPage ? styles.dayPage : styles.otherPage}>
          <CalendarHeader
            title={getHeaderTitle(page, rangeType)}
            isDisabledNextBtn={calDisabledNextBtn(page, rangeType, today)}
            onPrevious={() => onChangeRange(-1)}
            onNext={() => onChangeRange(1)}
            style={styles.header}
          />
          <View style={styles.grid}>
            {isDayPage && <WeekDays style={styles.weekDays} />}
            <CalendarGrid
              items={getItems(page, rangeType, today)}
              columns={isDayPage ? 7 : 4}
              rowStyle={isDayPage ? styles.week : styles.row}
            >
              {(cell) => (
                <CalendarPickerCell
                  cell={cell}
                  rangeType={rangeType}
                  selectDateRange={selectDateRange}
                  onSelectedDate={() => setSelectDateRange(periodOf(cell.date, rangeType))}
                />
              )}
            </CalendarGrid>
          </View>
        </View>
      </Animated.View>
    </View>
  );
}

/** The sheet goes on below the window's edge, so that no gap opens while it bounces. */
const BOUNCE_ROOM = 20;
/**
 * Starts 500 below its place, rises 20 above it, sinks to 10 below, rises to 5 above and rests at
 * 0. The highest rise is tied to `BOUNCE_ROOM`, the part of the sheet hidden below the edge.
 */
const BOUNCE = { inputRange: [0, 0.6, 0.75, 0.9, 1], outputRange: [500, -BOUNCE_ROOM, 10, -5, 0] };

/**
 * The page heights are sums to be kept in step: 73 + 37 + 6 × 52 = 422 for a page of six weeks,
 * and 73 + 3 × 64 = 265 for three rows of months or years.
 */
const styles = StyleSheet.create({
  overlay: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden', backgroundColor: 'rgba(255,255,255,0.7)' },
  sheet: { marginBottom: -BOUNCE_ROOM, backgroundColor: color.white },
  dayPage: { height: 422 },
  otherPage: { height: 265 },
  header: { height: 73 },
  grid: { marginHorizontal: 20 },
  weekDays: { height: 37 },
  week: { height: 52 },
  row: { height: 64 },
});
