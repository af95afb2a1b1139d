import { StyleSheet } from 'react-native';
import { color } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { type Label, looks } from './MockUp';

const RANGES = [
  I18n.t('healthRecord.day'),
  I18n.t('healthRecord.week'),
  I18n.t('healthRecord.month'),
  I18n.t('healthRecord.year'),
];
const VALUES = ['2,500', '1,875', '1,250', '625', '0'];
const HALVES = [I18n.t('healthRecord.am'), I18n.t('healthRecord.pm'), I18n.t('healthRecord.am')];
const HOURS = [0, 3, 6, 9, 12, 15, 18, 21, 0].map((hour) => `${hour}${I18n.t('healthRecord.date.hours')}`);

const styles = StyleSheet.create({
  tab: { lineHeight: 18, color: color.white, textAlign: 'center' },
  line: { height: 2, backgroundColor: color.white },
});

/** Texts along the time axis, the middle of the first at `from` and of the last at `to`. */
export const timeAxis = (texts: string[], from: number, to: number, top: number) =>
  texts.map((text, index): Label => {
    const middle = from + ((to - from) * index) / (texts.length - 1);
    return { text, place: [middle - 15, top, 30], look: [looks.axis, looks.center] };
  });

export const halvesOfDay = (from: number, to: number, top: number) => timeAxis(HALVES, from, to, top);

/** Texts that end left of the grid, each in the middle of its line. */
export const valueAxis = (values: string[], right: number, top: number, step: number) =>
  values.map((text, index): Label => ({
    text,
    place: [right - 30, top + step * index - 6, 30],
    look: [looks.axis, looks.right],
  }));

/** The steps of a day, with the ranges to choose from. */
export const dayChart: Label[] = [
  ...RANGES.map((text, index): Label => ({
    text,
    place: [64 + 62 * index, 76, 62],
    look: [styles.tab, index === 0 && looks.bold],
  })),
  { text: '', place: [85, 95, 20], look: styles.line },
  { text: '2018/04/29', place: [64, 100, 248], look: [looks.white, looks.center] },
  ...valueAxis(VALUES, 94, 128, 40),
  ...halvesOfDay(110, 292, 293),
  ...timeAxis(HOURS, 110, 292, 307),
];
