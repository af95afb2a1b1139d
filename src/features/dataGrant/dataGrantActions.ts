import type { GrantForm } from './dataGrantService';

export const getDataGrantPersonalDefine = () => ({ type: 'GET_DATA_GRANT_PERSONAL_DEFINE_REQUEST' }) as const;
export const updateDataGrantPersonalDefineDefValue = (params: GrantForm) =>
  ({ type: 'UPDATE_DATA_GRANT_PERSONAL_DEFINE_DEF_VALUE_REQUEST', params }) as const;
export const getICDList = () => ({ type: 'GET_DATA_GRANT_IDC_REQUEST' }) as const;
