import { useEffect, useRef } from 'react';
import { useFormerChanges, useIsUnderWay } from '../../core/store/underWay';
import { useLatest } from '../../core/useLatest';

/** What changes the checkups of this person. */
const CHANGES = [
  'CREATE_BS_QUESTIONNAIRE_REQUEST',
  'GET_BC_REGISTER_RESERVATION_REQUEST',
  'GET_BC_SAVE_OR_UPDATE_QUESTIONNAIRE_REQUEST',
  'BC_DO_TEMP_SAVE_REQUEST',
  'BC_DO_APPLY_REQUEST',
  'BC_DO_ROLLBACK_REQUEST',
  'BC_UPDATE_STATUS_BY_RESV_ID_REQUEST',
  'BC_DO_DELETE_REQUEST',
] as const;

/** Whether a checkup of this person is being changed, also by a screen that was left. */
export const useIsChanging = () => useIsUnderWay(...CHANGES);

/** True until what was sent before this screen opened has been answered. */
export const useFormerChange = () => useFormerChanges(CHANGES);

/** Calls back whenever all that was sent has been answered. */
export function useChangesDone(onDone: () => void) {
  const isChanging = useIsChanging();
  const wasChanging = useRef(isChanging);
  const latest = useLatest(onDone);
  useEffect(() => {
    if (wasChanging.current && !isChanging) latest.current();
    wasChanging.current = isChanging;
  }, [isChanging, latest]);
}
