import { parseLocalDateTxtToUTCTime } from './dayStamp';
import type { DiaryEntry, SavedEntry } from './diaryService';
import { type DiarySetting, mapItems, type Press } from './itemGroups';

/** The moods go by their places, whatever ids they have. */
const MOODS = ['DiaryDef001', 'DiaryDef002', 'DiaryDef003'];

/** The items with what an entry holds of those that the person wants to see. Groups with a symptom are unfolded. */
export function openSetting(setting: DiarySetting, entry: DiaryEntry): DiarySetting {
  const severities = new Map(entry.items.map(({ itemId, severity }) => [itemId, severity ?? 0]));
  const [mood, habit, symptom] = mapItems(setting, (item) =>
    item.selected && severities.has(item.id) ? { ...item, check: true, severity: severities.get(item.id) ?? 0 } : item,
  );
  const last = mood.items.findLast(({ check }) => check);
  return [
    { ...mood, items: mood.items.map((item) => ({ ...item, check: item === last })) },
    habit,
    {
      ...symptom,
      subItems: symptom.subItems.map((group) => ({ ...group, show: group.items.some(({ check }) => check) })),
    },
  ];
}

/** At most one mood is chosen; another press takes it back. */
export const setSelectMoood: Press = (setting, { id }) =>
  mapItems(setting, (item) =>
    item.category === 'DiaryC-Mood' ? { ...item, check: item.id === id && !item.check } : item,
  );

/** A symptom gets more severe with each press, and is gone after the third. */
export const setImageTimes: Press = (setting, { id }) =>
  mapItems(setting, (item) => (item.id === id ? { ...item, severity: (item.severity + 1) % 4 } : item));

/** Whether there is more than blanks. */
export const checkMemo = (memo: string) => memo.trim() !== '';

interface Form {
  selectDate: string;
  inputMemo: string;
  setting: DiarySetting;
}

/** What is saved; null while nothing is chosen or written. */
export function entryOf({ selectDate, inputMemo, setting }: Form, id: string | null): SavedEntry | null {
  const [mood, habit, symptom] = setting;
  const items = [
    ...MOODS.filter((_id, at) => mood.items[at]?.check).map((itemId) => ({ itemId, severity: null })),
    ...habit.items.filter(({ check }) => check).map((item) => ({ itemId: item.id, severity: null })),
    ...symptom.subItems
      .flatMap((group) => group.items)
      .filter(({ severity }) => severity > 0)
      .map((item) => ({ itemId: item.id, severity: item.severity })),
  ];
  const diaryMemo = checkMemo(inputMemo) ? inputMemo : null;
  if (diaryMemo === null && items.length === 0) return null;
  return { id, diaryDate: parseLocalDateTxtToUTCTime(selectDate), diaryMemo, items };
}
