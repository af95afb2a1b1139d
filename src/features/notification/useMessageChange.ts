import { tellFailure } from '../../components/dialogs/showAlert';
import { isFailure } from '../../core/store/Action';
import { useRequest } from '../../core/store/useRequest';
import { I18n } from '../../i18n/I18n';
import type { deletePushMessageMessageEpic, readPushMessageEpic } from './notificationEpics';
import { ERRORS } from './notificationReducer';

/** Marks messages as read or deletes them, as people have asked, and says when that fails. */
export const useMessageChange = (onEnd: (isDone: boolean) => void) =>
  useRequest<typeof readPushMessageEpic | typeof deletePushMessageMessageEpic>((answer, hasLeft) => {
    if (isFailure(answer)) tellFailure(answer, I18n.t(ERRORS[answer.type]), hasLeft);
    onEnd(!isFailure(answer));
  });
