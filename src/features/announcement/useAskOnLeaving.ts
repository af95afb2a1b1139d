import { useEffect } from 'react';
import { AppGlobal } from '../../core/AppGlobal';
import { useAppDispatch } from '../../core/store/hooks';
import { askRecentBulletins } from './announcementActions';

/** What was read meanwhile shows in the lists below, and in the sign of the board. */
export function useAskOnLeaving() {
  const dispatch = useAppDispatch();
  useEffect(
    () => () => {
      if (AppGlobal.isLoggedIn) dispatch(askRecentBulletins());
    },
    [dispatch],
  );
}
