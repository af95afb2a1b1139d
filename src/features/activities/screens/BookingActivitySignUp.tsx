import { useCallback, useDeferredValue, useEffect, useMemo, useState } from 'react';
import { FlatList } from 'react-native';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ListEnd } from '../../../components/page/ListEnd';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useAnswers } from '../../../core/store/useRequest';
import { useIsSlow } from '../../../core/useIsSlow';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { getBKActivityDataAction, getBKActivityListAction } from '../activityActions';
import { askedYear, openYears, yearOf } from '../activityYears';
import { Band } from '../components/Band';
import { OpenActivityRow } from '../components/OpenActivityRow';
import { YearTabs } from '../components/YearTabs';
import { LIST_ANSWERS, useOutcome } from '../useOutcome';
import { useRefresh } from '../useRefresh';

/** What people can sign up for, year by year and by its series. */
export function BookingActivitySignUp() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const resvList = useAppSelector(({ bookingActivity }) => bookingActivity.resvList);
  const listData = useAppSelector(({ bookingActivity }) => bookingActivity.listData);
  const isLoading = useAppSelector(({ bookingActivity }) => bookingActivity.actIsLoading);
  const isSlow = useIsSlow(isLoading);
  const outcome = useOutcome(LIST_ANSWERS, resvList.length > 0);
  const [chosen, setChosen] = useState<number>();
  /** The rows come after the page itself, so that the press which opens it is answered at once. */
  const isOpen = useDeferredValue(true, false);

  const load = useCallback(() => void dispatch(getBKActivityListAction(false)), [dispatch]);
  // Whoever comes back to both lists at once has the one below ask first, for the same activities and then for its year.
  useEffect(() => {
    if (store.getState().bookingActivity.state !== 'GET_BKACTIVITY_LIST_REQUEST') load();
  }, [load, store]);
  useRefresh('listChanges', load);
  useAnswers(['GET_BKACTIVITY_LIST_DATA_SUCCESS'], () => {
    const { resvList: open, actIsLoading } = store.getState().bookingActivity;
    // The list below shows who has signed up here.
    if (open.length > 0 && !actIsLoading) dispatch(getBKActivityDataAction(askedYear(store.getState())));
  });

  const years = useMemo(() => openYears(resvList), [resvList]);
  const year = years.find((each) => each === chosen) ?? years[0];
  const rows = useMemo(
    () =>
      resvList
        .map((activity, index) => ({ activity, content: listData[index] }))
        // Whatever has no readable start belongs to every year.
        .filter(({ activity }) => (yearOf(activity) ?? year) === year)
        .map((row, index, all) => ({ ...row, isFirst: row.activity.title !== all[index - 1]?.activity.title })),
    [resvList, listData, year],
  );

  return (
    <ScreenPage isLoading={isSlow}>
      {years.length > 0 && <YearTabs years={years} year={year} onChange={setChosen} />}
      {isOpen && rows.length > 0 && (
        <FlatList
          key={year}
          data={rows}
          keyExtractor={({ activity }, index) => `${activity.defineId}_${index}`}
          renderItem={({ item }) => (
            <>
              {item.isFirst && <SeriesBand {...item.activity} />}
              <OpenActivityRow {...item} />
            </>
          )}
          initialNumToRender={8}
          windowSize={7}
          ListFooterComponent={<ListEnd hasLine />}
        />
      )}
      {rows.length === 0 && !isLoading && outcome === 'failed' && <FailedLoad onRetry={load} />}
      {rows.length === 0 && outcome === 'done' && (
        <EmptyState picture={images.bg_image_active_booking} text={I18n.t('bookingActivitySignUp.noDataText')} />
      )}
    </ScreenPage>
  );
}

const SeriesBand = ({ title, restriction }: { title: string; restriction: boolean | null }) => {
  const rule =
    restriction === false ? 'bookingActivitySignUp.explanationNoLimit' : 'bookingActivitySignUp.explanationLimit';
  return <Band text={`${title} ${I18n.t(rule)}`} />;
};
