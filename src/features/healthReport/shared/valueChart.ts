import type { ItemValue, ReportItem } from '../healthReportService';

/** What the value chart shows of one check item. */
export interface ValueChart {
  title: string;
  /** Place in the list, from 1, of the value that belongs to the report on show; -1 without one. */
  selectedIndex: number;
  itemValueList: readonly ItemValue[];
  currentItemId: string;
  /** The items beside it in the report; the item itself where there is none. */
  prevItemId: string;
  nextItemId: string;
}

/** An item has a chart when it is a number that was measured more than once. */
export const hasChart = ({ item_type, count }: ReportItem) => item_type === 'NUMBER' && (count ?? 0) > 1;

interface Report {
  /** What is shown of the report. */
  items: readonly ReportItem[];
  checkDate: string;
  /** The item is called as its first value says, not as the report does. */
  isNamedByValue?: boolean;
}

/** The chart of newly arrived values, null when there are none. */
export function chartOf(values: readonly ItemValue[], { items, checkDate, isNamedByValue }: Report): ValueChart | null {
  const [first] = values;
  if (!first) return null;
  const numberItemIdList = items.filter(hasChart).map(({ checkItemId }) => checkItemId);
  const place = numberItemIdList.indexOf(first.id);
  const named = isNamedByValue ? undefined : items.findLast(({ checkItemId }) => checkItemId === first.id);
  return {
    title: named?.itemName ?? first.name,
    selectedIndex: values.findLastIndex(({ date }) => date === checkDate) + 1 || -1,
    itemValueList: values,
    currentItemId: first.id,
    prevItemId: numberItemIdList[place - 1] ?? first.id,
    nextItemId: numberItemIdList[place + 1] ?? first.id,
  };
}
