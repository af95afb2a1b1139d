/*
 * Lays out a flat list as rows of equal columns and draws the line of weekday names that can stand
 * above it. The caller's function draws each cell, and both parts share the same row direction and
 * equal flex, which keeps names and days aligned.
 */
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { Text } from '../text/Text';
import { color, text } from '../theme';
import { useGridKeys } from './useGridKeys';

/**
 * Each number ends a translation key; `as const` keeps them literal, so the keys are exact too.
 */
const DAYS = [0, 1, 2, 3, 4, 5, 6] as const;

interface Props<Item> {
  items: readonly Item[];
  /**
   * Must divide the number of items: 35 in 7 columns give 5 rows, but 10 in 4 give a length of
   * 2.5, cut to 2 rows, and the last two items vanish.
   */
  columns: number;
  rowStyle: StyleProp<ViewStyle>;
  /** Draws a cell, which fills its place with `flex: 1`. */
  children: (item: Item) => ReactNode;
}

/** Rows of equal cells. */
export function CalendarGrid<Item>({ items, columns, rowStyle, children }: Props<Item>) {
  const keys = useGridKeys(columns);
  return (
    <View {...keys}>
      {Array.from({ length: items.length / columns }, (_, row) => (
        <View key={row} style={[styles.row, rowStyle]}>
          {items.slice(row * columns, (row + 1) * columns).map((item, column) => (
            <Fragment key={column}>{children(item)}</Fragment>
          ))}
        </View>
      ))}
    </View>
  );
}

export const WeekDays = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, styles.days, style]}>
    {DAYS.map((day) => (
      <Text key={day} style={styles.day}>
        {I18n.t(`calendar.days.${day}`)}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  days: { alignItems: 'center' },
  day: { ...text.caption, flex: 1, color: color.inkMuted, textAlign: 'center' },
});
