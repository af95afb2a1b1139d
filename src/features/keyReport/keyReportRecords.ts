import { z } from 'zod';
import { anything, listOf, text, value } from '../../core/http/fields';

/** What the last run of the risk engine says of one organ, in short. */
export const latestKeyReport = z.object({
  keyCode: text,
  definition: text,
  effect: text,
  severity: text,
  description: text,
});
export type LatestKeyReport = z.infer<typeof latestKeyReport>;

const checkValue = z.object({
  checkDate: text,
  hospitalName: text,
  itemName: text,
  itemValueText: text,
  unit: text,
  stdValueDesc: text,
  /** Set when the value lies outside its range. */
  outlierId: anything,
});
export type CheckValue = z.infer<typeof checkValue>;

const hraResult = z.object({
  keyCode: text,
  ruleName: text,
  description: text,
  severity: text,
  definition: text,
  effect: text,
  ruleDescription: text,
  sugMsg: text,
  sugDept: text,
  sugExam: text,
  /** Null when the organ has no questionnaire; one that is missing says nothing. */
  dnoteId: anything,
  listKeyReportCheckResultVal: listOf(checkValue),
});
export type HraResult = z.infer<typeof hraResult>;

/** What a run of the risk engine has found. The first result leads. */
export const preHraReport = z.object({
  hra: z.object({ runEnd: value, hraResults: listOf(hraResult) }).nullish(),
  /** Tells of the report on the answers to the questionnaire. */
  pre: z.object({ riskRatio: text }).nullish(),
});
export type PreHraReport = z.infer<typeof preHraReport>;

export const resultsOf = (report: PreHraReport | null | undefined): readonly HraResult[] =>
  report?.hra?.hraResults ?? [];
