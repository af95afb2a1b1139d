import { useRef, useState } from 'react';
import { showAlert } from '../../components/dialogs/showAlert';
import { isFailure } from '../../core/store/Action';
import { useAppDispatch } from '../../core/store/hooks';
import { useRequest } from '../../core/store/useRequest';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import type { GivenSurveys, StoredQuestionnaire } from '../bookingSurvey/bookingSurveyService';
import { keepUntiedAction, registerReservationAction } from './bookingCalendarActions';
import type { registerReservationEpic } from './bookingCalendarEpics';
import type { Registration } from './bookingCalendarService';
import { useTying } from './shared/useTying';

const tell = (key: TextKey) => showAlert({ title: I18n.t(key) });

const REFUSALS: Record<number, TextKey> = {
  1: 'bookingContent.errorMsg.notReady',
  2: 'bookingContent.errorMsg.full',
};

/** The reservation that was made, and its questionnaires as the service has tied them to it. */
export interface Booked {
  id: string | number;
  resvDate: string;
  linked: readonly StoredQuestionnaire[];
}

interface Options extends GivenSurveys {
  onDone: (booked: Booked) => void;
  /** The service has said no to this day or slot. */
  onRefused: () => void;
  /** Somebody else was faster, or nobody knows: what is on show may no longer be true. */
  onOutdated: () => void;
}

/**
 * Books a day or slot, and ties the questionnaires to the reservation one after the other. A press after a failure goes on
 * where it stopped: nothing is booked twice.
 */
export function useRegistration({ companySurvey, specialSurvey = [], onDone, onRefused, onOutdated }: Options) {
  const dispatch = useAppDispatch();
  const tie = useTying();
  const [booked, setBooked] = useState<Pick<Booked, 'id' | 'resvDate'> | null>(null);
  /** The days and slots of which nobody knows whether they were booked. */
  const unanswered = useRef(new Set<Registration['resvCntId']>());

  const goOn = ({ id, resvDate }: Pick<Booked, 'id' | 'resvDate'>) =>
    tie(id, (linked) => onDone({ id, resvDate, linked }));
  const begin = (id: Booked['id'], resvDate: string) => {
    const records = companySurvey?.dnoteId ? [companySurvey as StoredQuestionnaire, ...specialSurvey] : specialSurvey;
    dispatch(keepUntiedAction(records.map((record) => ({ ...record, resvId: id, resvDate, specialSeqNo: [] }))));
    setBooked({ id, resvDate });
    goOn({ id, resvDate });
  };

  const send = useRequest<typeof registerReservationEpic>((answer) => {
    const { resvCntId } = answer.request.parameters;
    const { id = '', resvDate = '', duplicated = false, errMsg = null } = isFailure(answer) ? {} : answer.payload;
    const refusal = REFUSALS[errMsg ?? 0];
    if (id !== '' && (!duplicated || unanswered.current.has(resvCntId))) return begin(id, resvDate);
    if (id !== '') {
      tell('bookingContent.errorMsg.duplicate');
      return onRefused();
    }
    if (refusal) {
      tell(refusal);
      onRefused();
      if (errMsg === 2) onOutdated();
      return;
    }
    unanswered.current.add(resvCntId);
    // Only the network's banner tells of a time-out, and the next good answer would take it down. Besides, a day whose last
    // place went to this person would look full, and they couldn't press it again.
    if (isFailure(answer) && answer.isTimeout) return;
    tell('bookingContent.errorMsg.fetchContent');
    onOutdated();
  });

  return {
    isBooked: booked !== null,
    register: (registration: Registration) => (booked ? goOn(booked) : send(registerReservationAction(registration))),
  };
}
