import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../../components/text/Text';
import { color, size, space, text } from '../../components/theme';
import { RANGE_TYPES, type RangeType } from '../../core/appConstants';
import { BACKGROUND_COLOR } from '../charts/vitalSigns';
import { type GroupName, groups, periodOf, type Sheet } from './chartGroups';

interface TabsProps<Name extends string> {
  names: readonly Name[];
  chosen: Name;
  onChoose: (name: Name) => void;
}

const Tabs = <Name extends string>({ names, chosen, onChoose }: TabsProps<Name>) => (
  <ScrollView horizontal role="tablist" showsHorizontalScrollIndicator={false} style={styles.tabs}>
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
  </ScrollView>
);

const groupNames = Object.keys(groups) as GroupName[];
const rangeTypes = Object.values(RANGE_TYPES);

/** Shows every chart in each of its sizes, with what the local database holds. */
export function ChartSamples() {
  const [group, setGroup] = useState(groupNames[0]!);
  const [rangeType, setRangeType] = useState<RangeType>('week');
  const [date, setDate] = useState(() => new Date());
  const [sheets, setSheets] = useState<Sheet[]>([]);

  useEffect(() => {
    let isWanted = true;
    void groups[group](rangeType, periodOf(group, rangeType, date)).then((next) => {
      if (isWanted) setSheets(next);
    });
    return () => {
      isWanted = false;
    };
  }, [group, rangeType, date]);

  const step = (count: number) => setDate(dayjs(date).add(count, rangeType).toDate());
  const period = periodOf(group, rangeType, date).map((day) => dayjs(day).format('YYYY/MM/DD'));
  return (
    <ScrollView>
      <Tabs names={groupNames} chosen={group} onChoose={setGroup} />
      <Tabs names={rangeTypes} chosen={rangeType} onChoose={setRangeType} />
      <View style={styles.period}>
        <TouchableOpacity accessibilityRole="button" onPress={() => step(-1)} style={styles.tab}>
          <Text style={text.body}>Previous</Text>
        </TouchableOpacity>
        <Text style={text.caption}>{period.join(' ~ ')}</Text>
        <TouchableOpacity accessibilityRole="button" onPress={() => step(1)} style={styles.tab}>
          <Text style={text.body}>Next</Text>
        </TouchableOpacity>
      </View>
      {sheets.map(({ typeIndex, charts }, at) => (
        <View key={at}>
          {charts.map((chart, index) => (
            <View
              key={index}
              style={[
                styles.sheet,
                { backgroundColor: typeIndex === undefined ? color.white : BACKGROUND_COLOR[typeIndex] },
              ]}
            >
              {chart}
            </View>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  tabs: { flexGrow: 0, backgroundColor: color.white },
  tab: {
    minWidth: size.row,
    height: size.row,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.m,
  },
  chosen: { fontWeight: 'bold' },
  period: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', backgroundColor: color.white },
  sheet: { alignItems: 'center', marginBottom: space.m, overflow: 'hidden' },
});
