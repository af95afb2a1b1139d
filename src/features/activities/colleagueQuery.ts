import type { ColleagueQuery, Id } from './activityService';

/** Whom an activity is for: codes, joined by commas. */
export interface Groups {
  deptCodes?: string;
  locationCodes?: string;
  roleCodes?: string;
}

const ACCOUNT = /^[A-Za-z0-9|]+$/;
const codesOf = (text: string | undefined) => (text ? text.split(',') : []);

/** Letters and digits look for an account, all else for a name, and nothing for everybody at work. */
export function colleagueQuery(text: string, defineId: Id, groups: Groups): ColleagueQuery {
  const { deptCodes, locationCodes, roleCodes } = text === '' ? {} : groups;
  const isAccount = ACCOUNT.test(text);
  return {
    accId: isAccount ? text : '',
    accName: isAccount ? '' : text,
    defineId,
    deptCodes: codesOf(deptCodes),
    locationCodes: codesOf(locationCodes),
    roleCodes: codesOf(roleCodes),
  };
}
