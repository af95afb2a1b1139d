import { useState } from 'react';
import type { AnswerOf, RequestOf } from '../../core/store/requestEpic';
import { useRequest } from '../../core/store/useRequest';
import { useAppNavigation } from '../../navigation/useAppNavigation';
import type { deleteDiaryEpic, makeNewDiaryEpic, saveDiarySettingEpic } from './diaryEpics';

type Sender = typeof makeNewDiaryEpic | typeof deleteDiaryEpic | typeof saveDiarySettingEpic;
export type Change = AnswerOf<Sender>;

/** The text for a change that was not made. */
export function faultOf(answer: Change) {
  switch (answer.type) {
    case 'MAKE_NEW_DIARY_SUCCESS':
      return answer.payload.success ? null : 'diaryAdd.validDateMsg';
    case 'SAVE_DIARY_SETTING_SUCCESS':
      return answer.payload ? null : 'common.error_save';
    case 'DELETE_DIARY_SUCCESS':
      return null;
    case 'DELETE_DIARY_FAILURE':
      return 'common.error_delete';
    default:
      return 'common.error_save';
  }
}

/**
 * Sends what a form says, one change at a time, and leaves the form once it is made. The screens below show what has come
 * of it, since people may have left before.
 */
export function useChange() {
  const { goBack } = useAppNavigation();
  const [isSending, setSending] = useState(false);
  const request = useRequest<Sender>((answer) => {
    if (faultOf(answer)) setSending(false);
    else goBack();
  });
  const send = (change: RequestOf<Sender>) => {
    if (isSending) return;
    setSending(true);
    request(change);
  };
  return { isSending, send };
}
