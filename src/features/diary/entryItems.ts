import type { DiaryEntry } from './diaryService';
import type { ItemMap, ListedItem } from './itemGroups';

export interface RecordedItem extends ListedItem {
  severity: number;
}

/** What an entry holds of the items that the person wants to see, in their own order. */
export function entryItems({ items }: DiaryEntry, settingList: ItemMap) {
  const diaryItems = items
    .flatMap(({ itemId, severity }): RecordedItem | [] => {
      const item = settingList[itemId];
      return item?.selected ? { ...item, severity: severity ?? 0 } : [];
    })
    .sort((one, other) => one.index - other.index);
  const of = (wanted: string) => diaryItems.filter(({ category }) => category === wanted);
  return { moods: of('DiaryC-Mood'), habits: of('DiaryC-Habit'), symptoms: of('DiaryC-Symptom') };
}
