import type { DataGrantResource, GrantForm, Icd10Row } from './dataGrantService';

interface GrantPart {
  key: string;
  title: string;
  value: boolean;
}
/** A kind of health record that people let their caregivers see, with its parts. */
export interface GrantSwitchItem extends GrantPart {
  details?: readonly GrantPart[];
}

const itemOf = ({ resource, resourceName, permission }: Omit<DataGrantResource, 'details'>): GrantPart => ({
  key: resource,
  title: resourceName,
  value: permission,
});

export const parseSwitchItems = (resources: readonly DataGrantResource[]): GrantSwitchItem[] =>
  resources.map((resource) => ({
    ...itemOf(resource),
    ...(resource.details?.length && { details: resource.details.map(itemOf) }),
  }));

/** The permission of each item and part by its code, in order. */
export const grantsOf = (items: readonly GrantSwitchItem[]): GrantForm =>
  Object.fromEntries(items.flatMap((item) => [item, ...(item.details ?? [])]).map(({ key, value }) => [key, value]));

/** Turns an item with all its parts, or a single part. */
export const turn = (items: readonly GrantSwitchItem[], value: boolean, key: string, partKey?: string) =>
  items.map((item): GrantSwitchItem => {
    if (item.key !== key) return item;
    const details = item.details?.map((part) => ([undefined, part.key].includes(partKey) ? { ...part, value } : part));
    return { ...item, ...(partKey === undefined && { value }), ...(details && { details }) };
  });

export interface Icd10Group {
  key: string;
  label: string;
  details: readonly { key: string; label: string }[];
}

/** The runs of rows with one group code. */
export const groupCodes = (rows: readonly Icd10Row[]): Icd10Group[] =>
  rows.reduce<{ key: string; label: string; details: { key: string; label: string }[] }[]>((groups, row) => {
    let group = groups.at(-1);
    if (group?.key !== row.groupCode) {
      group = { key: row.groupCode, label: row.groupName, details: [] };
      groups.push(group);
    }
    group.details.push({ key: row.icd10, label: row.icd10Name });
    return groups;
  }, []);
