/*
 * Draws one cell of the picker's grid as a button, for a day as well as for a month or year.
 * Whether it is selected is worked out from the chosen period on each render, so the cell keeps no
 * state. That result and the cell's flag are merged into one `look`, which then picks the box
 * style, the label style and whether the cell is disabled.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppGlobal } from '../../core/AppGlobal';
import type { RangeType } from '../../core/appConstants';
import { spoken } from '../../i18n/spokenNames';
import { type CalendarCell, hasDays } from './calendarPages';
import { Text } from '../text/Text';
import { color, text } from '../theme';

interface Props {
  cell: CalendarCell;
  rangeType: RangeType;
  selectDateRange?: readonly [Date, Date];
  onSelectedDate: () => void;
}

/**
 * The visible label can be too short to be understood alone: a month gets its year, and a day its
 * full date, since one page can hold the same number from two months. A year's label is enough.
 */
function spokenDate({ date, label, flag }: CalendarCell, rangeType: RangeType) {
  if (rangeType === 'year') return label;
  if (rangeType === 'month') return `${date.year()} ${label}`;
  const day = date.format(AppGlobal.formatDate);
  return flag === 'isCurrent' ? `${day} ${spoken('today')}` : day;
}

export function CalendarPickerCell({ cell, rangeType, selectDateRange, onSelectedDate }: Props) {
  const { date, label, flag } = cell;
  // Both ends belong to the period, so in a week from the 20th to the 26th each of the seven days
  // is selected.
  const isSelected =
    selectDateRange !== undefined && !date.isBefore(selectDateRange[0]) && !date.isAfter(selectDateRange[1]);
  const isDay = hasDays(rangeType);
  // A week is drawn as one strip: its cells fill their width with square corners, and just Sunday
  // (0) and Saturday (6) are rounded on their outer side.
  const isBand = isSelected && rangeType === 'week';
  // Selection outranks the flag, so a later day within the chosen week looks selected and is not
  // disabled, though a press on it does nothing.
  const look = isSelected ? 'isSelected' : flag;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={spokenDate(cell, rangeType)}
      accessibilityState={{ selected: isSelected }}
      aria-pressed={isSelected}
      activeOpacity={0.6}
      // A selected cell stays enabled, or the keyboard would lose its place.
      disabled={look === 'isNotInMonth' || look === 'isAfter'}
      onPress={isSelected ? undefined : onSelectedDate}
      style={styles.cell}
    >
      <View
        style={[
          isDay ? styles.day : styles.period,
          look && styles[look],
          isBand && styles.band,
          isBand && date.day() === 0 && styles.bandStart,
          isBand && date.day() === 6 && styles.bandEnd,
        ]}
      >
        <Text style={[isDay ? styles.dayLabel : styles.periodLabel, look && labelStyles[look]]}>{label}</Text>
      </View>
    </TouchableOpacity>
  );
}

const disk = (diameter: number) =>
  ({
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const;

/**
 * The four `is…` keys are looked up by `look`, here and in `labelStyles`, so they must match its
 * values, even where an entry is empty.
 */
const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  day: disk(40),
  period: disk(50),
  isSelected: { backgroundColor: color.primary },
  isCurrent: { borderWidth: 1, borderColor: color.primary },
  isAfter: { backgroundColor: '#E1E1E1' },
  isNotInMonth: {},
  band: { width: '100%', borderRadius: 0 },
  bandStart: { borderTopLeftRadius: 20, borderBottomLeftRadius: 20 },
  bandEnd: { borderTopRightRadius: 20, borderBottomRightRadius: 20 },
  dayLabel: { ...text.sub, color: color.ink },
  periodLabel: { fontSize: 14, lineHeight: 20, color: color.ink },
});

const labelStyles = StyleSheet.create({
  isSelected: { color: color.white },
  isCurrent: {},
  isAfter: { color: color.white },
  isNotInMonth: { color: color.off },
});
