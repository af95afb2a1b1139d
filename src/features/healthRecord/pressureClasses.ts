import { I18n } from '../../i18n/I18n';

export interface PressureClass {
  /** As the readings carry it. */
  name: string;
  label: string;
  /** Its colour in lists. */
  dot: string;
}

const NORMAL: PressureClass = { name: 'Normal', label: I18n.t('healthRecord.bloodPressure.info.1'), dot: '#4FD1B5' };
const CLASSES: readonly PressureClass[] = [
  { name: 'Lower', label: I18n.t('healthRecord.bloodPressure.info.0'), dot: '#569DFF' },
  NORMAL,
  { name: 'Previous', label: I18n.t('healthRecord.bloodPressure.info.2'), dot: '#9B9B9B' },
  { name: 'First', label: I18n.t('healthRecord.bloodPressure.info.3'), dot: '#FFEB56' },
  { name: 'Second', label: I18n.t('healthRecord.bloodPressure.info.4'), dot: '#FF9B56' },
  { name: 'Third', label: I18n.t('healthRecord.bloodPressure.info.5'), dot: '#FF5656' },
];

export const pressureClassOf = (result: string) => CLASSES.find(({ name }) => name === result);

/** How readings divide into the classes, in percent. One of an unknown class counts as normal. */
export function calPieRatio(rows: readonly { result: string }[]) {
  const found = rows.map(({ result }) => pressureClassOf(result) ?? NORMAL);
  const shareOf = (given: PressureClass) =>
    rows.length ? Math.round((found.filter((each) => each === given).length / rows.length) * 100) : 0;
  return { count: rows.length, pie1: CLASSES.map((each) => ({ x: each.label, y: shareOf(each) })) };
}
