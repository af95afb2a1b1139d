export const getUserResvListAction = () => ({ type: 'GET_BL_USER_RESV_LIST_REQUEST' }) as const;
