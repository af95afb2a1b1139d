import type { CompleteSummary } from '../charts/completeSummary';
import { spanText } from '../charts/describeChart';
import type { TypeIndex } from '../charts/vitalSigns';
import { NO_VALUE } from './dayRecords';

const shown = (value: string | number) => (Number(value) === 0 ? NO_VALUE : String(value));

/** The value that stands for a vital sign. Blood pressure has two, and one sign when both are missing. */
export function cardValues(typeIndex: TypeIndex, figures: CompleteSummary): string[] {
  const { hrMin, hrMax, sysMin, sysMax, diasMin, diasMax, glucoseResult } = figures;
  const values = {
    0: [spanText([hrMin, hrMax])],
    1: sysMax || diasMax ? [spanText([sysMin, sysMax]), spanText([diasMin, diasMax])] : [0],
    2: [figures.rangeType === 'day' ? figures.stepCount : figures.averageStep],
    3: [figures.sleepQuality],
    4: [spanText([glucoseResult.glucoseLow, glucoseResult.glucoseHigh])],
  }[typeIndex];
  return values.map(shown);
}
