import { useState } from 'react';
import { showAlert } from '../../components/dialogs/showAlert';
import { isFailure } from '../../core/store/Action';
import { useAppStore } from '../../core/store/hooks';
import { useRequest } from '../../core/store/useRequest';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import type { GivenSurveys, StoredQuestionnaire } from '../bookingSurvey/bookingSurveyService';
import { registerReservationAction } from './bookingCalendarActions';
import type { registerReservationEpic } from './bookingCalendarEpics';
import type { Registration } from './bookingCalendarService';
import { outcomeOf } from './outcomeOf';
import { useTying } from './shared/useTying';

const tell = (key: TextKey) => showAlert({ title: I18n.t(key) });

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
  const store = useAppStore();
  const tie = useTying();
  const [booked, setBooked] = useState<Pick<Booked, 'id' | 'resvDate'> | null>(null);
  const records = companySurvey?.dnoteId ? [companySurvey as StoredQuestionnaire, ...specialSurvey] : specialSurvey;

  const goOn = ({ id, resvDate }: Pick<Booked, 'id' | 'resvDate'>) =>
    tie(id, (linked) => onDone({ id, resvDate, linked }));

  const send = useRequest<typeof registerReservationEpic>((answer) => {
    if (!isFailure(answer)) {
      const outcome = outcomeOf(answer);
      if (outcome === 'booked') {
        setBooked(answer.payload);
        return goOn(answer.payload);
      }
      if (outcome !== 'unknown') {
        tell(`bookingContent.errorMsg.${outcome}`);
        onRefused();
        if (outcome === 'full') onOutdated();
        return;
      }
    }
    // Only the network's banner tells of a time-out, and the next good answer would take it down. Besides, a day whose last
    // place went to this person would look full, and they couldn't press it again.
    else if (answer.isTimeout) return;
    tell('bookingContent.errorMsg.fetchContent');
    onOutdated();
  });

  const register = (registration: Registration) => {
    if (booked) return goOn(booked);
    const { unanswered } = store.getState().untied;
    const isRepeated = unanswered.some(({ resvCntId }) => resvCntId === registration.resvCntId);
    send(registerReservationAction(registration, records, isRepeated));
  };
  return { isBooked: booked !== null, register };
}
