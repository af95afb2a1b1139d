import { CommonActions, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { tellFailure } from '../../components/dialogs/showAlert';
import { useOutdated } from '../../components/page/useOutdated';
import { isFailure } from '../../core/store/Action';
import { useAppDispatch, useAppSelector, useAppStore } from '../../core/store/hooks';
import type { AnswerOf } from '../../core/store/requestEpic';
import { useAnswers } from '../../core/store/useRequest';
import type { ScreenParamList } from '../../navigation/params';
import { getDiaryRecordAction } from './diaryActions';
import { useEntryChanges, useIsEntryChanging } from './diaryChanges';
import type { getDiaryRecordEpic } from './diaryEpics';
import type { DiaryEntry, DiaryFilter } from './diaryService';
import type { DiarySetting } from './itemGroups';

export interface RecordFilter {
  params: DiaryFilter;
  /** The items as the filter marks them. */
  setting: DiarySetting;
}

interface Shown extends RecordFilter {
  /** All pages so far; null before the first one, and once a change has made them obsolete. */
  entries: readonly DiaryEntry[] | null;
  /** Counts the first pages, each of which begins the list anew. */
  beginning: number;
  nextPage: number;
  isLast: boolean;
}

/** The entries, page by page. The filter asks for its first page itself, and whatever is answered counts here. */
export function useDiaryRecords() {
  const { filter } = useRoute<RouteProp<ScreenParamList, 'DiaryAllData'>>().params ?? {};
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const isReading = useAppSelector(({ diary }) => diary.isLoading);
  const isLoading = useIsEntryChanging() || isReading;
  const [hasFailed, setFailed] = useState(false);
  const [shown, setShown] = useState<Shown>(() => ({
    // That of an earlier list doesn't count.
    ...(filter ?? { params: { diaryMemo: null, items: null }, setting: store.getState().diary.diarySetting }),
    entries: null,
    beginning: 0,
    nextPage: 0,
    isLast: false,
  }));

  const ask = useCallback(
    ({ params, setting }: RecordFilter, page: number) => {
      setFailed(false);
      dispatch(getDiaryRecordAction(params, page, setting));
    },
    [dispatch],
  );
  const [first] = useState(shown);
  useEffect(() => ask(first, 0), [ask, first]);

  useAnswers<AnswerOf<typeof getDiaryRecordEpic>>(
    ['GET_DIARY_RECORD_SUCCESS', 'GET_DIARY_RECORD_FAILURE'],
    (answer) => {
      if (isFailure(answer)) {
        setFailed(true);
        if (shown.entries) tellFailure(answer);
        return;
      }
      const { content, number, last } = answer.payload;
      const { params, setting } = answer.request;
      if (params !== shown.params) navigation.dispatch(CommonActions.setParams({ filter: { params, setting } }));
      setShown(({ entries, beginning }) => ({
        params,
        setting,
        entries: number === 0 ? content : [...(entries ?? []), ...content],
        beginning: number === 0 ? beginning + 1 : beginning,
        nextPage: number + 1,
        isLast: last,
      }));
    },
  );

  const reload = () => {
    setShown({ ...shown, entries: null });
    ask(shown, 0);
  };
  useEntryChanges(
    reload,
    useOutdated(() => ask(shown, 0)),
  );

  const { entries, beginning, isLast, nextPage } = shown;
  return {
    entries,
    beginning,
    isLoading,
    hasFailed: hasFailed && !entries,
    hasMore: !isLast,
    reload,
    viewMore: () => ask(shown, nextPage),
  };
}
