export const getPersonalInfo = () => ({ type: 'GET_PERSONPROFILE_PERSONALINFO_REQUEST' }) as const;
export const getEmrRelationship = () => ({ type: 'GET_PERSONPROFILE_EMRRELATIONSHIP_REQUEST' }) as const;
/** Sends a new photo as a form. */
export const editPhoto = (params: FormData) => ({ type: 'EDIT_PERSONALPHOTO_REQUEST', params }) as const;
export const deletePhoto = () => ({ type: 'DELETE_PERSONALPHOTO_REQUEST' }) as const;
