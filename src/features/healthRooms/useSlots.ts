import { useCallback, useEffect, useState } from 'react';
import { isFailure } from '../../core/store/Action';
import { useAppDispatch } from '../../core/store/hooks';
import type { AnswerOf } from '../../core/store/requestEpic';
import { useAnswers } from '../../core/store/useRequest';
import { useLatest } from '../../core/useLatest';
import { getReserveTimeAction } from './bookingServiceActions';
import type { registerReservationTimeEpic } from './bookingServiceEpics';
import type { TimeQuery, VisitTimeSlot } from './visitService';

interface Found {
  key: string;
  hasFailed: boolean;
  slots: readonly VisitTimeSlot[];
}

/** The slots of a day, whoever asks for them: after a refusal the next screen has them read again. */
export function useSlots(query: TimeQuery | null, onAnswer: () => void) {
  const dispatch = useAppDispatch();
  const [found, setFound] = useState<Found>();
  const key = JSON.stringify(query);
  const latest = useLatest(query);

  const load = useCallback(() => {
    if (key !== 'null' && latest.current) dispatch(getReserveTimeAction(latest.current));
  }, [dispatch, key, latest]);
  useEffect(load, [load]);
  useAnswers<AnswerOf<typeof registerReservationTimeEpic>>(
    ['GET_RESERVE_TIME_SUCCESS', 'GET_RESERVE_TIME_FAILURE'],
    (answer) => {
      // A late answer for a day that was left doesn't count.
      if (JSON.stringify(answer.request.parameters) !== key) return;
      const slots = isFailure(answer) ? [] : answer.payload;
      // A day is only offered for the places that it has.
      setFound({ key, hasFailed: slots.length === 0, slots });
      onAnswer();
    },
  );
  const { slots = [], hasFailed = false } = found?.key === key ? found : {};
  return { slots, hasFailed, reload: load };
}
