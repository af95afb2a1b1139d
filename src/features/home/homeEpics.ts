import { from } from 'rxjs';
import { filter, mergeMap, switchMap } from 'rxjs/operators';
import type { Action } from '../../core/store/Action';
import { type AppEpic, requestEpic } from '../../core/store/requestEpic';
import { getUserResvListService } from '../reservations/healthReservation';
import { getBookingServiceData } from '../reservations/visitReservation';
import { getBookingActivityList, getUnReadMessageCount } from './homeServices';

const listOf = <Item>(answer: PromiseSettledResult<Item[] | null>) =>
  (answer.status === 'fulfilled' ? answer.value : null) ?? [];

/**
 * Asks for all three kinds of reservations, and shows what came. Each failure is told on its own, after the list: the
 * next good answer takes the network banner down.
 */
export const getBookingHealthListEpic: AppEpic = (action$) =>
  action$.pipe(
    filter(({ type }) => type === 'GET_BOOK_HEALTH_REQUEST'),
    switchMap((request) =>
      from(Promise.allSettled([getUserResvListService(), getBookingServiceData(), getBookingActivityList()])).pipe(
        mergeMap((answers): Action[] => {
          const [health, service, activity] = answers;
          const failures = [
            { type: 'GET_BOOK_HEALTH_FAILURE', answer: health },
            { type: 'GET_BOOK_SERVICE_FAILURE', answer: service },
            { type: 'GET_BOOK_ACTIVITY_FAILURE', answer: activity },
          ] as const;
          const told = failures.flatMap(({ type, answer }): Action[] =>
            answer.status === 'rejected' ? [{ type, payload: answer.reason as unknown, request }] : [],
          );
          const lists = { healthList: listOf(health), serviceList: listOf(service), activityList: listOf(activity) };
          // When nothing came, what was shown before stays.
          return told.length === failures.length
            ? told
            : [{ type: 'GET_BOOK_ACTIVITY_SUCCESS', ...lists, request }, ...told];
        }),
      ),
    ),
  );

export const getUnReadMessageCountEpic = requestEpic('GET_UNREAD_PUSH_MESSAGES_COUNT', getUnReadMessageCount);
