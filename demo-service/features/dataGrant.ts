/*
 * Shows and changes which kinds of health data a member shares. Grants are a flat map from
 * resource code to boolean, kept for each member; reading and saving both turn it into the same
 * two-level list of groups and details.
 */
import * as v from 'valibot';
import { SENSITIVE_CODES } from '../data/sensitiveCodes';
import { expectShape, memberOf, perMember, type Feature } from '../service';

const PASSBOOK = { MHB_Visit: '就醫紀錄', MHB_Medicine: '用藥紀錄', MHB_Checkup: '檢驗檢查' };
const REPORTS = { CheckReport_Gene: '基因檢測' };

const grant = v.record(v.string(), v.boolean());

/** What people let the caregivers of their company see. */
export const feature: Feature = ({ signedIn }) => {
  // Builds a new object for each member, since saving writes into it.
  const grantsOf = perMember((): Record<string, boolean> => ({
    MHB: true,
    MHB_Visit: true,
    MHB_Medicine: true,
    MHB_Checkup: false,
    CheckReport: true,
    CheckReport_Gene: false,
  }));
  const answer = (grants: Record<string, boolean>) => {
    // A code without an entry in the grants counts as not permitted.
    const row = (resource: string, resourceName: string) => ({
      resource,
      resourceName,
      permission: grants[resource] ?? false,
    });
    const rows = (parts: Record<string, string>) => Object.entries(parts).map(([code, name]) => row(code, name));
    return [
      { ...row('MHB', '健康存摺'), details: rows(PASSBOOK) },
      { ...row('CheckReport', '健檢報告'), details: rows(REPORTS) },
    ];
  };

  signedIn
    .get('/api/dataGrant/get/settings', (_request, response) => response.json(answer(grantsOf(memberOf(response)))))
    .get('/api/dataGrant/get/icd10', (_request, response) => response.json(SENSITIVE_CODES))
    .post('/api/dataGrant/saveSelfDataGrant', (request, response) => {
      // Merges into the stored grants, so codes that aren't sent keep their value. Group and parts
      // are independent: sending MHB as false leaves MHB_Visit as it was.
      const grants = grantsOf(memberOf(response));
      response.json(answer(Object.assign(grants, expectShape(request.body, grant))));
    });
};
