import * as v from 'valibot';
import { isYes, value } from '../../core/http/fields';
import { path, post } from '../../core/http/service';
import type { StatementAnswers } from './statement';

/** Which health statement is in force, and which one the person has signed last. The ids keep their type. */
const tempInfo = v.looseObject({
  versionInfo: v.looseObject({
    id: v.pipe(
      value,
      v.check((id) => Boolean(id)),
    ),
  }),
  signedUpFile: v.nullish(v.looseObject({ id: value })),
});
export type TempInfo = v.InferOutput<typeof tempInfo>;

/** By an empty answer, a no or a zero the service says that nothing was saved. */
const saved = v.pipe(v.unknown(), v.check(isYes));

export interface Member {
  accountUID?: string;
  companyId?: string;
}

export interface Temperature {
  accountUID?: string;
  /** The name that the person logs in with. */
  accountID?: string;
  checkTime: number;
  /** The company. */
  dataOwner?: string;
  /** As it was typed. */
  valueTxt: string;
}

export interface HealthStatement {
  accountUId?: string;
  companyId?: string;
  createBy?: string;
  versionId: string | number;
  questionnaireInfo: StatementAnswers;
}

export const getBodyTempInfo = (member: Member) => post(path`api/bodyTemp/getLatestQuestionnaire`, member, tempInfo);
export const saveTemperature = (temperature: Temperature) => post(path`api/bodyTemp/save`, temperature, saved);
export const saveHealthStatement = (statement: HealthStatement) =>
  post(path`api/bodyTemp/saveHealthStatement`, statement, saved);
