/*
 * Loads and shows the charts of one group at a time, under two rows of tabs: one for the group,
 * one for the range in days. ChartSamples holds the chosen group, and GroupSamples holds the range
 * and a day, from which periodOf derives the period. A change of either runs load again, and the
 * sheets that come back replace the ones on screen.
 */
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../../components/text/Text';
import { color, size, space, text } from '../../components/theme';
import { BACKGROUND_COLOR } from '../charts/vitalSigns';
import { type Group, groups, type Sheet } from './chartGroups';

interface TabsProps {
  names: readonly string[];
  chosen: string;
  onChoose: (name: string) => void;
}

/**
 * Keeps no choice itself: the caller passes the chosen name and must store the one that onChoose
 * reports. The names serve as keys as well, so they may not repeat.
 */
export const Tabs = ({ names, chosen, onChoose }: TabsProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.tabs}>
    <View role="tablist" style={styles.row}>
      {names.map((name) => (
        <TouchableOpacity
          key={name}
          accessibilityRole="tab"
          aria-selected={name === chosen}
          onPress={() => onChoose(name)}
          style={styles.tab}
        >
          <Text style={[text.body, name === chosen && styles.chosen]}>{name}</Text>
        </TouchableOpacity>
      ))}
    </View>
  </ScrollView>
);

function GroupSamples({ group: { ranges, periodOf, load } }: { group: Group }) {
  // Starts on the second range; with fewer than two the range is an empty string and no tab is
  // marked.
  const [range, setRange] = useState(ranges[1] ?? '');
  const [day, setDay] = useState(() => new Date());
  const [sheets, setSheets] = useState<Sheet[]>([]);

  // The functions from the group are dependencies too, so they must stay the same between renders,
  // or each render would load again.
  useEffect(() => {
    // Loads can finish out of order. The cleanup turns the flag off when the range or the day
    // changes or the component goes away, so a late answer cannot overwrite newer sheets. Until
    // the new ones arrive, the old ones stay.
    let isWanted = true;
    void load(range, periodOf(range, day)).then((next) => {
      if (isWanted) setSheets(next);
    });
    return () => {
      isWanted = false;
    };
  }, [load, periodOf, range, day]);

  const [start, end] = periodOf(range, day);
  // A range that is empty or no number counts as 1 day. Next moves the day on from the end by this
  // much: with '7' and an end on the 7th, it becomes the 14th. Previous needs no length, as it
  // takes the day before the start.
  const days = Number(range) || 1;
  return (
    <>
      <Tabs names={ranges} chosen={range} onChoose={setRange} />
      <View style={[styles.row, styles.period]}>
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => setDay(dayjs(start).subtract(1, 'day').toDate())}
          style={styles.tab}
        >
          <Text style={text.body}>Previous</Text>
        </TouchableOpacity>
        <Text style={text.caption}>{[start, end].map((date) => dayjs(date).format('YYYY/MM/DD')).join(' ~ ')}</Text>
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => setDay(dayjs(end).add(days, 'day').toDate())}
          style={styles.tab}
        >
          <Text style={text.body}>Next</Text>
        </TouchableOpacity>
      </View>
      {sheets.map(({ typeIndex, chart }, index) => {
        // Compared with undefined because 0 is a valid index and must get its own colour.
        const backgroundColor = typeIndex === undefined ? color.white : BACKGROUND_COLOR[typeIndex];
        return (
          <View key={index} style={[styles.sheet, { backgroundColor }]}>
            {chart}
          </View>
        );
      })}
    </>
  );
}

/** Shows every chart in each of its sizes, with what the local database holds. */
export function ChartSamples() {
  // The names are the tabs and also pick the group. Since the name is the key of GroupSamples,
  // switching groups mounts a new one, with range, day and sheets back at their start.
  const names = groups.map((group) => group.name);
  const [chosen, setChosen] = useState(names[0] ?? '');
  return (
    <ScrollView>
      <Tabs names={names} chosen={chosen} onChoose={setChosen} />
      {groups.map((group) => group.name === chosen && <GroupSamples key={group.name} group={group} />)}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  tabs: { flexGrow: 0, flexShrink: 0, backgroundColor: color.white },
  row: { flexDirection: 'row', alignItems: 'center' },
  tab: {
    minWidth: size.row,
    height: size.row,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.m,
  },
  chosen: { fontWeight: 'bold' },
  period: { justifyContent: 'space-between', backgroundColor: color.white },
  sheet: { alignItems: 'center', marginBottom: space.m, overflow: 'hidden' },
});
