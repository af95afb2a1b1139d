import type { LocationSlot, ReserveDay } from '../calendar/bookingCalendarService';
import type { ProgramType } from '../packages/bookingProposalService';
import type { FormValues, ReservationForm } from './bookingContentService';

export const getReservContentAction = (resvId: string | number) =>
  ({ type: 'GET_BC_RESERV_CONTENT_REQUEST', resvId }) as const;
export const doSaveAction = (parameters: ReservationForm) => ({ type: 'BC_DO_TEMP_SAVE_REQUEST', parameters }) as const;
export const doApplyAction = (parameters: { param: ReservationForm; resvId: string | number; type: ProgramType }) =>
  ({ type: 'BC_DO_APPLY_REQUEST', parameters }) as const;
export const doRollbackAction = (parameters: { id: string | number }) =>
  ({ type: 'BC_DO_ROLLBACK_REQUEST', parameters }) as const;
export const updateStatusByResvIdAction = (parameters: { resvId: string | number; isFinished: '0' }) =>
  ({ type: 'BC_UPDATE_STATUS_BY_RESV_ID_REQUEST', parameters }) as const;
export const doDeleteAction = (id: string | number) => ({ type: 'BC_DO_DELETE_REQUEST', id }) as const;
export const getHospitalSurveyAction = (resvId: string | number, hospitalId: string | number) =>
  ({ type: 'BC_GET_HOSPITAL_SURVEY_REQUEST', resvId, hospitalId }) as const;
export const resetStatus = () => ({ type: 'RESV_RESET_STATUS' }) as const;

/** The calendar leaves the new day, and on tour the slot, for the form below it. */
export const doChangeResvDate = (selectedDay: ReserveDay, slot: LocationSlot | null) =>
  ({ type: 'BC_CHANGE_RESV_DATE', selectedDay, slot }) as const;
/** Keeps what was typed while people look at another section. */
export const keepDraftAction = (resvId: string | number, values: Partial<FormValues>) =>
  ({ type: 'BC_KEEP_DRAFT', resvId, values }) as const;
