import type { ReactNode } from 'react';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { useAppSelector } from '../../../core/store/hooks';
import { getDiarySettingAction } from '../diaryActions';
import type { getDiarySettingEpic } from '../diaryEpics';

/** Holds a form back until the items are there, which may have failed to come with the day. */
export function WithItems({ children }: { children: ReactNode }) {
  const areThere = useAppSelector(({ diary }) => diary.diaryGroup !== null);
  const items = useLoaded<typeof getDiarySettingEpic>(areThere ? null : getDiarySettingAction());
  if (areThere) return children;
  return (
    <ScreenPage isLoading={items.isLoading}>{items.hasFailed && <FailedLoad onRetry={items.reload} />}</ScreenPage>
  );
}
