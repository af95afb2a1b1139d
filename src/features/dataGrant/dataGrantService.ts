import * as v from 'valibot';
import { flag, givenList, text, wholeList } from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';

const part = v.object({ resource: text, resourceName: text, permission: flag });
const dataGrantResource = v.object({ ...part.entries, details: v.nullish(wholeList(part)) });
export type DataGrantResource = v.InferOutput<typeof dataGrantResource>;
const resources = wholeList(dataGrantResource);

const icd10Row = v.object({ groupCode: text, groupName: text, icd10: text, icd10Name: text });
export type Icd10Row = v.InferOutput<typeof icd10Row>;

/** Each code with its permission; what the screen doesn't list goes along. */
export type GrantForm = Record<string, boolean>;

export const getDataGrantPersonalDefine = () => get(path`api/dataGrant/get/settings`, resources);
export const updateDataGrantPersonalDefineDefValue = (params: GrantForm) =>
  post(path`api/dataGrant/saveSelfDataGrant`, params, resources);
export const getICDList = () => get(path`api/dataGrant/get/icd10`, givenList(icd10Row));
