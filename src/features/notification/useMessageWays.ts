import { useMemo } from 'react';
import { useAppDispatch } from '../../core/store/hooks';
import { useAppNavigation } from '../../navigation/useAppNavigation';
import type { Origin } from './messageOrigins';
import { readPushMessage } from './notificationActions';
import type { MessageRow } from './notificationReducer';

type Open = (message: MessageRow) => void;
export interface MessageWays {
  goToDetailPage: Open;
  goToArticlePage: Open;
  goToActivityPage: Open;
}

/** Where a message of the list leads. Each way reads it. */
export function useMessageWays({ flag }: Origin): MessageWays {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  return useMemo(() => {
    const reading =
      (open: Open): Open =>
      (message) => {
        if (!message.isViewed) dispatch(readPushMessage([message.detailId]));
        open(message);
      };
    return {
      goToDetailPage: reading((detailInfo) => navigate('NotificationDetail', { detailInfo })),
      goToArticlePage: reading((detailInfo) => navigate('NotificationArticle', { detailInfo })),
      goToActivityPage: reading(({ pushActivityId: id }) =>
        navigate('BookingActivityDetail', { model: { id, ...flag } }),
      ),
    };
  }, [dispatch, navigate, flag]);
}
