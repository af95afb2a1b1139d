import type { ImageSourcePropType } from 'react-native';
import { imgArray } from './diaryIcons';
import type { DiaryItem } from './diaryService';

/** An item as forms mark it. */
export interface MarkedItem extends DiaryItem {
  check: boolean;
  /** Of a symptom: from 1 to 3, or 0 without it. */
  severity: number;
  img?: ImageSourcePropType;
}

interface ItemGroup {
  items: readonly MarkedItem[];
  /** The group is unfolded. */
  show: boolean;
}
export interface SymptomGroup extends ItemGroup {
  /** Code of its title. */
  subTitle: string;
}

/** Moods, habits, and the symptoms in their groups, each with the code of its title. */
export type DiarySetting = readonly [
  ItemGroup & { title: 'DiaryC-Mood' },
  ItemGroup & { title: 'DiaryC-Habit' },
  { title: 'DiaryC-Symptom'; subItems: readonly SymptomGroup[] },
];

const SYMPTOM_GROUPS = [
  'DiaryGS-Cold',
  'DiaryGS-Head',
  'DiaryGS-Skeleton',
  'DiaryGS-Body',
  'DiaryGS-Digest',
  'DiaryGS-Skin',
  'DiaryGS-Urin',
  'DiaryGS-Psychology',
];

/** Sorts the items for the forms. */
export function createNewArray(items: readonly DiaryItem[]): DiarySetting {
  const marked = items.map((item) => ({ ...item, check: false, severity: 0, img: imgArray[item.itemCode] }));
  const groupOf = ({ category, itemGroup }: DiaryItem) => (category === 'DiaryC-Symptom' ? itemGroup : category);
  const take = (group: string) => ({ items: marked.filter((item) => groupOf(item) === group), show: false });

  const known = ['DiaryC-Mood', 'DiaryC-Habit', ...SYMPTOM_GROUPS];
  for (const item of items) {
    if (known.includes(groupOf(item))) continue;
    console.warn(`No Defined category: [${item.category}] or itemGroup: [${item.itemGroup}]`);
  }
  return [
    { title: 'DiaryC-Mood', ...take('DiaryC-Mood') },
    { title: 'DiaryC-Habit', ...take('DiaryC-Habit') },
    { title: 'DiaryC-Symptom', subItems: SYMPTOM_GROUPS.map((subTitle) => ({ subTitle, ...take(subTitle) })) },
  ];
}

export interface ListedItem extends DiaryItem {
  /** Its place in the service's list, by which every screen sorts. */
  index: number;
}
export type ItemMap = Readonly<Record<string, ListedItem>>;

/** The items by id, and by code for the statistics. */
export function createSetting(items: readonly DiaryItem[]): { setting: ItemMap; statistic: ItemMap } {
  const listed = items.map((item, index) => ({ ...item, index }));
  return {
    setting: Object.fromEntries(listed.map((item) => [item.id, item])),
    statistic: Object.fromEntries(listed.map((item) => [item.itemCode, item])),
  };
}

type Group = ItemGroup | SymptomGroup;

/** Changes items wherever they stand. Those that stay as they were are not drawn anew. */
export function mapItems([mood, habit, symptom]: DiarySetting, change: (item: MarkedItem) => MarkedItem): DiarySetting {
  const mapGroup = <Given extends Group>(group: Given) => ({ ...group, items: group.items.map(change) });
  return [mapGroup(mood), mapGroup(habit), { ...symptom, subItems: symptom.subItems.map(mapGroup) }];
}

/** What a press on an item does. */
export type Press = (setting: DiarySetting, pressed: { id: string }) => DiarySetting;

export const itemsOf = ([mood, habit, symptom]: DiarySetting) =>
  [mood, habit, ...symptom.subItems].flatMap(({ items }) => items);

export const isWanted = ({ selected }: DiaryItem) => selected;
/** The symptom groups of which the person wants to see anything. */
export const wantedGroups = ([, , { subItems }]: DiarySetting) => subItems.filter(({ items }) => items.some(isWanted));

export const toggleItem: Press = (setting, { id }) =>
  mapItems(setting, (item) => (item.id === id ? { ...item, check: !item.check } : item));

const changeGroups = (
  [mood, habit, symptom]: DiarySetting,
  change: (group: SymptomGroup) => SymptomGroup,
): DiarySetting => [mood, habit, { ...symptom, subItems: symptom.subItems.map(change) }];

export const setShowMore = (setting: DiarySetting, pressed: string) =>
  changeGroups(setting, (group) => (group.subTitle === pressed ? { ...group, show: !group.show } : group));
/** Unfolds or folds every group. */
export const changeShow = (setting: DiarySetting, show: boolean) =>
  changeGroups(setting, (group) => ({ ...group, show }));
