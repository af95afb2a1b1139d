/** Each save names the step at which an unfinished setup goes on after the next login. */
export interface SetupBody {
  updateType?: string;
  email?: string;
  mobile?: string;
  [field: string]: unknown;
}

export const updatePersonalData = (body: SetupBody) =>
  ({ type: 'UPDATE_PERSONAL_DETAIL_REQUEST', payload: { body } }) as const;
export const updatePersonalCustom = (body: SetupBody & { birthday: string; govId: string }) =>
  ({ type: 'UPDATE_PERSONAL_CUSTOM_REQUEST', payload: { body } }) as const;
export const updatePersonalDefinedData = (body: SetupBody) =>
  ({ type: 'UPDATE_PERSONAL_DEFINE_REQUEST', payload: { body } }) as const;
export const getPersonalDefinedData = () => ({ type: 'GET_PERSONAL_DEFINED_DATA_REQUEST' }) as const;
