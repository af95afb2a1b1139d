import { useState } from 'react';
import { tellFailure } from '../../components/dialogs/showAlert';
import type { AnswerOf, RequestOf } from '../../core/store/requestEpic';
import { useAnswers, useRequest } from '../../core/store/useRequest';
import { useIsUnderWay } from '../../core/store/underWay';
import { I18n } from '../../i18n/I18n';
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

export const ENTRY_CHANGES = ['MAKE_NEW_DIARY_REQUEST', 'DELETE_DIARY_REQUEST'] as const;

/** An entry is being written, changed or deleted: what is on show may be outdated, and must not be changed again. */
export const useIsEntryChanging = () => useIsUnderWay(...ENTRY_CHANGES);

export const ENTRY_ENDS = [
  'MAKE_NEW_DIARY_SUCCESS',
  'MAKE_NEW_DIARY_FAILURE',
  'DELETE_DIARY_SUCCESS',
  'DELETE_DIARY_FAILURE',
] as const;

/** Hears of every entry that was written, changed or deleted, and of each try that went wrong. */
export const useEntryChanges = (onChange: () => void, onFault?: () => void) =>
  useAnswers<Change>(ENTRY_ENDS, (answer) => (faultOf(answer) ? onFault?.() : onChange()));

/** Sends what a form says, one change at a time, and leaves the form once it is made. The screens below show the change. */
export function useChange() {
  const { goBack } = useAppNavigation();
  const [isSending, setSending] = useState(false);
  const request = useRequest<Sender>((answer, hasLeft) => {
    const fault = faultOf(answer);
    if (!fault) return goBack();
    setSending(false);
    tellFailure(answer, I18n.t(fault), hasLeft);
  });
  const send = (change: RequestOf<Sender>) => {
    setSending(true);
    request(change);
  };
  return { isSending, send };
}
