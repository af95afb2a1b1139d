export const getProgramSubListAction = (progId: string | number) =>
  ({ type: 'GET_BG_PROGRAM_SUB_LIST_REQUEST', progId }) as const;
