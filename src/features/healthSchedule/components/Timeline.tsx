import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { PagedList, type Paging } from '../../../components/page/PagedList';
import type { CalendarItem } from '../healthScheduleService';
import { type Day, timelineRows } from '../timelineRows';
import { TimelineLine } from './TimelineLine';

interface Props extends Paging {
  days: readonly Day[];
  onOpen: (entry: CalendarItem, date: string) => void;
}

/** The records of a year under their dates. */
export function Timeline({ days, onOpen, ...paging }: Props) {
  const rows = useMemo(() => timelineRows(days), [days]);
  return (
    <PagedList
      {...paging}
      data={rows}
      keyExtractor={(_row, index) => String(index)}
      getItemLayout={(_rows, index) => {
        const { top = 0, height = 0 } = rows[index] ?? {};
        return { length: height, offset: PADDING + top, index };
      }}
      renderItem={({ item }) => <TimelineLine date={item.date} entry={item.entry} onOpen={onOpen} />}
      initialNumToRender={16}
      maxToRenderPerBatch={10}
      windowSize={5}
      contentContainerStyle={styles.content}
    />
  );
}

const PADDING = 16;

const styles = StyleSheet.create({ content: { paddingTop: PADDING } });
