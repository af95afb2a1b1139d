import { askFirst } from '../../components/dialogs/showAlert';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import type { ActivityParticipant } from '../reservations/activityReservation';
import {
  cancelActivityInviteAction,
  cancelActivityRegisterAction,
  doAcceptColleaguesAction,
  doRejectColleaguesAction,
} from './activityActions';
import type * as epics from './activityEpics';
import type { Deed } from './participantView';
import { useSending } from './useSending';

type Epics =
  | typeof epics.doAcceptColleaguesEpic
  | typeof epics.doRejectColleaguesEpic
  | typeof epics.cancelActivityInviteEpic
  | typeof epics.cancelActivityRegisterEpic;

/** Does what a button of somebody's row says, once people have confirmed it. */
export function useDeeds(acceptQuestion: TextKey) {
  const send = useSending<Epics>();
  return (deed: Deed, { id, status }: ActivityParticipant) => {
    switch (deed) {
      case 'accept':
        return askFirst(I18n.t(acceptQuestion), () => send(doAcceptColleaguesAction(id)));
      case 'refuse':
        return askFirst(I18n.t('activityPartner.refuseMessage'), () => send(doRejectColleaguesAction(id)));
      case 'cancel': {
        const cancel = status === 'ACTIVITY-INVITE' ? cancelActivityInviteAction : cancelActivityRegisterAction;
        return askFirst(I18n.t('activityPartner.cancelMessage'), () => send(cancel(id)));
      }
    }
  };
}
