import * as v from 'valibot';
import { dayAsWritten, hasId, listOf, text, time, value } from '../../core/http/fields';

/** What the last run of the risk engine says of one organ, in short. */
export const latestKeyReport = v.object({
  keyCode: text,
  definition: text,
  effect: text,
  severity: text,
  description: text,
});
export type LatestKeyReport = v.InferOutput<typeof latestKeyReport>;

const checkValue = v.object({
  checkDate: dayAsWritten,
  hospitalName: text,
  itemName: text,
  itemValueText: text,
  unit: text,
  stdValueDesc: text,
  /** Set when the value lies outside its range. */
  outlierId: hasId,
});
export type CheckValue = v.InferOutput<typeof checkValue>;

const hraResult = v.object({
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
  /** Of the organ's questionnaire; empty when it has none. One that is missing says nothing. */
  dnoteId: v.optional(value),
  listKeyReportCheckResultVal: listOf(checkValue),
});
export type HraResult = v.InferOutput<typeof hraResult>;

/** What a run of the risk engine has found. The first result leads. */
export const preHraReport = v.object({
  hra: v.nullish(v.object({ runEnd: time, hraResults: listOf(hraResult) })),
  /** Tells of the report on the answers to the questionnaire. */
  pre: v.nullish(v.object({ riskRatio: text })),
});
export type PreHraReport = v.InferOutput<typeof preHraReport>;

export const resultsOf = (report: PreHraReport | null | undefined): readonly HraResult[] =>
  report?.hra?.hraResults ?? [];
