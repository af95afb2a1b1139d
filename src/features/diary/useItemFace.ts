import { useAppSelector } from '../../core/store/hooks';
import { iconOf } from './diaryIcons';

/** Gives picture and name of an item by its code. One that the list lacks shows its code, and the picture of its section. */
export function useItemFace(category: string) {
  const settingStatistic = useAppSelector(({ diary }) => diary.settingStatistic);
  return (itemCode: string) => {
    const item = settingStatistic?.[itemCode] ?? { itemCode, itemName: itemCode, category, itemGroup: 'DiaryGS-Cold' };
    return { source: iconOf(item), content: item.itemName };
  };
}
