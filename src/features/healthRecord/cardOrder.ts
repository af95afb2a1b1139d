import type { HealthRecordSeqSetting } from '../../core/AppGlobal';

// A card's position counts from 1; a hidden one has -1. While people order the cards, it is a list: what is shown, in its
// order, below `show`, and what is hidden below `unShow`.

const NAMES = ['Heartrate', 'BloodPressure', 'Exercise', 'Sleep', 'Glucose'] as const;
export type SeqName = (typeof NAMES)[number];

/** The cards' names in their order. Without a setting all are shown. */
export function shownNames(setting: HealthRecordSeqSetting | undefined, hasGlucose: boolean): readonly SeqName[] {
  const names = NAMES.filter((name) => name !== 'Glucose' || hasGlucose);
  if (!setting) return names;
  const positionOf = (name: SeqName) => setting[name] ?? -1;
  return names.filter((name) => positionOf(name) !== -1).sort((one, other) => positionOf(one) - positionOf(other));
}

/** The list to order. It keeps names that the service alone knows. */
export function prepareOrder(setting: HealthRecordSeqSetting | undefined, hasGlucose: boolean): string[] {
  if (!setting) return ['show', ...shownNames(setting, hasGlucose), 'unShow'];
  const entries = Object.entries(setting)
    .filter(([name, position]) => (name !== 'Glucose' || hasGlucose) && (name !== 'Weight' || position === 0))
    .sort(([, one], [, other]) => one - other);
  const names = (isHidden: boolean) =>
    entries.filter(([, position]) => (position === -1) === isHidden).map(([name]) => name);
  return ['show', ...names(false), 'unShow', ...names(true)];
}

/** Moves a row. Nothing gets above `show`, and the last card shown stays there. */
export function moveRow(order: readonly string[], from: number, to: number): readonly string[] {
  const isLastShown = order[2] === 'unShow';
  if (to <= 0 || (isLastShown && to > 1)) return order;
  const others = order.filter((_name, index) => index !== from);
  return [...others.slice(0, to), ...order.slice(from, from + 1), ...others.slice(to)];
}

/** The setting that a list stands for. */
export function settingOf(order: readonly string[]): HealthRecordSeqSetting {
  const shown = order.slice(0, order.indexOf('unShow')).filter((name) => NAMES.some((known) => known === name));
  return Object.fromEntries(NAMES.map((name) => [name, shown.includes(name) ? shown.indexOf(name) + 1 : -1]));
}
