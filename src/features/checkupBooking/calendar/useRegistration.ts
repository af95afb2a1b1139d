import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { showAlert } from '../../../components/dialogs/showAlert';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import type { ParamsOf } from '../../../navigation/params';
import { goToStep } from '../useBookingSteps';
import { checkupName } from '../../reservations/checkupName';
import type { StoredQuestionnaire } from '../../surveyPage/surveyService';
import { registerReservationAction } from './bookingCalendarActions';
import type { registerReservationEpic } from './bookingCalendarEpics';
import type { Registration } from './bookingCalendarService';
import { outcomeOf } from './outcomeOf';
import { useTying } from './useTying';

/** The reservation that was made, and its questionnaires as the service has tied them to it. */
export interface Booked {
  id: string | number;
  resvDate: string;
  linked: readonly StoredQuestionnaire[];
}

interface Options {
  model: ParamsOf<'BookingCalendar'>['model'];
  /** What the checkup is called once people look at something else. */
  name: string;
  onDone: (booked: Booked) => void;
  /** The service has said no to this day or slot. */
  onRefused: () => void;
  /** Somebody else was faster, or nobody knows: what is on show may no longer be true. */
  onOutdated: () => void;
}

/** Says of a checkup that is booked what is still to be done. */
export const unsentText = () =>
  `${I18n.t('healthScheduleResv.statusHealth.CR-PENDING')}\n${I18n.t('bookingContent.msg.applyNotice')}`;

/**
 * Books a day or slot, and ties the questionnaires to the reservation one after the other. Whatever people press after a
 * failure goes on where it stopped: nothing is booked twice.
 */
export function useRegistration({ model, name, onDone, onRefused, onOutdated }: Options) {
  const { ruleId, isTour, companySurvey, specialSurvey = [] } = model;
  const { isFocused } = useNavigation();
  const store = useAppStore();
  const tie = useTying();
  const unseen = useAppSelector(({ untied }) => untied.booked);
  const [hasPressed, setPressed] = useState(false);
  const booked = hasPressed ? unseen : null;
  const records = companySurvey?.dnoteId ? [companySurvey as StoredQuestionnaire, ...specialSurvey] : specialSurvey;

  const goOn = ({ id, resvDate }: Pick<Booked, 'id' | 'resvDate'>) =>
    tie(id, (linked) => onDone({ id, resvDate, linked }));

  /** The calendar has gone: a checkup is booked that people haven't seen, and that still has to be applied for. */
  const tellBooked = () => {
    const goToList = () => goToStep('BookingList', { model: { ruleId } }, ['bookingList']);
    showAlert({
      title: name,
      content: unsentText(),
      buttons: [{ text: I18n.t('common.close') }, { text: I18n.t('bookingList.title'), onPress: goToList }],
    });
  };

  /** Where a refused checkup comes first, the list leads past this one to a new booking. */
  const tellFormer = ({ id: resvId, resvDate }: Pick<Booked, 'id' | 'resvDate'>) => {
    const reservation = { ruleId, isTour, companySurvey: { resvId, resvDate }, previousPage: 'List' } as const;
    showAlert({
      title: I18n.t('bookingContent.errorMsg.duplicate'),
      content: checkupName({ resvDate }),
      buttons: [
        { text: I18n.t('common.confirm') },
        {
          text: I18n.t('bookingContent.title'),
          onPress: () => goToStep('BookingContent', { model: reservation }, ['bookingContent']),
        },
      ],
    });
  };

  const fail = (outcome: Exclude<ReturnType<typeof outcomeOf>, 'booked' | 'duplicate'>, hasLeft: boolean) => {
    const text = I18n.t(`bookingContent.errorMsg.${outcome === 'unknown' ? 'fetchContent' : outcome}`);
    if (hasLeft) return showAlert({ title: name, content: text });
    showAlert({ title: text });
    if (outcome !== 'unknown') onRefused();
    if (outcome === 'unknown' || outcome === 'full') onOutdated();
  };
  const send = useRequest<typeof registerReservationEpic>((answer, hasLeft) => {
    if (isFailure(answer)) {
      // Only the network's banner tells of a time-out, and the next good answer would take it down. Besides, a day whose
      // last place went to this person would look full, and they couldn't press it again.
      if (!answer.isTimeout || hasLeft) fail('unknown', hasLeft);
      return;
    }
    const outcome = outcomeOf(answer);
    if (outcome === 'duplicate') {
      onRefused();
      return tellFormer(answer.payload);
    }
    if (outcome !== 'booked') return fail(outcome, hasLeft);
    if (!isFocused()) tellBooked();
    goOn(answer.payload);
  });

  const register = (registration: Registration) => {
    if (booked) return goOn(booked);
    const { unanswered } = store.getState().untied;
    setPressed(true);
    const isRepeated = unanswered.some(({ resvCntId }) => resvCntId === registration.resvCntId);
    send(registerReservationAction(registration, records, isRepeated));
  };
  return {
    /** What a press has booked here. */
    booked,
    /** A checkup was booked before this calendar opened, and people haven't seen it yet. */
    hasFormer: unseen !== null && !hasPressed,
    register,
  };
}
