import { useMemo } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { QuestionnaireRecord } from '../questionnaireService';
import { heightOf, QuestionnaireCard } from './QuestionnaireCard';

const GAP = 12;

/** Hundreds of questionnaires scroll, since the height of each is known. */
export function QuestionnaireCards({ records }: { records: readonly QuestionnaireRecord[] }) {
  const places = useMemo(() => {
    let offset = GAP;
    return records.map((record, index) => {
      const length = heightOf(record) + GAP;
      offset += length;
      return { length, offset: offset - length, index };
    });
  }, [records]);
  return (
    <FlatList
      data={records}
      keyExtractor={({ index }) => String(index)}
      getItemLayout={(_records, index) => places[index] ?? { length: 0, offset: 0, index }}
      renderItem={({ item }) => <QuestionnaireCard record={item} />}
      initialNumToRender={10}
      maxToRenderPerBatch={5}
      windowSize={7}
      contentContainerStyle={styles.cards}
    />
  );
}

const styles = StyleSheet.create({ cards: { padding: 16, paddingTop: GAP, gap: GAP } });
